import { useQuery } from '@apollo/client/react';
import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/query/getExternalSyncSettings';
import type { AuthSetting, SyncSetting } from './ExternalSync';

interface ExternalSyncSettings {
  authSettings: AuthSetting[];
  syncSettings: SyncSetting[];
}

const none: ExternalSyncSettings = { authSettings: [], syncSettings: [] };

/**
 * The authentication servers and directory syncs, deleted ones included. The response holds
 * secrets, so mount this only for administrators.
 */
export function useExternalSyncSettings() {
  const { loading, error, data, refetch } = useQuery(GET_EXTERNAL_SYNC_SETTINGS);
  const settings = data?.getExternalSyncSettings as ExternalSyncSettings | undefined;
  return { loading, error, data: settings ?? none, refetch };
}
