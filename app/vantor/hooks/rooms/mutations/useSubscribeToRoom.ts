import { SUBSCRIBE_TO_ROOM } from 'app/vantor/gql/src/rooms/mutation/subscribeToRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { setRoomAndFoldersSubscribed } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Subscribes to new posts in a room and all its folders. */
export function useSubscribeToRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [subscribeToRoom, state] = useAction(SUBSCRIBE_TO_ROOM, () => ({
    variables: { roomId: id },
    context: roomQueue(id),
    optimisticResponse: { subscribeToRoom: { __typename: 'Room', id, isSubscribed: true } },
    update: (cache) => setRoomAndFoldersSubscribed(cache, id, true),
  }));
  return { subscribeToRoom, ...state };
}
