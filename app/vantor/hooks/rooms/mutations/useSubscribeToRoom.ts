import { SUBSCRIBE_TO_ROOM } from 'app/vantor/gql/src/rooms/mutation/subscribeToRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { setRoomAndFoldersSubscribed } from './cachedRoom';

/** Subscribes to new posts in a room and all its folders. Resolves to true on success. */
export function useSubscribeToRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [send, state] = useAction(SUBSCRIBE_TO_ROOM, () => ({
    variables: { roomId: id },
    optimisticResponse: { subscribeToRoom: { __typename: 'Room', id, isSubscribed: true } },
    update: (cache) => setRoomAndFoldersSubscribed(cache, id, true),
  }));
  const subscribeToRoom = useCallback(
    () =>
      send().then(
        () => true,
        () => false,
      ),
    [send],
  );
  return { subscribeToRoom, ...state };
}
