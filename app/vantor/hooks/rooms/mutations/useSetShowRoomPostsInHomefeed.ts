import { SET_SHOW_ROOM_POSTS_IN_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setShowRoomPostsInHomefeed';
import { setInHomefeed } from './homefeedRooms';
import { useRoomToggle } from './useRoomToggle';

/** Brings a room back into the member's home feed. */
export function useSetShowRoomPostsInHomefeed({ roomId }: { roomId: string | number }) {
  const [setShowRoomPostsInHomefeed, state] = useRoomToggle(
    SET_SHOW_ROOM_POSTS_IN_HOMEFEED,
    roomId,
    (room) => ({
      setShowRoomPostsInHomefeed: { ...room, showPostsInHomefeed: true },
    }),
    setInHomefeed(true),
  );
  return { setShowRoomPostsInHomefeed, ...state };
}
