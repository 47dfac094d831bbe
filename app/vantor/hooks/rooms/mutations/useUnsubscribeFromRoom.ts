import { UNSUBSCRIBE_FROM_ROOM } from 'app/vantor/gql/src/rooms/mutation/unsubscribeFromRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { setRoomAndFoldersSubscribed } from './cachedRoom';

/** Unsubscribes from a room and all its folders. Resolves to true on success. */
export function useUnsubscribeFromRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [send, state] = useAction(UNSUBSCRIBE_FROM_ROOM, () => ({
    variables: { roomId: id },
    optimisticResponse: { unsubscribeFromRoom: { __typename: 'Room', id, isSubscribed: false } },
    update: (cache) => setRoomAndFoldersSubscribed(cache, id, false),
  }));
  const unsubscribeFromRoom = useCallback(
    () =>
      send().then(
        () => true,
        () => false,
      ),
    [send],
  );
  return { unsubscribeFromRoom, ...state };
}
