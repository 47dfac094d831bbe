import { NetworkStatus, type ObservableQuery, type OperationVariables } from '@apollo/client';
import { useCallback } from 'react';

/** Where the next page begins. Some lists know it by the page's number alone. */
interface Position {
  page: number;
  lastId?: number | string | null;
}

type Page<List extends string> = { cursor: Position & { hasMore: boolean } } & {
  [list in List]: readonly { id: number | string }[];
};

type Paged<Root extends string, List extends string> = { [root in Root]?: Page<List> | null };

/** What `useQuery` and `useLazyQuery` tell about a query. */
interface PagedQuery<Data, Variables extends OperationVariables> {
  data?: unknown;
  networkStatus: NetworkStatus;
  observable: ObservableQuery<Data, Variables>;
  variables: NoInfer<Partial<Variables>>;
}

interface Settings<Root, List, Variables> {
  /** The field that answers the query, and the list in it. */
  root: Root;
  list: List;
  /** Asks for the page at a position; most queries take it as `input.cursor`. Define it outside the hook. */
  variablesAt?: (variables: Variables, cursor: Position) => Variables;
}

const inInput = <Variables extends OperationVariables>(
  variables: Variables,
  cursor: Position,
): Variables => ({ ...variables, input: { ...variables.input, cursor } });

const isAt = (cursor: Position, { page, lastId }: Position) =>
  cursor.page === page && cursor.lastId === lastId;

/** Whoever stands in the list already keeps the place, however often a later page brings them again. */
function joinLists(shown: readonly { id: unknown }[], next: readonly { id: unknown }[]) {
  const ids = new Set(shown.map(({ id }) => id));
  return [...shown, ...next.filter(({ id }) => !ids.has(id) && ids.add(id))];
}

/**
 * Reads a list on, page by page. The pages grow together under the first page's variables, where every
 * reader of the list sees them, and a refetch goes back to the first page.
 *
 * `fetchMore` is a new function exactly when there is another page to ask for, as scrolling lists call
 * it whenever it changes.
 */
export function useCursorPager<
  Root extends string,
  List extends string,
  Data extends Paged<Root, List>,
  Variables extends OperationVariables,
>(
  query: PagedQuery<Data, Variables>,
  { root, list, variablesAt = inInput }: Settings<Root, List, Variables>,
) {
  const { observable, variables, networkStatus } = query;
  const data = (query.data as Data | undefined)?.[root] ?? undefined;
  const { page, lastId, hasMore = false } = data?.cursor ?? {};

  const fetchMore = useCallback(() => {
    if (page === undefined) return Promise.reject(new Error('There is no page to go on from'));
    const cursor = lastId === undefined ? { page } : { page, lastId };
    const asked = observable.variables;
    return observable.fetchMore({
      variables: variablesAt(variables as Variables, cursor),
      updateQuery: (current, { fetchMoreResult }) => {
        const shown = (current as Data)[root];
        const next = (fetchMoreResult as Data)[root];
        // Meanwhile the list may have been refetched or have given way to another one: the page then
        // continues nothing, and would leave a gap.
        const fits = observable.variables === asked && shown && isAt(shown.cursor, cursor);
        if (!fits || !next) return current;
        const joined = {
          ...shown,
          [list]: joinLists(shown[list], next[list]),
          cursor: next.cursor,
        };
        return { ...current, [root]: joined };
      },
    });
  }, [observable, variables, page, lastId, root, list, variablesAt]);

  return {
    data,
    hasMore,
    fetchMore,
    loadingFetchMore: networkStatus === NetworkStatus.fetchMore,
    loadingRefetch: networkStatus === NetworkStatus.refetch,
  };
}
