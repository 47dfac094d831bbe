import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { GET_USER_AUTH_TYPE } from 'app/vantor/gql/src/users/query/getUserAuthType';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { expect, test } from 'vitest';
import { useLazyQuery } from './useLazyQuery';

function setUp() {
  const answers = new Map<number, (type: string | Error) => void>();
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        answers.set(variables.userId, (type) => {
          if (type instanceof Error) return observer.error(type);
          observer.next({ data: { getUserAuthType: type } });
          observer.complete();
        });
      }),
  );
  const client = new ApolloClient({
    link,
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(() => useLazyQuery(GET_USER_AUTH_TYPE), { wrapper });
  const ask = (userId: number) => result.current[0]({ variables: { userId } });
  return { answers, result, ask };
}

test('each run gets its own answer, in whatever order they come, and the cached one too', async () => {
  const { answers, result, ask } = setUp();
  expect(result.current[1]).toMatchObject({ called: false, loading: false });
  await act(async () => {
    const asked = Promise.all([ask(1), ask(2), ask(3).catch((error) => error.message)]);
    answers.get(3)?.(new Error('No connection'));
    answers.get(2)?.('saml');
    answers.get(1)?.('local');
    expect(await asked).toEqual([
      { getUserAuthType: 'local' },
      { getUserAuthType: 'saml' },
      'No connection',
    ]);
  });
  await act(async () => {
    expect(await ask(2)).toEqual({ getUserAuthType: 'saml' });
    expect(await ask(2)).toEqual({ getUserAuthType: 'saml' });
  });
  expect(result.current[1].data).toEqual({ getUserAuthType: 'saml' });
});

test('the state tells that a run is under way', async () => {
  const { answers, result, ask } = setUp();
  for (const userId of [1, 2]) {
    act(() => void ask(userId));
    await waitFor(() => expect(result.current[1].loading).toBe(true));
    act(() => answers.get(userId)?.('local'));
    await waitFor(() => expect(result.current[1].loading).toBe(false));
  }
});
