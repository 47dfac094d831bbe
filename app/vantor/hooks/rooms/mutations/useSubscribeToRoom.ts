import { SUBSCRIBE_TO_ROOM } from 'app/vantor/gql/src/rooms/mutation/subscribeToRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { subscribeWhole } from './cachedRoom';

/** Has the member notified of each new post in a room, in all its folders. Tells whether it worked. */
export function useSubscribeToRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [send, state] = useAction(SUBSCRIBE_TO_ROOM, () => ({
    variables: { roomId: id },
    optimisticResponse: { subscribeToRoom: { __typename: 'Room', id, isSubscribed: true } },
    update: (cache) => subscribeWhole(cache, id, true),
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
