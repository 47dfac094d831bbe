import { GET_MINI_APP_BY_ID } from 'app/vantor/gql/src/miniApps/query/getMiniAppById';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

export interface MiniAppKey {
  accountId: number;
  miniAppId: number;
}

/** One mini app, requested by `getMiniAppDetails`. */
export function useMiniAppById({ accountId, miniAppId }: MiniAppKey) {
  const [run, { data, loading, error, refetch }] = useLazyQuery(GET_MINI_APP_BY_ID, {
    fetchPolicy: 'cache-and-network',
  });
  /** Never rejects: a failure is reported through `error`. */
  const getMiniAppDetails = useCallback(async () => {
    await run({ variables: { input: { accountId, miniAppId } } }).catch(() => {});
  }, [run, accountId, miniAppId]);
  return { data: data?.getMiniAppById, loading, error, getMiniAppDetails, refetch };
}

/** Returns a function that fetches a mini app as it is now. */
export function useFetchMiniApp({ accountId, miniAppId }: MiniAppKey) {
  const fetchLatest = useFetchLatest(GET_MINI_APP_BY_ID);
  return async () => (await fetchLatest({ input: { accountId, miniAppId } }))?.getMiniAppById;
}
