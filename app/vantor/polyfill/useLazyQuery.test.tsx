/*
 * Runs the lazy query hook on a real Apollo client whose link answers only when a test says so.
 * `setUp` keeps one responder per user id, `run` starts a call, and the responder completes or
 * fails it, so the tests choose the order of the answers.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { GET_USER_AUTH_TYPE } from 'app/vantor/gql/src/users/query/getUserAuthType';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { expect, test } from 'vitest';
import { useLazyQuery } from './useLazyQuery';

function setUp() {
  // A responder exists only once its request has reached the link.
  const responders = new Map<number, (type: string | Error) => void>();
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        responders.set(variables.userId, (type) => {
          if (type instanceof Error) return observer.error(type);
          observer.next({ data: { getUserAuthType: type } });
          observer.complete();
        });
      }),
  );
  // This default would keep `loading` from turning true, so the hook's own option has to override
  // it.
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useLazyQuery(GET_USER_AUTH_TYPE), { wrapper });
  // Reads `result.current` at the time of the call, to use the function of the latest render.
  const run = (userId: number) => result.current[0]({ variables: { userId } });
  return { responders, result, run };
}

test('each call resolves to its own result, in any order and also from the cache', async () => {
  const { responders, result, run } = setUp();
  expect(result.current[1]).toMatchObject({ called: false, loading: false });
  await act(async () => {
    const results = Promise.all([run(1), run(2), run(3).catch((error) => error.message)]);
    // Answered in reverse, 3, 2, 1, yet the results must keep the order of the calls.
    responders.get(3)?.(new Error('No connection'));
    responders.get(2)?.('saml');
    responders.get(1)?.('local');
    expect(await results).toEqual([
      { getUserAuthType: 'local' },
      { getUserAuthType: 'saml' },
      'No connection',
    ]);
  });
  await act(async () => {
    // No responder is called here, so a new request would hang; only the cache can answer, also
    // twice in a row.
    expect(await run(2)).toEqual({ getUserAuthType: 'saml' });
    expect(await run(2)).toEqual({ getUserAuthType: 'saml' });
  });
  expect(result.current[1].data).toEqual({ getUserAuthType: 'saml' });
});

test('`loading` is true while a call is in flight', async () => {
  const { responders, result, run } = setUp();
  // A new id in the second round makes it reach the link again instead of the cache.
  for (const userId of [1, 2]) {
    act(() => void run(userId));
    await waitFor(() => expect(result.current[1].loading).toBe(true));
    act(() => responders.get(userId)?.('local'));
    await waitFor(() => expect(result.current[1].loading).toBe(false));
  }
});
