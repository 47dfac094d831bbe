import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useMemo } from 'react';
import { readEntities, type SearchScope, useSearchInput } from './useLazySearch';

/** The first page of results for a text. Runs on mount and whenever an argument changes. */
export function useSearch(
  { searchText, ...scope }: Omit<SearchScope, 'roomOwnersOnly'> & { searchText: string },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const input = useSearchInput(scope)(searchText);
  const { loading, error, data } = useQuery(SEARCH, { variables: { input }, fetchPolicy });
  const response = data?.searchWithPagination;
  return { loading, error, data: useMemo(() => readEntities(response), [response]) };
}
