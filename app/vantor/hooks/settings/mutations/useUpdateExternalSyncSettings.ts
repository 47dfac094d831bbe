import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/mutation/updateExternalSyncSettings';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { ConnectionSettings } from '../query/ExternalSync';

interface SyncSettingsInput {
  settings: ConnectionSettings;
  authServerId?: number | null;
}

/** Saves a directory sync's connection settings and authentication server. */
export function useUpdateExternalSyncSettings({ syncSettingId }: { syncSettingId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [updateExternalSyncSettings, state] = useAction(
    UPDATE_EXTERNAL_SYNC_SETTINGS,
    ({ settings, authServerId }: SyncSettingsInput) => ({
      variables: { input: { settings: stringifyJSON(settings), syncSettingId, authServerId } },
      context: setting('sync settings'),
    }),
  );
  return { updateExternalSyncSettings, ...state };
}
