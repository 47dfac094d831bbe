import { SET_GLOBAL_SHOW_ROOM_POSTS_IN_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setGlobalShowRoomPostsInHomefeed';
import { useRoomToggle } from './useRoomToggle';

/** Puts a room into every home feed whose member has not hidden it. */
export function useSetGlobalShowRoomPostsInHomefeed({ roomId }: { roomId: string | number }) {
  const [setGlobalShowRoomPostsInHomefeed, state] = useRoomToggle(
    SET_GLOBAL_SHOW_ROOM_POSTS_IN_HOMEFEED,
    roomId,
    (room) => ({
      setGlobalShowRoomPostsInHomefeed: { ...room, defaultHidePostsFromHomefeed: false },
    }),
  );
  return { setGlobalShowRoomPostsInHomefeed, ...state };
}
