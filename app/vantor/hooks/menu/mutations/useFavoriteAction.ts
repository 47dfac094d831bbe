import type { TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { addRemoveFavoritesInMenu, type FavoriteAction } from './addRemoveFavoritesInMenu';

/**
 * Changes a favourite on the screen without waiting for the server. If the change fails, it is taken back
 * and the member is told; the promise then gives no data.
 */
export function useFavoriteAction<Data>(
  mutation: TypedDocumentNode<Data, { id: string }>,
  { id, action }: { id: string; action: FavoriteAction },
) {
  const client = useApolloClient();
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(mutation);
  const act = useCallback(async () => {
    const session = getSessionKey();
    const sent = mutate({ variables: { id } });
    const before = client.readQuery({ query: GET_MY_MENU });
    addRemoveFavoritesInMenu({ client, id, action });
    const answer = await sent;
    // A change also fails by the end of its session, and the cache is then the next member's.
    if (!answer.data && before && getSessionKey() === session) {
      client.writeQuery({ query: GET_MY_MENU, data: before });
      // Other changes may have come in between; without a connection it stays at what was.
      client.query({ query: GET_MY_MENU, fetchPolicy: 'network-only' }).catch(() => {});
    }
    return answer;
  }, [client, mutate, id, action]);
  return [act, { loading, error }] as const;
}
