import { parseJSON } from 'app/_helpers/parseJSON';
import { TEST_SYNC_CONNECTION } from 'app/vantor/gql/src/settings/mutation/testSyncConnection';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useState } from 'react';
import type { ConnectionSettings } from '../query/ExternalSync';

export interface SyncConnection {
  settings: ConnectionSettings;
  authServerId?: number | null;
  type: string;
}

/** Tries a directory's connection settings, saved or not. `data` is the server's latest answer. */
export function useTestSyncConnection() {
  const { stringifyJSON } = useStringifyJSON();
  const [data, setData] = useState<unknown>(null);
  const [test, state] = useAction(
    TEST_SYNC_CONNECTION,
    ({ settings, userToTest, authServerId, type }: SyncConnection & { userToTest: string }) => ({
      variables: { input: { settings: stringifyJSON(settings), userToTest, authServerId, type } },
    }),
  );
  const testSyncConnection = async (...input: Parameters<typeof test>) => {
    setData(null);
    const result = await test(...input);
    setData(parseJSON(result.data?.testSyncConnection) ?? null);
    return result;
  };
  return { testSyncConnection, data, ...state };
}
