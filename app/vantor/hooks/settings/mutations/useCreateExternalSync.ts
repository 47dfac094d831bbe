import { lookUp } from 'app/vantor/client/creationLink';
import { CREATE_EXTERNAL_SYNC } from 'app/vantor/gql/src/settings/mutation/createExternalSync';
import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/query/getExternalSyncSettings';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { ConnectionSettings } from '../query/ExternalSync';

interface ExternalSyncInput {
  settings: ConnectionSettings;
  type: string;
  authServerId: number;
}

/** Creates a directory sync. The server names it. It comes last in the response's `syncSettings`. */
export function useCreateExternalSync() {
  const { stringifyJSON } = useStringifyJSON();
  const [createExternalSync, state] = useAction(
    CREATE_EXTERNAL_SYNC,
    ({ settings, type, authServerId }: ExternalSyncInput) => ({
      variables: { input: { settings: stringifyJSON(settings), type, authServerId } },
      context: lookUp({
        query: GET_EXTERNAL_SYNC_SETTINGS,
        variables: {},
        find: ({ getExternalSyncSettings }) =>
          getExternalSyncSettings.syncSettings.filter(
            (sync) => sync.type === type && sync.authServerId === authServerId,
          ),
        respond: (_, { getExternalSyncSettings }) => getExternalSyncSettings,
      }),
    }),
  );
  return { createExternalSync, ...state };
}
