import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_EXTERNAL_SYNC } from 'app/vantor/gql/src/settings/mutation/deleteExternalSync';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a directory sync, which stays in the list as deleted. */
export function useDeleteExternalSync({ syncSettingId }: { syncSettingId: number }) {
  const [deleteExternalSync, state] = useAction(DELETE_EXTERNAL_SYNC, () => ({
    variables: { syncSettingId },
    context: deletion({ __typename: 'SyncSetting', id: syncSettingId, deleted: true }),
  }));
  return { deleteExternalSync, ...state };
}
