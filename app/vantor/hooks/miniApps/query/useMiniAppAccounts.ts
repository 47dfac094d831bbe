import { useQuery } from '@apollo/client/react';
import { GET_MINI_APP_ACCOUNTS } from 'app/vantor/gql/src/miniApps/query/getMiniAppAccounts';
import type { Position } from 'app/vantor/hooks/shared/laterPages';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

const variablesAt = (_: unknown, cursor: Position) => ({ cursor });

/** The cloud accounts that host mini apps, page by page. */
export function useMiniAppAccounts() {
  const query = useQuery(GET_MINI_APP_ACCOUNTS, { notifyOnNetworkStatusChange: true });
  const { loading, error } = query;
  const { data, hasMore, fetchMore, loadingFetchMore, refetch } = useCursorPager(query, {
    root: 'getMiniAppAccounts',
    list: 'accounts',
    variablesAt,
  });
  return { loading, error, data: data?.accounts, hasMore, fetchMore, loadingFetchMore, refetch };
}
