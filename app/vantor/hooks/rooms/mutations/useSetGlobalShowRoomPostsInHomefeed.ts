import { SET_GLOBAL_SHOW_ROOM_POSTS_IN_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setGlobalShowRoomPostsInHomefeed';
import { useRoomToggle } from './useRoomToggle';

/** Shows a room in home feeds by default; members can still opt out. */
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
