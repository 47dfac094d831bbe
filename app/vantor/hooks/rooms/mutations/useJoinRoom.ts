import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { JOIN_ROOM } from 'app/vantor/gql/src/rooms/mutation/joinRoom';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { refreshOwnRooms } from '../cacheUpdates/refreshOwnRooms';
import type { RoomProps } from '../query/Room';
import { readRoom } from './cachedRoom';
import { setInHomefeed } from './homefeedRooms';
import { roomQueue } from './roomQueue';

/** A newly joined room appears in the home feed unless its settings hide it by default. */
function enterHomefeed(cache: ApolloCache, roomId: number) {
  const props = readRoom(cache, roomId)?.typeSpecificProps as RoomProps | null | undefined;
  const { doNotHideFromHomefeed, hidePostsFromHomefeed } = props?.roomSettings ?? {};
  setInHomefeed(!!doNotHideFromHomefeed || !hidePostsFromHomefeed)(cache, roomId);
}

/** Joins a room. Optimistic, rolled back on failure. */
export function useJoinRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const client = useApolloClient();
  const [joinRoom, state] = useAction(JOIN_ROOM, () => ({
    variables: { roomId: id },
    context: roomQueue(id),
    optimisticResponse: { joinRoom: { __typename: 'Room', id, isMember: true } },
    update: (cache) => enterHomefeed(cache, id),
    onCompleted: () => void refreshOwnRooms(client),
    // The room's actions and member count depend on the membership.
    refetchQueries: [{ query: GET_ROOM, variables: { roomId: id } }],
  }));
  return { joinRoom, ...state };
}
