import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetKeywordSearchResultsQuery } from 'app/vantor/gql/generated/operations';
import { GET_KEYWORD_SEARCH_RESULTS } from 'app/vantor/gql/src/search/query/getKeywordSearchResults';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';
import { useEvictOnUnmount } from './useEvictOnUnmount';

export type KeywordResult =
  GetKeywordSearchResultsQuery['getKeywordSearchResults']['results'][number];

/** A member, a room and a post may share an id. */
export const keywordResultKey = ({ __typename, id }: KeywordResult) => `${__typename}-${id}`;

/** The members, rooms and posts that contain the latest keyword, page by page, once it is answered. */
export function useKeywordSearch(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [run, query] = useLazyQuery(GET_KEYWORD_SEARCH_RESULTS, { fetchPolicy });
  const { data, ...pager } = useCursorPager(query, {
    root: 'getKeywordSearchResults',
    list: 'results',
    keyOf: keywordResultKey,
  });
  useEvictOnUnmount('getKeywordSearchResults');
  /** Never rejects: a failure is reported through `error`. */
  const getKeywordSearchResults = useCallback(
    async (keyword: string) => {
      await run({ variables: { input: { keyword } } }).catch(() => {});
    },
    [run],
  );
  const { loading, error } = query;
  return { getKeywordSearchResults, data: data?.results, loading, error, ...pager };
}
