import { REMOVE_BADGE_FROM_USER } from 'app/vantor/gql/src/badges/mutation/removeBadgeFromUser';
import { GET_BADGE_DETAILS } from 'app/vantor/gql/src/badges/query/getBadgeDetails';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Takes a badge back from a member. */
export function useRemoveBadgeFromUser(input: { badgeId: number; userId: number }) {
  const [removeBadgeFromUser, state] = useAction(REMOVE_BADGE_FROM_USER, () => ({
    variables: { input },
    refetchQueries: [{ query: GET_BADGE_DETAILS, variables: { badgeId: input.badgeId } }],
  }));
  return { removeBadgeFromUser, ...state };
}
