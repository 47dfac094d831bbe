import {
  type ApolloClient,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
} from '@apollo/client';
import { useCallback, useEffect, useMemo, useSyncExternalStore } from 'react';
import { forgetOtherFilters } from './forgetOtherFilters';
import { LaterPages, type Position, positionOf } from './laterPages';

type Page<List extends string> = { cursor: Position & { hasMore: boolean } } & {
  [list in List]: readonly { id: number | string }[];
};

export type Paged<Root extends string, List extends string> = {
  [root in Root]?: Page<List> | null;
};

/** The part of a `useQuery` or `useLazyQuery` result that the pager needs. */
interface PagedQuery<Data, Variables extends OperationVariables> {
  client: ApolloClient;
  data?: unknown;
  networkStatus: NetworkStatus;
  observable: ObservableQuery<Data, Variables>;
  variables: NoInfer<Partial<Variables>>;
}

export interface PagerSettings<Root, List, Variables> {
  /** The query's root field, and the list field inside it. */
  root: Root;
  list: List;
  /** Builds a page's variables; sets `input.cursor` by default. Must be a stable function. */
  variablesAt?: (variables: Variables, cursor: Position) => Variables;
  /** Identifies an item, if ids alone are not unique. Must be a stable function. */
  keyOf?: (item: never) => unknown;
}

const inInput = <Variables extends OperationVariables>(
  variables: Variables,
  cursor: Position,
): Variables => ({ ...variables, input: { ...variables.input, cursor } });

const idOf = ({ id }: { id: unknown }) => id;

/** Concatenates pages and drops duplicates, keeping each item's first occurrence. */
function joinLists(lists: (readonly unknown[])[], keyOf: (item: never) => unknown) {
  const keys = new Set<unknown>();
  return lists.flat().filter((item) => {
    const key = keyOf(item as never);
    return !keys.has(key) && keys.add(key);
  });
}

/**
 * Cursor pagination for a query. Fields other than the list and cursor come from the first page.
 *
 * `refetch` reads only the first page again, however long the list is, and evicts cached copies of
 * the list with other filters. The later pages stay until their rows are on screen: while any is
 * stale, there is a `refreshRows`, to which a list passes those (see `LongList`).
 *
 * `fetchMore` changes identity only when there is a new page to request, because infinite lists
 * call it whenever it changes.
 */
export function useCursorPager<
  Root extends string,
  List extends string,
  Data extends Paged<Root, List>,
  Variables extends OperationVariables,
>(
  query: PagedQuery<Data, Variables>,
  { root, list, variablesAt = inInput, keyOf = idOf }: PagerSettings<Root, List, Variables>,
) {
  const { client, observable, networkStatus } = query;
  const variables = query.variables as Variables;
  const first = (query.data as Data | undefined)?.[root] ?? undefined;

  const later = useMemo(() => {
    const { cache } = client;
    const { query, context } = observable.options;
    return new LaterPages<Page<List>>({
      cache,
      query: cache.transformDocument(query),
      root,
      list,
      keyOf,
      variablesAt: (position) => (position ? variablesAt(variables, position) : variables),
      fetch: (variables) =>
        client.query<Data, OperationVariables>({
          query,
          variables,
          fetchPolicy: 'network-only',
          // An identical request in flight may predate the refetch.
          context: { ...context, queryDeduplication: false },
        }),
    });
  }, [client, observable, variables, root, list, variablesAt, keyOf]);
  const { pages, isStale } = useSyncExternalStore(later.subscribe, () => later.after(first));
  // The first page is being read again, and those after it may be just as old.
  const isRevalidated = /network/.test(observable.options.initialFetchPolicy);
  useEffect(() => {
    if (isRevalidated) later.markStale();
  }, [later, isRevalidated]);

  const data = useMemo(() => {
    const last = pages.at(-1);
    if (!first || !last) return first;
    const joined = joinLists(
      [first, ...pages].map((page) => page[list]),
      keyOf,
    );
    return { ...first, [list]: joined, cursor: last.cursor };
  }, [first, pages, list, keyOf]);
  const { page, lastId, hasMore = false } = data?.cursor ?? {};

  const fetchMore = useCallback(() => {
    if (page === undefined) return Promise.reject(new Error('There is no page to go on from'));
    return observable.fetchMore({
      variables: variablesAt(variables, positionOf({ page, lastId })),
    });
  }, [observable, variables, page, lastId, variablesAt]);

  const refetch = useCallback(() => {
    forgetOtherFilters(client.cache, root, variables);
    return observable.refetch();
  }, [client, root, variables, observable]);
  // Not every refetch is the pager's own.
  useEffect(
    () => (networkStatus === NetworkStatus.refetch ? () => later.markStale() : undefined),
    [later, networkStatus],
  );
  const refreshRows = useCallback(
    (rowsOnScreen: readonly unknown[]) => void later.refresh(rowsOnScreen),
    [later],
  );

  return {
    data,
    hasMore,
    fetchMore,
    refetch,
    refreshRows: isStale ? refreshRows : undefined,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    loadingRefetch: networkStatus === NetworkStatus.refetch,
  };
}
