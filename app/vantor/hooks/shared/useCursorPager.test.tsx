/*
 * Runs the pager in a rendered hook against a fake server that deals out a list in pages of three,
 * and checks which rows appear and which requests are sent. Between steps, the tests change the
 * server's list, hold back its answers or make it fail. Each mounted hook has its own server and
 * cache unless a test passes on those of an earlier one.
 */
import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
  type WatchQueryFetchPolicy,
} from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { type ReactNode, useEffect } from 'react';
import { Observable } from 'rxjs';
import { expect, test } from 'vitest';
import { useCursorPager } from './useCursorPager';

interface Data {
  getList: {
    __typename: 'List';
    unread: number;
    items: { __typename: 'Item'; id: number }[];
    cursor: { __typename: 'PageCursor'; page: number; lastId: number; hasMore: boolean };
  };
}
interface Variables {
  input: {
    id: number;
    filters?: object;
    searchValue?: string;
    cursor?: { page: number; lastId?: unknown };
  };
}

/**
 * The list has no id, so the cache stores it under the root field with its arguments. Pages with
 * different cursors are therefore separate entries.
 */
const GET_LIST: TypedDocumentNode<Data, Variables> = gql`
  query GetList($input: GetListInput!) {
    getList(input: $input) {
      unread
      items {
        id
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

const PAGE_SIZE = 3;
const item = (id: number) => ({ __typename: 'Item' as const, id });

/** A fake server whose list can change between pages and whose responses can be delayed. */
function createServer(items: number[]) {
  const server = {
    items,
    requests: [] as Variables['input'][],
    /** While set, responses are queued here until the test sends them. */
    queued: undefined as (() => void)[] | undefined,
    fails: false,
  };
  const respond = ({ cursor }: Variables['input']): Data => {
    // The page starts after the row that the cursor names. With rows 1 to 8 and lastId 3, start is
    // 3, which gives rows 4, 5 and 6, and 3 + 3 < 8 means there is more. A row that is gone has
    // index -1, so the answer starts at the top again.
    const start = cursor ? server.items.indexOf(cursor.lastId as number) + 1 : 0;
    const ids = server.items.slice(start, start + PAGE_SIZE);
    return {
      getList: {
        __typename: 'List',
        unread: server.requests.length,
        items: ids.map(item),
        cursor: {
          __typename: 'PageCursor',
          page: (cursor?.page ?? 0) + 1,
          lastId: ids.at(-1) ?? 0,
          hasMore: start + PAGE_SIZE < server.items.length,
        },
      },
    };
  };
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        const { input } = variables as Variables;
        server.requests.push(input);
        if (server.fails) return observer.error(new Error('No connection'));
        // The answer is worked out when it is sent, not when it is requested, so a queued one
        // reflects changes made to the list in the meantime.
        const send = () => {
          observer.next({ data: respond(input) as never });
          observer.complete();
        };
        if (server.queued) server.queued.push(send);
        else setTimeout(send);
      }),
  );
  return { server, client: new ApolloClient({ link, cache: new InMemoryCache() }) };
}

interface Options {
  scrolls?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/**
 * An earlier result passed as the third argument brings its server and cache along, and items is
 * then unused.
 */
function open(
  items: number[],
  { scrolls = false, fetchPolicy }: Options = {},
  { server, client } = createServer(items),
) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result, rerender, unmount } = renderHook(
    ({ id }) => {
      // The pager takes its loading flags from networkStatus and marks the later pages stale when
      // a refetch ends, so these status changes have to reach it.
      const query = useQuery(GET_LIST, {
        variables: { input: { id } },
        fetchPolicy,
        notifyOnNetworkStatusChange: true,
      });
      const pager = useCursorPager(query, { root: 'getList', list: 'items' });
      const { hasMore, fetchMore } = pager;
      useEffect(() => {
        if (scrolls && hasMore) void fetchMore();
      }, [hasMore, fetchMore]);
      return { ...pager, ids: pager.data?.items.map((item) => item.id) };
    },
    { wrapper, initialProps: { id: 1 } },
  );
  return { server, client, result, rerender, unmount };
}

test('scrolling to the end requests each page once and yields no duplicates', async () => {
  const { server, result } = open([1, 2, 3, 4, 5, 6, 7, 8], { scrolls: true });
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3, 4, 5, 6, 7, 8]));
  expect(result.current.hasMore).toBe(false);
  expect(server.requests).toEqual([
    { id: 1 },
    { id: 1, cursor: { page: 1, lastId: 3 } },
    { id: 1, cursor: { page: 2, lastId: 6 } },
  ]);
});

/** Loads three pages of three, changes the list on the server, and refetches. */
async function refetchWith(items: number[]) {
  const list = open([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  const { server, result } = list;
  for (const count of [3, 6]) {
    await waitFor(() => expect(result.current.ids).toHaveLength(count));
    await act(() => result.current.fetchMore());
  }
  server.items = items;
  server.requests = [];
  await act(() => result.current.refetch());
  return list;
}

// With a new item, the first page becomes 0, 1, 2. Its last known row is 2, so row 3 is pushed out
// and cached in front of 4, 5, 6. With more than a page of new items, no row is known: 1, 2, 3 are
// all pushed out, and row 0 is missing until a refresh. If an item is gone, the first page takes
// in row 4, which is then dropped from the next page as a duplicate.
test.each([
  ['nothing has changed', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [1, 2, 3, 4, 5, 6, 7, 8, 9]],
  ['there is a new item', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]],
  [
    'there is more than a page of new items',
    [-3, -2, -1, 0, 1, 2, 3, 4],
    [-3, -2, -1, 1, 2, 3, 4, 5, 6, 7, 8, 9],
  ],
  ['an item is gone', [1, 3, 4, 5, 6, 7, 8, 9, 10], [1, 3, 4, 5, 6, 7, 8, 9]],
  ['the first page is gone', [4, 5, 6, 7, 8, 9, 10], [4, 5, 6, 7, 8, 9]],
  ['an item has moved up', [8, 1, 2, 3, 4, 5, 6, 7, 9], [8, 1, 2, 3, 4, 5, 6, 7, 9]],
  ['one page is left', [7, 8], [7, 8]],
])('a refetch keeps the later pages if %s', async (_, items, expected) => {
  const { server, result } = await refetchWith(items);
  expect(result.current.ids).toEqual(expected);
  expect(server.requests).toEqual([{ id: 1 }]);

  // Once all rows have been on screen, the list is as the server has it.
  await waitFor(() => {
    // Each retry passes all rows as on screen, so no stale page is left out. Pages may change
    // length as they are read again, so the rows are compared only as far as the list goes.
    const { refreshRows, data, ids } = result.current;
    act(() => refreshRows?.(data?.items ?? []));
    expect(ids).toEqual(items.slice(0, ids?.length));
    expect(refreshRows).toBeUndefined();
  });
});

test('a list that is read again on opening shows all its old pages, and reads those again too', async () => {
  const visit = open([1, 2, 3, 4, 5], { scrolls: true });
  await waitFor(() => expect(visit.result.current.ids).toEqual([1, 2, 3, 4, 5]));
  visit.unmount();
  visit.server.items = [1, 2, 3, 5];
  // The cache still holds both pages, and this policy shows them before an answer arrives. It also
  // makes the pager mark the later page as stale.
  const { result } = open([], { fetchPolicy: 'cache-and-network' }, visit);
  expect(result.current.ids).toEqual([1, 2, 3, 4, 5]);
  await waitFor(() => {
    const { refreshRows, data, ids } = result.current;
    act(() => refreshRows?.(data?.items ?? []));
    expect(ids).toEqual([1, 2, 3, 5]);
  });
  expect(visit.server.requests).toHaveLength(4);
});

test('a refetch evicts the same list under other filters, and no other list', async () => {
  const { client, result } = open([1, 2]);
  await waitFor(() => expect(result.current.ids).toEqual([1, 2]));
  // The search text holds a bracket, a brace and a quote, which also delimit the arguments in the
  // cache's field names.
  const filters = { searchValue: '({"' };
  const others = [
    { id: 1, filters },
    { id: 1, searchValue: 'a' },
    { id: 2, filters },
  ].map((input) => ({ query: GET_LIST, variables: { input } }));
  await Promise.all(others.map((list) => client.query(list)));
  await act(() => result.current.refetch());
  // The third list has the same filters as the first but another id, so it stays.
  expect(others.map((list) => client.readQuery(list) !== null)).toEqual([false, false, true]);
});

/** Requests the second page. Returns a function that lets it arrive. */
function startPage({ server, result }: ReturnType<typeof open>) {
  server.queued = [];
  act(() => void result.current.fetchMore());
  const [arrive] = server.queued;
  // Only the request above is held back; later ones, such as a refetch, are answered without the
  // test's help.
  server.queued = undefined;
  return () => act(async () => arrive?.());
}

test('an item that other code adds while a page is in flight is kept', async () => {
  const list = open([1, 2, 3, 4, 5]);
  const { client, result } = list;
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  const arrive = startPage(list);
  await waitFor(() => expect(result.current.loadingFetchMore).toBe(true));
  // The first page keeps its cursor at row 3, so page two still follows it and row 9 lands between
  // them. Returning undefined leaves the cache as it is.
  client.cache.updateQuery({ query: GET_LIST, variables: { input: { id: 1 } } }, (cached) =>
    cached === null
      ? undefined
      : { getList: { ...cached.getList, items: [...cached.getList.items, item(9)] } },
  );
  await arrive();
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3, 9, 4, 5]));
  expect(result.current.loadingFetchMore).toBe(false);
});

test('a page that was requested before a refetch, or for another list, is not shown', async () => {
  const list = open([1, 2, 3, 4, 5]);
  const { server, result, rerender } = list;
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  // A new item shifts the pages: the old page two would leave a gap.
  let arrive = startPage(list);
  server.items = [0, 1, 2, 3, 4, 5];
  await act(() => result.current.refetch());
  // The old page two is cached behind row 3, but the first page now ends at row 2, so its cursor
  // does not lead there.
  await arrive();
  expect(result.current.ids).toEqual([0, 1, 2]);

  arrive = startPage(list);
  rerender({ id: 2 });
  // The server gives both lists the same rows, so only the absence of a second page shows that the
  // late answer stayed with the first list.
  await waitFor(() => expect(result.current.ids).toEqual([0, 1, 2]));
  await arrive();
  await waitFor(() => expect(result.current.loadingFetchMore).toBe(false));
  expect(result.current.ids).toEqual([0, 1, 2]);
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.ids).toEqual([0, 1, 2, 3, 4, 5]));
});

test('a request that fails leaves the list as it was', async () => {
  // Seven rows leave one for a third page, so the last fetchMore has a request that can fail.
  const { server, result } = open([1, 2, 3, 4, 5, 6, 7]);
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3, 4, 5, 6]));
  server.fails = true;
  await act(() => expect(result.current.refetch()).rejects.toThrow('No connection'));
  expect(result.current.ids).toEqual([1, 2, 3, 4, 5, 6]);
  const { fetchMore } = result.current;
  await act(() => expect(fetchMore()).rejects.toThrow('No connection'));
  expect(result.current).toMatchObject({
    ids: [1, 2, 3, 4, 5, 6],
    hasMore: true,
    loadingFetchMore: false,
  });
  // `fetchMore` must stay stable, or an infinite list would retry in a loop.
  expect(result.current.fetchMore).toBe(fetchMore);
});
