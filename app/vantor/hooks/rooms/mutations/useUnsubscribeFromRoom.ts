import { UNSUBSCRIBE_FROM_ROOM } from 'app/vantor/gql/src/rooms/mutation/unsubscribeFromRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { setRoomAndFoldersSubscribed } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Unsubscribes from a room and all its folders. */
export function useUnsubscribeFromRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [unsubscribeFromRoom, state] = useAction(UNSUBSCRIBE_FROM_ROOM, () => ({
    variables: { roomId: id },
    context: roomQueue(id),
    optimisticResponse: { unsubscribeFromRoom: { __typename: 'Room', id, isSubscribed: false } },
    update: (cache) => setRoomAndFoldersSubscribed(cache, id, false),
  }));
  return { unsubscribeFromRoom, ...state };
}
