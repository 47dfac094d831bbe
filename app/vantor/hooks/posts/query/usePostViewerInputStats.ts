import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { getPostViewerInputStatsQuery } from 'app/vantor/gql/generated/operations';
import { GET_POST_VIEWER_INPUT_STATS } from 'app/vantor/gql/src/posts/query/getPostViewerInputStats';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';

type ViewerInputStats = getPostViewerInputStatsQuery['getPostViewerInputStats'];
export type ViewerInputStatsUser = ViewerInputStats['users'][number];

interface StatsFilter {
  postId: number;
  /** An answer, or one of "all", "checked_in" and "no_response". */
  responseFilter: string | number;
  searchQuery?: string;
}

/** Who gave which answer to a post's question. For the post's editors only. */
export function usePostViewerInputStats(
  { postId, responseFilter, searchQuery }: StatsFilter,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { stringifyJSON } = useStringifyJSON();
  const { data, loading, error, refetch } = useQuery(GET_POST_VIEWER_INPUT_STATS, {
    variables: { input: { postId, responseFilter: stringifyJSON(responseFilter), searchQuery } },
    fetchPolicy,
    // A refetch must not reuse a request that started before the change.
    context: { queryDeduplication: false },
  });
  return { data: data?.getPostViewerInputStats, loading, error, refetch };
}

/** Returns a function that asks the server for one member's answer. */
export function useFetchAnswer(postId: number, { id, displayName }: ViewerInputStatsUser['user']) {
  const { stringifyJSON } = useStringifyJSON();
  const fetchStats = useFetchLatest(GET_POST_VIEWER_INPUT_STATS);
  return async () => {
    const responseFilter = stringifyJSON('all');
    const data = await fetchStats({ input: { postId, responseFilter, searchQuery: displayName } });
    return data?.getPostViewerInputStats.users.find(({ user }) => user.id === id);
  };
}

/**
 * Returns a function that refetches the statistics on screen. One answer can change any of them,
 * and readers, who may not query them, have none. A failure shows in the query's own `error`.
 */
export function useRefetchViewerInputStats() {
  const client = useApolloClient();
  return useCallback(
    () =>
      Promise.allSettled(
        [...client.getObservableQueries('active')]
          .filter(({ queryName }) => queryName === 'getPostViewerInputStats')
          .map((query) => query.refetch()),
      ),
    [client],
  );
}
