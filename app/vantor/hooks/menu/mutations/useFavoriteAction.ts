import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { setting } from 'app/vantor/client/queueLink';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { addRemoveFavoritesInMenu, type FavoriteAction } from './addRemoveFavoritesInMenu';

/** Adds or removes a favourite. Optimistic, rolled back on failure. */
export function useFavoriteAction<Data>(
  mutation: TypedDocumentNode<Data, { id: string }>,
  { id, action }: { id: string; action: FavoriteAction },
) {
  const client = useApolloClient();
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(mutation);
  const act = useCallback(() => {
    const session = getSessionKey();
    const sent = mutate({ variables: { id }, context: setting('favorites') });
    const before = client.readQuery({ query: GET_MY_MENU });
    addRemoveFavoritesInMenu({ client, id, action });
    sent.catch(() => {
      // Ending the session also fails the mutation; by then the cache belongs to the next member.
      if (!before || getSessionKey() !== session) return;
      client.writeQuery({ query: GET_MY_MENU, data: before });
      // The snapshot may miss concurrent changes, so refetch. If that fails, the snapshot stays.
      client.query({ query: GET_MY_MENU, fetchPolicy: 'network-only' }).catch(() => {});
    });
    return sent;
  }, [client, mutate, id, action]);
  return [act, { loading, error }] as const;
}
