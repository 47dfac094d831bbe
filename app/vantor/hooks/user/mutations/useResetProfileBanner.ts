import { setting } from 'app/vantor/client/queueLink';
import { RESET_PROFILE_BANNER } from 'app/vantor/gql/src/users/mutation/resetProfileBanner';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Removes a member's banner. */
export function useResetProfileBanner({ userId }: { userId: number }) {
  const [resetProfileBanner, state] = useAction(RESET_PROFILE_BANNER, () => ({
    variables: { userId },
    context: setting(`profile:${userId}`),
  }));
  return { resetProfileBanner, ...state };
}
