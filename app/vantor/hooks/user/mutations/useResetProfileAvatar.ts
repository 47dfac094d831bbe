import { setting } from 'app/vantor/client/queueLink';
import { RESET_PROFILE_AVATAR } from 'app/vantor/gql/src/users/mutation/resetProfileAvatar';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Removes a member's picture. */
export function useResetProfileAvatar({ userId }: { userId: number }) {
  const [resetProfileAvatar, state] = useAction(RESET_PROFILE_AVATAR, () => ({
    variables: { userId },
    context: setting(`profile:${userId}`),
  }));
  return { resetProfileAvatar, ...state };
}
