import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/vantor/gql/src/settings/query/getExternalSyncSettings';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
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
export function useExternalSyncSettings(options?: { fetchPolicy: 'cache-first' }) {
  const { loading, error, data, refetch } = useRevalidatedQuery(
    GET_EXTERNAL_SYNC_SETTINGS,
    options,
  );
  const settings = data?.getExternalSyncSettings as ExternalSyncSettings | undefined;
  return { loading, error, data: settings ?? none, refetch };
}

/** Returns a function that fetches the servers and syncs as they are now. */
export function useFetchExternalSyncSettings() {
  const fetchLatest = useFetchLatest(GET_EXTERNAL_SYNC_SETTINGS);
  return async () => {
    const data = await fetchLatest({});
    return data?.getExternalSyncSettings as ExternalSyncSettings | undefined;
  };
}
