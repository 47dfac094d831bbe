import { NetworkStatus, type WatchQueryFetchPolicy } from '@apollo/client';
import { GET_SYNC_JOB_STATUS } from 'app/vantor/gql/src/sync/query/getSyncJobStatus';
import { useQuery } from 'app/vantor/polyfill/useQuery';

interface Options {
  syncSettingId: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** The state of a directory sync's latest job. It is only updated by a refetch. */
export function useSyncJobStatus({ syncSettingId, fetchPolicy = 'cache-first' }: Options) {
  const { data, loading, error, refetch, networkStatus } = useQuery(GET_SYNC_JOB_STATUS, {
    variables: { syncSettingId },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  return {
    // A failed refetch keeps the old state, which a running job may have left.
    data: error ? undefined : data?.getSyncJobStatus,
    loading,
    error,
    refetch,
    loadingRefetch: networkStatus === NetworkStatus.refetch,
  };
}
