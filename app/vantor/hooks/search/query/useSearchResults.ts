import type { TypedDocumentNode, WatchQueryFetchPolicy } from '@apollo/client';
import type {
  GetSearchResultsQuery,
  GetSearchResultsQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { GET_SEARCH_RESULTS } from 'app/vantor/gql/src/search/query/getSearchResults';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';
import { type SearchResult, searchResultKey } from '../SearchResult';
import { useEvictOnUnmount } from './useEvictOnUnmount';

type Page = GetSearchResultsQuery['getSearchResults'] & { results: SearchResult[] };

/** The cache parses `results`, which arrives as JSON. */
const QUERY = GET_SEARCH_RESULTS as TypedDocumentNode<
  { getSearchResults: Page },
  GetSearchResultsQueryVariables
>;

/**
 * The advanced search, page by page. Its state always belongs to the latest search string, and there
 * is no `data` until that has been answered.
 */
export function useSearchResults(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [run, query] = useLazyQuery(QUERY, { fetchPolicy });
  const { data, ...pager } = useCursorPager(query, {
    root: 'getSearchResults',
    list: 'results',
    keyOf: searchResultKey,
  });
  useEvictOnUnmount('getSearchResults');
  /** Never rejects: a failure is reported through `error`. */
  const getSearchResults = useCallback(
    async (searchValue: string) => {
      await run({ variables: { input: { searchValue } } }).catch(() => {});
    },
    [run],
  );
  const { loading, error } = query;
  return { getSearchResults, data: data?.results, loading, error, ...pager };
}
