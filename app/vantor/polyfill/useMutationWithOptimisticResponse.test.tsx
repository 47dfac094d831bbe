import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { SnackbarContext } from 'app/_components/ToastNotifications/useSnackbar';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { useMutationWithOptimisticResponse } from './useMutationWithOptimisticResponse';

interface Follow {
  subscribeToUser: { __typename: 'User'; id: number; subscribed: boolean };
}

const FOLLOW: TypedDocumentNode<Follow, { userId: number }> = gql`
  mutation SubscribeToUser($userId: Int!) {
    subscribeToUser(userId: $userId) {
      id
      subscribed
    }
  }
`;
const GET_MEMBER: TypedDocumentNode<{ member: Follow['subscribeToUser'] }> = gql`
  query GetMember {
    member {
      id
      subscribed
    }
  }
`;

const member = (subscribed: boolean) => ({ __typename: 'User' as const, id: 7, subscribed });

test.each([
  ['the server rejects it', { errors: [{ message: 'No', path: ['subscribeToUser', 'id'] }] }],
  ['the connection is lost', new Error('No connection')],
])('rolls the change back and shows a toast when %s', async (_, failure) => {
  vi.spyOn(console, 'log').mockReturnValue();
  let fail = () => {};
  const link = new ApolloLink(
    () =>
      new Observable((observer) => {
        fail = () => {
          if (failure instanceof Error) return observer.error(failure);
          observer.next(failure);
          observer.complete();
        };
      }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  client.writeQuery({ query: GET_MEMBER, data: { member: member(false) } });
  const snackbar = {
    enqueueSnackbar: vi.fn((_message: ReactNode) => 'key'),
    closeSnackbar: vi.fn(),
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <SnackbarContext value={snackbar}>{children}</SnackbarContext>
    </ApolloProvider>
  );
  const { result } = renderHook(
    () => {
      const [follow] = useMutationWithOptimisticResponse(FOLLOW, { variables: { userId: 7 } });
      return { follow, isFollowed: useQuery(GET_MEMBER).data?.member.subscribed };
    },
    { wrapper },
  );

  let sent: unknown;
  act(() => {
    sent = result.current.follow({ optimisticResponse: { subscribeToUser: member(true) } });
  });
  await waitFor(() => expect(result.current.isFollowed).toBe(true));
  act(() => fail());
  await waitFor(() => expect(result.current.isFollowed).toBe(false));
  expect(await sent).toEqual({ data: undefined });
  const message = snackbar.enqueueSnackbar.mock.calls[0]?.[0];
  expect(render(message).container.textContent).toBe(
    'An error occurred when trying to "subscribeToUser".Your changes have been reverted.',
  );
});
