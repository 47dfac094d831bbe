import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_AUTH_SERVER } from 'app/vantor/gql/src/settings/mutation/crateAuthServer';
import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/query/getExternalSyncSettings';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { ConnectionSettings } from '../query/ExternalSync';

export interface AuthServerInput {
  settings: ConnectionSettings;
  type: string;
  name?: string;
}

/** Creates an authentication server. It comes last in the response's `authSettings`. */
export function useCreateAuthServer() {
  const { stringifyJSON } = useStringifyJSON();
  const [createAuthServer, state] = useAction(
    CREATE_AUTH_SERVER,
    ({ settings, type, name }: AuthServerInput) => ({
      variables: { input: { settings: stringifyJSON(settings), type, name } },
      context: lookUp({
        query: GET_EXTERNAL_SYNC_SETTINGS,
        variables: {},
        find: ({ getExternalSyncSettings }) =>
          getExternalSyncSettings.authSettings.filter(
            (server) => server.type === type && isSameText(server.name, name),
          ),
        respond: (_, { getExternalSyncSettings }) => getExternalSyncSettings,
      }),
    }),
  );
  return { createAuthServer, ...state };
}
