import { SET_HIDE_ROOM_POSTS_FROM_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setHideRoomPostsFromHomefeed';
import { useRoomToggle } from './useRoomToggle';

/** Takes a room out of the member's home feed. */
export function useSetHideRoomPostsFromHomefeed({ roomId }: { roomId: string | number }) {
  const [setHideRoomPostsFromHomefeed, state] = useRoomToggle(
    SET_HIDE_ROOM_POSTS_FROM_HOMEFEED,
    roomId,
    (room) => ({
      setHideRoomPostsFromHomefeed: { ...room, showPostsInHomefeed: false },
    }),
  );
  return { setHideRoomPostsFromHomefeed, ...state };
}
