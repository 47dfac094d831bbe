/*
 * Checks that a failed mutation undoes its optimistic change, rejects for the caller and reaches
 * the failure listener. The link holds its answer back until the test calls `fail`, which leaves
 * time to observe the optimistic value. An error in the GraphQL result and a broken connection go
 * through the same steps.
 */
import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { onMutationFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { ReactNode } from 'react';
import { Observable } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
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
/**
 * Selects the same record as the mutation. With the same `__typename` and `id`, both share one
 * normalised cache entry, so the mutation's result changes what this query shows.
 */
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
])('rolls the change back and reports it when %s', async (_, failure) => {
  // Does nothing until the mutation reaches the link, which puts the real function here.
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
  // With the record already in the cache, `GET_MEMBER` needs no request; one would never be
  // answered and would overwrite `fail`.
  client.writeQuery({ query: GET_MEMBER, data: { member: member(false) } });
  const report = vi.fn();
  onTestFinished(onMutationFailure(report));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = renderHook(
    () => {
      // The variables are given only here; the call below passes just the optimistic response.
      const [follow] = useMutationWithOptimisticResponse(FOLLOW, { variables: { userId: 7 } });
      return { follow, isFollowed: useQuery(GET_MEMBER).data?.member.subscribed };
    },
    { wrapper },
  );

  let sent: unknown;
  act(() => {
    // Kept instead of awaited, because it can't settle before `fail` is called.
    sent = result.current.follow({ optimisticResponse: { subscribeToUser: member(true) } });
  });
  await waitFor(() => expect(result.current.isFollowed).toBe(true));
  act(() => fail());
  await waitFor(() => expect(result.current.isFollowed).toBe(false));
  await expect(sent).rejects.toThrow();
  await waitFor(() =>
    expect(report.mock.calls).toMatchObject([[{ field: 'subscribeToUser', wasReverted: true }]]),
  );
});
