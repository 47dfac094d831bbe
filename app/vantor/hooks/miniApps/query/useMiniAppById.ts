import { GET_MINI_APP_BY_ID } from 'app/vantor/gql/src/miniApps/query/getMiniAppById';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

/** One mini app, requested by `getMiniAppDetails`. */
export function useMiniAppById({ accountId, miniAppId }: { accountId: number; miniAppId: number }) {
  const [run, { data, loading, error, refetch }] = useLazyQuery(GET_MINI_APP_BY_ID);
  /** Never rejects: a failure is reported through `error`. */
  const getMiniAppDetails = useCallback(async () => {
    await run({ variables: { input: { accountId, miniAppId } } }).catch(() => {});
  }, [run, accountId, miniAppId]);
  return { data: data?.getMiniAppById, loading, error, getMiniAppDetails, refetch };
}
