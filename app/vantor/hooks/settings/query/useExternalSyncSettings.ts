import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/query/getExternalSyncSettings';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import type { AuthSetting, SyncSetting } from './ExternalSync';

interface ExternalSyncSettings {
  authSettings: AuthSetting[];
  syncSettings: SyncSetting[];
}

const none: ExternalSyncSettings = { authSettings: [], syncSettings: [] };

/**
 * The authentication servers and directory syncs, deleted ones included. Mount this only for
 * administrators. Support staff also get the connection settings, which hold secrets.
 */
export function useExternalSyncSettings(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const { loading, error, data, refetch } = useQuery(GET_EXTERNAL_SYNC_SETTINGS, { fetchPolicy });
  const settings = data?.getExternalSyncSettings as ExternalSyncSettings | undefined;
  return { loading: loading && !data, error, data: settings ?? none, refetch };
}

/** Returns a function that fetches the servers and syncs as they are now. */
export function useFetchExternalSyncSettings() {
  const fetchLatest = useFetchLatest(GET_EXTERNAL_SYNC_SETTINGS);
  return async () => {
    const data = await fetchLatest({});
    return data?.getExternalSyncSettings as ExternalSyncSettings | undefined;
  };
}
