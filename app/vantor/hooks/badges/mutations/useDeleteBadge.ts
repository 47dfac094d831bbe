import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_BADGE } from 'app/vantor/gql/src/badges/mutation/deleteBadge';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { afterBadgeChange } from './badgeChange';

/** Removes a badge. */
export function useDeleteBadge(variables: { badgeId: number }) {
  const [deletedBadge, state] = useAction(DELETE_BADGE, () => ({
    variables,
    context: deletion({ __typename: 'Badge', id: variables.badgeId, deleted: true }),
    ...afterBadgeChange,
  }));
  return { deletedBadge, ...state };
}
