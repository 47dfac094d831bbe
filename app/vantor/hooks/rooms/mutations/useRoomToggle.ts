import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

/** A switch on one room that moves at once, and back if the server refuses. */
export function useRoomToggle<Data>(
  mutation: TypedDocumentNode<Data, { roomId: number }>,
  roomId: string | number,
  expected: (room: { __typename: 'Room'; id: number }) => NoInfer<Data>,
  /** Changes what else follows from it; taken back, too, if the server refuses. */
  update?: (cache: ApolloCache, roomId: number) => void,
) {
  const id = parseId(roomId);
  const latest = useLatest(expected);
  const [send, { loading, error }] = useMutationWithOptimisticResponse(mutation, {
    variables: { roomId: id },
    update: (cache) => update?.(cache, id),
  });
  const toggle = useCallback(
    () => send({ optimisticResponse: latest.current({ __typename: 'Room', id }) }),
    [send, latest, id],
  );
  return [toggle, { loading, error }] as const;
}
