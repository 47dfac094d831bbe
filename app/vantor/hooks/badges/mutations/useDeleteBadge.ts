import { DELETE_BADGE } from 'app/vantor/gql/src/badges/mutation/deleteBadge';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { afterBadgeChange } from './badgeChange';

/** Removes a badge. */
export function useDeleteBadge(variables: { badgeId: number }) {
  const [deletedBadge, state] = useAction(DELETE_BADGE, () => ({
    variables,
    ...afterBadgeChange,
  }));
  return { deletedBadge, ...state };
}
