import { useQuery } from '@apollo/client/react';
import { GET_SYNC_CONFIGS } from 'app/vantor/gql/src/sync/query/getSyncConfigs';

/** The directory syncs that a group can be bound to. */
export function useSyncConfigs() {
  const { loading, error, data, refetch } = useQuery(GET_SYNC_CONFIGS);
  return { loading, error, data: data?.getSyncConfigs, refetch };
}
