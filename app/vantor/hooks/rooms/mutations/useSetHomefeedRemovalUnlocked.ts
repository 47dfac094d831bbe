import { SET_HOMEFEED_REMOVAL_UNLOCKED } from 'app/vantor/gql/src/rooms/mutation/setHomefeedRemovalUnlocked';
import { useRoomToggle } from './useRoomToggle';

/** Lets members choose again whether a room is in their home feeds. */
export function useSetHomefeedRemovalUnlocked({ roomId }: { roomId: string | number }) {
  const [setHomefeedRemovalUnlocked, state] = useRoomToggle(
    SET_HOMEFEED_REMOVAL_UNLOCKED,
    roomId,
    (room) => ({
      setHomefeedRemovalUnlocked: { ...room, homefeedRemovalLocked: false },
    }),
  );
  return { setHomefeedRemovalUnlocked, ...state };
}
