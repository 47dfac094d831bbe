import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useMutationWithOptimisticResponse } from 'app/vantor/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { roomQueue } from './roomQueue';

/** An optimistic toggle on a room, rolled back on failure. */
export function useRoomToggle<Data>(
  mutation: TypedDocumentNode<Data, { roomId: number }>,
  roomId: string | number,
  expected: (room: { __typename: 'Room'; id: number }) => NoInfer<Data>,
  /** Further cache updates, also rolled back on failure. */
  update?: (cache: ApolloCache, roomId: number) => void,
) {
  const id = parseId(roomId);
  const latest = useLatest(expected);
  const [send, { loading, error }] = useMutationWithOptimisticResponse(mutation, {
    variables: { roomId: id },
    context: roomQueue(id),
    update: (cache) => update?.(cache, id),
  });
  const toggle = useCallback(
    () => send({ optimisticResponse: latest.current({ __typename: 'Room', id }) }),
    [send, latest, id],
  );
  return [toggle, { loading, error }] as const;
}
