import { DELETE_GROUP } from 'app/vantor/gql/src/groups/mutation/deleteGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a group. Open lists refetch on the "groupUpdated" event. */
export function useDeleteGroup({ groupId }: { groupId: number }) {
  const [deleteGroup, state] = useAction(DELETE_GROUP, () => ({ variables: { groupId } }));
  return { deleteGroup, ...state };
}
