import { SET_GLOBAL_HIDE_ROOM_POSTS_FROM_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setGlobalHideRoomPostsFromHomefeed';
import { useRoomToggle } from './useRoomToggle';

/** Hides a room from home feeds by default; members can still opt in. */
export function useSetGlobalHideRoomPostsFromHomefeed({ roomId }: { roomId: string | number }) {
  const [setGlobalHideRoomPostsFromHomefeed, state] = useRoomToggle(
    SET_GLOBAL_HIDE_ROOM_POSTS_FROM_HOMEFEED,
    roomId,
    (room) => ({
      setGlobalHideRoomPostsFromHomefeed: { ...room, defaultHidePostsFromHomefeed: true },
    }),
  );
  return { setGlobalHideRoomPostsFromHomefeed, ...state };
}
