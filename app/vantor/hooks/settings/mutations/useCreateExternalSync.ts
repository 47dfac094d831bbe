import { CREATE_EXTERNAL_SYNC } from 'app/vantor/gql/src/settings/mutation/createExternalSync';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import type { ConnectionSettings } from '../query/ExternalSync';

interface ExternalSyncInput {
  settings: ConnectionSettings;
  type: string;
  authServerId: number;
}

/** Creates a directory sync. The server names it. */
export function useCreateExternalSync() {
  const { stringifyJSON } = useStringifyJSON();
  const [createExternalSync, state] = useAction(
    CREATE_EXTERNAL_SYNC,
    ({ settings, type, authServerId }: ExternalSyncInput) => ({
      variables: { input: { settings: stringifyJSON(settings), type, authServerId } },
    }),
  );
  return { createExternalSync, ...state };
}
