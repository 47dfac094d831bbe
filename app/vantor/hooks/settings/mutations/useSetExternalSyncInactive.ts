import { setting } from 'app/vantor/client/queueLink';
import { SET_EXTERNAL_SYNC_INACTIVE } from 'app/vantor/gql/src/settings/mutation/setExternalSyncInactive';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Switches a directory sync off. */
export function useSetExternalSyncInactive({ syncSettingId }: { syncSettingId: number }) {
  const [setExternalSyncInactive, state] = useAction(SET_EXTERNAL_SYNC_INACTIVE, () => ({
    variables: { syncSettingId },
    context: setting('sync settings'),
  }));
  return { setExternalSyncInactive, ...state };
}
