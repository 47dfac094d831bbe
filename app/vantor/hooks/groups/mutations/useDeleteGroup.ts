import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_GROUP } from 'app/vantor/gql/src/groups/mutation/deleteGroup';
import { removeFromPages } from 'app/vantor/hooks/shared/removeFromPages';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useAppSettings } from 'lib/ui';

/** Deletes a group, and drops it from the cached lists of all groups. */
export function useDeleteGroup({ groupId }: { groupId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const [deleteGroup, state] = useAction(DELETE_GROUP, () => ({
    variables: { groupId },
    context: deletion({ __typename: 'Group', id: groupId, appId }),
    update: (cache) =>
      removeFromPages(cache, { root: 'getGroups', list: 'groups', where: () => true, id: groupId }),
  }));
  return { deleteGroup, ...state };
}
