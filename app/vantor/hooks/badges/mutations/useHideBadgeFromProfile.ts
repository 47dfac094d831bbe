import { setting } from 'app/vantor/client/queueLink';
import { HIDE_BADGE_FROM_PROFILE } from 'app/vantor/gql/src/badges/mutation/hideBadgeFromProfile';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { awardsOf } from './badgeChange';

/** Hides a badge from its holder's profile. */
export function useHideBadgeFromProfile(input: { badgeId: number; userId: number }) {
  const [hideBadgeFromProfile, state] = useAction(HIDE_BADGE_FROM_PROFILE, () => ({
    variables: { input },
    context: setting(awardsOf(input.badgeId)),
    refetchQueries: [{ query: GET_MEMBER_PROFILE, variables: { userId: input.userId } }],
  }));
  return { hideBadgeFromProfile, ...state };
}
