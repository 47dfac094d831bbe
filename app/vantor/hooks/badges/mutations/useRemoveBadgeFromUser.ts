import { deletion } from 'app/vantor/client/deletionLink';
import { setting } from 'app/vantor/client/queueLink';
import { REMOVE_BADGE_FROM_USER } from 'app/vantor/gql/src/badges/mutation/removeBadgeFromUser';
import { GET_BADGE_DETAILS } from 'app/vantor/gql/src/badges/query/getBadgeDetails';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { awardsOf } from './badgeChange';

interface Award {
  /** Known on the member's profile. */
  id?: number;
  badgeId: number;
  userId: number;
}

/** Takes a badge back from a member. */
export function useRemoveBadgeFromUser({ id = 0, ...input }: Award) {
  const [removeBadgeFromUser, state] = useAction(REMOVE_BADGE_FROM_USER, () => ({
    variables: { input },
    context: {
      ...deletion({ __typename: 'UserBadge', id, deleted: true }),
      ...setting(awardsOf(input.badgeId)),
    },
    refetchQueries: [{ query: GET_BADGE_DETAILS, variables: { badgeId: input.badgeId } }],
  }));
  return { removeBadgeFromUser, ...state };
}
