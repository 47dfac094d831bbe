import { setting } from 'app/vantor/client/queueLink';
import { SHOW_BADGE_IN_PROFILE } from 'app/vantor/gql/src/badges/mutation/showBadgeInProfile';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { awardsOf } from './badgeChange';

/** Shows a badge on its holder's profile. */
export function useShowBadgeInProfile(input: { badgeId: number; userId: number }) {
  const [showBadgeInProfile, state] = useAction(SHOW_BADGE_IN_PROFILE, () => ({
    variables: { input },
    context: setting(awardsOf(input.badgeId)),
    refetchQueries: [{ query: GET_MEMBER_PROFILE, variables: { userId: input.userId } }],
  }));
  return { showBadgeInProfile, ...state };
}
