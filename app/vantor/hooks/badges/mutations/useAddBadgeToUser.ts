import { setting } from 'app/vantor/client/queueLink';
import type { AddBadgeInput } from 'app/vantor/gql/generated/operations';
import { ADD_BADGE_TO_USER } from 'app/vantor/gql/src/badges/mutation/addBadgeToUser';
import { GET_BADGE_DETAILS } from 'app/vantor/gql/src/badges/query/getBadgeDetails';
import { GET_MEMBER_PROFILE } from 'app/vantor/gql/src/users/query/getMemberProfile';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { awardsOf } from './badgeChange';

/** Awards a badge to a member. */
export function useAddBadgeToUser() {
  const [addBadgeToUser, state] = useAction(ADD_BADGE_TO_USER, (input: AddBadgeInput) => ({
    variables: { input },
    context: setting(awardsOf(input.badgeId)),
    refetchQueries: [
      { query: GET_MEMBER_PROFILE, variables: { userId: input.userId } },
      { query: GET_BADGE_DETAILS, variables: { badgeId: input.badgeId } },
    ],
  }));
  return { addBadgeToUser, ...state };
}
