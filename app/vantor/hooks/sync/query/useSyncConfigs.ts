import { GET_SYNC_CONFIGS } from 'app/vantor/gql/src/sync/query/getSyncConfigs';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

/** The directory syncs that a group can be bound to. */
export function useSyncConfigs() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_SYNC_CONFIGS);
  return { loading, error, data: data?.getSyncConfigs, refetch };
}
