import { NetworkStatus } from '@apollo/client';
import { parseJSON } from 'app/_helpers/parseJSON';
import type { SearchType } from 'app/types';
import type { SearchWithPaginationQuery } from 'app/vantor/gql/generated/operations';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback, useMemo } from 'react';
import type { SearchEntity } from '../SearchEntity';

export interface SearchScope {
  type: SearchType;
  /** Finds only what belongs to this room. */
  roomId?: number | string;
  roomOwnersOnly?: boolean;
  typeSpecificFilters?: Record<string, unknown>;
}

type SearchResponse = SearchWithPaginationQuery['searchWithPagination'];

/** Appends the next page, skipping results that are already in the list. */
const appendPage = ({ results }: SearchResponse, next: SearchResponse): SearchResponse => ({
  ...next,
  results: [...results, ...next.results.filter(({ id }) => !results.some((one) => one.id === id))],
});

export const readEntities = (response: SearchResponse | undefined) =>
  (response?.results ?? []).map(
    (found) =>
      ({ ...found, typeSpecificProps: parseJSON(found.typeSpecificProps) }) as SearchEntity,
  );

/** Returns a function that builds the request's `input` for a search text. */
export function useSearchInput({ type, roomId, roomOwnersOnly, typeSpecificFilters }: SearchScope) {
  const { stringifyJSON } = useStringifyJSON();
  return useCallback(
    (searchText: string) => ({
      searchText,
      type,
      roomId: parseOptionalId(roomId) ?? undefined,
      roomOwnersOnly,
      typeSpecificFilters: typeSpecificFilters && stringifyJSON(typeSpecificFilters),
    }),
    [type, roomId, roomOwnersOnly, typeSpecificFilters, stringifyJSON],
  );
}

/**
 * On-demand, paginated search for members, groups, rooms and the like. Every search hits the
 * server, and results stay local to the hook: in the shared cache they would only pile up. There is
 * no `data` until the latest search has been answered, or has failed.
 */
export function useLazySearch(scope: SearchScope) {
  const inputFor = useSearchInput(scope);
  const [run, query] = useLazyQuery(SEARCH, { fetchPolicy: 'no-cache' });
  const { observable, networkStatus, error } = query;

  const search = useCallback(
    (searchText: string) => run({ variables: { input: inputFor(searchText) } }),
    [run, inputFor],
  );

  const response = query.data?.searchWithPagination;
  const fetchMore = useCallback(async () => {
    if (!response?.cursor.hasMore) return;
    await observable.fetchMore({
      variables: { cursor: { page: response.cursor.page } },
      updateQuery: (shown, { fetchMoreResult }) => {
        // A newer search may have started since; don't append this page to its results.
        const current = shown as Partial<SearchWithPaginationQuery> | undefined;
        if (current?.searchWithPagination !== response) return shown as SearchWithPaginationQuery;
        return { searchWithPagination: appendPage(response, fetchMoreResult.searchWithPagination) };
      },
    });
  }, [observable, response]);

  return {
    search,
    loading:
      networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    error,
    data: useMemo(
      () => (response || error ? readEntities(response) : undefined),
      [response, error],
    ),
    fetchMore,
    hasMore: response?.cursor.hasMore ?? false,
  };
}
