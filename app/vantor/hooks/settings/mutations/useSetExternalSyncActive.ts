import { setting } from 'app/vantor/client/queueLink';
import { SET_EXTERNAL_SYNC_ACTIVE } from 'app/vantor/gql/src/settings/mutation/setExternalSyncActive';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Switches a directory sync on. */
export function useSetExternalSyncActive({ syncSettingId }: { syncSettingId: number }) {
  const [setExternalSyncActive, state] = useAction(SET_EXTERNAL_SYNC_ACTIVE, () => ({
    variables: { syncSettingId },
    context: setting('sync settings'),
  }));
  return { setExternalSyncActive, ...state };
}
