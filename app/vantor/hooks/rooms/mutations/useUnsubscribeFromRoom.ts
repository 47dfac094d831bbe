import { UNSUBSCRIBE_FROM_ROOM } from 'app/vantor/gql/src/rooms/mutation/unsubscribeFromRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { subscribeWhole } from './cachedRoom';

/** Ends the member's notifications of a room and all its folders. Tells whether it worked. */
export function useUnsubscribeFromRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [send, state] = useAction(UNSUBSCRIBE_FROM_ROOM, () => ({
    variables: { roomId: id },
    optimisticResponse: { unsubscribeFromRoom: { __typename: 'Room', id, isSubscribed: false } },
    update: (cache) => subscribeWhole(cache, id, false),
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
