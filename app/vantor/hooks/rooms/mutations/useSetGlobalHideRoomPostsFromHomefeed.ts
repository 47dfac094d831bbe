import { SET_GLOBAL_HIDE_ROOM_POSTS_FROM_HOMEFEED } from 'app/vantor/gql/src/rooms/mutation/setGlobalHideRoomPostsFromHomefeed';
import { useRoomToggle } from './useRoomToggle';

/** Leaves a room out of every home feed whose member has not asked for it. */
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
