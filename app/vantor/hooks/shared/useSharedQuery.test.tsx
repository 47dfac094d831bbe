/*
 * Tests `useSharedQuery` with a real Apollo client whose link answers from a mock. Each request
 * calls `respond` once, so its call count is the number of requests. `setUp` makes a new client
 * for each test, and since shared queries are kept by client, none carries over.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { GET_USER_AUTH_TYPE } from 'app/vantor/gql/src/users/query/getUserAuthType';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { useSharedQuery } from './useSharedQuery';

function setUp() {
  const respond = vi.fn<() => string>();
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        // An exception from `respond` becomes an error of the link, which is how a test simulates
        // a lost connection.
        try {
          observer.next({ data: { getUserAuthType: respond() } });
          observer.complete();
        } catch (error) {
          observer.error(error);
        }
      }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  // Mounting and writing use the same variables, so that a write changes the very cache entry that
  // the components read.
  const variables = { userId: 7 };
  const mount = () =>
    renderHook(() => useSharedQuery(GET_USER_AUTH_TYPE, { variables }), { wrapper });
  const write = (getUserAuthType: string) =>
    client.writeQuery({ query: GET_USER_AUTH_TYPE, variables, data: { getUserAuthType } });
  return { client, respond, mount, write };
}

const typeIn = ({ result }: ReturnType<ReturnType<typeof setUp>['mount']>) =>
  result.current.data?.getUserAuthType;

test('all components follow one watched query, which ends with the last of them', async () => {
  const { client, respond, mount, write } = setUp();
  respond.mockReturnValue('saml');
  const mounted = [mount(), mount()];
  await waitFor(() => expect(mounted.map(typeIn)).toEqual(['saml', 'saml']));
  expect(respond).toHaveBeenCalledTimes(1);
  expect(client.getObservableQueries().size).toBe(1);

  act(() => write('local'));
  // Listeners are told asynchronously, so the new value needs `waitFor`.
  await waitFor(() => expect(mounted.map(typeIn)).toEqual(['local', 'local']));
  for (const { unmount } of mounted) unmount();
  // A shared query ends in a timeout after its last reader has gone, not during the unmount.
  await waitFor(() => expect(client.getObservableQueries().size).toBe(0));

  write('oauth');
  // Read without waiting: a new shared query must start from the cache, not from the 'local' that
  // the ended one held last.
  expect(typeIn(mount())).toBe('oauth');
});

test('a component that is mounted after a failure asks again, for all of them', async () => {
  const { respond, mount } = setUp();
  respond.mockImplementationOnce(() => {
    throw new Error('No connection');
  });
  const first = mount();
  await waitFor(() => expect(first.result.current.error?.message).toBe('No connection'));
  // Has to precede the second mount, which triggers the refetch at once.
  respond.mockReturnValue('saml');
  const second = mount();
  await waitFor(() => expect([first, second].map(typeIn)).toEqual(['saml', 'saml']));
  // The first component asked for nothing itself, yet the second one's refetch clears its error.
  expect(first.result.current.error).toBeUndefined();
});
