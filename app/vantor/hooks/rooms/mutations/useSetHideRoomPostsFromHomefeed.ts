import { SET_HIDE_ROOM_POSTS_FROM_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setHideRoomPostsFromHomefeed';
import { setInHomefeed } from './homefeedRooms';
import { useRoomToggle } from './useRoomToggle';

/** Takes a room out of the member's home feed. */
export function useSetHideRoomPostsFromHomefeed({ roomId }: { roomId: string | number }) {
  const [setHideRoomPostsFromHomefeed, state] = useRoomToggle(
    SET_HIDE_ROOM_POSTS_FROM_HOMEFEED,
    roomId,
    (room) => ({
      setHideRoomPostsFromHomefeed: { ...room, showPostsInHomefeed: false },
    }),
    setInHomefeed(false),
  );
  return { setHideRoomPostsFromHomefeed, ...state };
}
