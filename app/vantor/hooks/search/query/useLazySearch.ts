import { NetworkStatus } from '@apollo/client';
import type { SearchType } from 'app/types';
import type { SearchWithPaginationQuery } from 'app/vantor/gql/generated/operations';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill';
import { parseJSON } from 'app/vantor/polyfill/parseJSON';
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

type Answer = SearchWithPaginationQuery['searchWithPagination'];

/** Whoever stands in the list already keeps the place. */
const joined = ({ results }: Answer, next: Answer): Answer => ({
  ...next,
  results: [...results, ...next.results.filter(({ id }) => !results.some((one) => one.id === id))],
});

const readEntities = (answer: Answer | undefined) =>
  (answer?.results ?? []).map(
    (found) =>
      ({ ...found, typeSpecificProps: parseJSON(found.typeSpecificProps) }) as SearchEntity,
  );

/**
 * Searches members, groups, rooms and the like when it is told to, and reads the answer on page by page.
 * Every search asks the server, and each picker has its answers to itself: in the shared cache they
 * would only pile up.
 */
export function useLazySearch({ type, roomId, roomOwnersOnly, typeSpecificFilters }: SearchScope) {
  const { stringifyJSON } = useStringifyJSON();
  const [run, query] = useLazyQuery(SEARCH, { fetchPolicy: 'no-cache' });
  const { observable, networkStatus, error } = query;

  const search = useCallback(
    (searchText: string) => {
      const input = {
        searchText,
        type,
        roomId: parseOptionalId(roomId) ?? undefined,
        roomOwnersOnly,
        typeSpecificFilters: typeSpecificFilters && stringifyJSON(typeSpecificFilters),
      };
      return run({ variables: { input } });
    },
    [run, type, roomId, roomOwnersOnly, typeSpecificFilters, stringifyJSON],
  );

  const answer = query.data?.searchWithPagination;
  const fetchMore = useCallback(async () => {
    if (!answer?.cursor.hasMore) return;
    await observable.fetchMore({
      variables: { cursor: { page: answer.cursor.page } },
      updateQuery: (shown, { fetchMoreResult }) => {
        // Another search may have begun since; its answer, if there is one yet, is not continued here.
        const current = shown as Partial<SearchWithPaginationQuery> | undefined;
        if (current?.searchWithPagination !== answer) return shown as SearchWithPaginationQuery;
        return { searchWithPagination: joined(answer, fetchMoreResult.searchWithPagination) };
      },
    });
  }, [observable, answer]);

  return {
    search,
    loading:
      networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    error,
    data: useMemo(() => readEntities(answer), [answer]),
    fetchMore,
    hasMore: answer?.cursor.hasMore ?? false,
  };
}
