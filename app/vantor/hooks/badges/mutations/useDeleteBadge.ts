import { DELETE_BADGE } from 'app/vantor/gql/src/badges/mutation';
import { GET_ALL_BADGES } from 'app/vantor/gql/src/badges/query';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Removes a badge. */
export function useDeleteBadge(variables: { badgeId: number }) {
  const [deletedBadge, state] = useAction(DELETE_BADGE, () => ({
    variables,
    refetchQueries: [{ query: GET_ALL_BADGES }],
  }));
  return { deletedBadge, ...state };
}
