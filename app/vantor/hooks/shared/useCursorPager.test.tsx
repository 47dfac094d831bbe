import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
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

function open(items: number[], { scrolls = false } = {}) {
  const { server, client } = createServer(items);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result, rerender } = renderHook(
    ({ id }) => {
      const query = useQuery(GET_LIST, {
        variables: { input: { id } },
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
  return { server, client, result, rerender };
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

test('a refetch goes back to the first page', async () => {
  const { result } = open([1, 2, 3, 4, 5]);
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3, 4, 5]));
  expect(result.current.data?.unread).toBe(1);
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3]));
});

test('a refetch evicts the same list under other filters, and no other list', async () => {
  const { client, result } = open([1, 2]);
  await waitFor(() => expect(result.current.ids).toEqual([1, 2]));
  const filters = { searchValue: '({"' };
  const others = [
    { id: 1, filters },
    { id: 1, searchValue: 'a' },
    { id: 2, filters },
  ].map((input) => ({ query: GET_LIST, variables: { input } }));
  await Promise.all(others.map((list) => client.query(list)));
  await act(() => result.current.refetch());
  expect(others.map((list) => client.readQuery(list) !== null)).toEqual([false, false, true]);
});

test('changes to the list while a page is in flight are neither lost nor mixed up', async () => {
  const { server, client, result, rerender } = open([1, 2, 3, 4, 5]);
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  const startPage = () => {
    server.queued = [];
    act(() => void result.current.fetchMore());
    const [arrive] = server.queued;
    server.queued = undefined;
    return () => act(async () => arrive?.());
  };

  // Other code adds an item to the cached list.
  let arrive = startPage();
  await waitFor(() => expect(result.current.loadingFetchMore).toBe(true));
  client.cache.updateQuery({ query: GET_LIST, variables: { input: { id: 1 } } }, (cached) =>
    cached === null
      ? undefined
      : { getList: { ...cached.getList, items: [...cached.getList.items, item(9)] } },
  );
  await arrive();
  await waitFor(() => expect(result.current.ids).toEqual([1, 2, 3, 9, 4, 5]));
  expect(result.current.loadingFetchMore).toBe(false);

  // A new item shifts the pages, and the list is refetched: the old page two would leave a gap.
  await act(() => result.current.refetch());
  arrive = startPage();
  server.items = [0, 1, 2, 3, 4, 5];
  await act(() => result.current.refetch());
  await arrive();
  await waitFor(() => expect(result.current.ids).toEqual([0, 1, 2]));
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.ids).toEqual([0, 1, 2, 3, 4, 5]));

  // The screen switches to another list.
  await act(() => result.current.refetch());
  arrive = startPage();
  rerender({ id: 2 });
  await waitFor(() => expect(result.current.ids).toEqual([0, 1, 2]));
  await arrive();
  await waitFor(() => expect(result.current.loadingFetchMore).toBe(false));
  expect(result.current.ids).toEqual([0, 1, 2]);
});

test('a page that fails leaves the list as it was', async () => {
  const { server, result } = open([1, 2, 3, 4, 5]);
  await waitFor(() => expect(result.current.hasMore).toBe(true));
  const { fetchMore } = result.current;
  server.fails = true;
  await act(() => expect(fetchMore()).rejects.toThrow('No connection'));
  expect(result.current).toMatchObject({ ids: [1, 2, 3], hasMore: true, loadingFetchMore: false });
  // `fetchMore` must stay stable, or an infinite list would retry in a loop.
  expect(result.current.fetchMore).toBe(fetchMore);
});
