import { SET_HOMEFEED_REMOVAL_LOCKED } from 'app/vantor/gql/src/rooms/mutation/setHomefeedRemovalLocked';
import { useRoomToggle } from './useRoomToggle';

/** Keeps members from taking a room out of their home feeds. */
export function useSetHomefeedRemovalLocked({ roomId }: { roomId: string | number }) {
  const [setHomefeedRemovalLocked, state] = useRoomToggle(
    SET_HOMEFEED_REMOVAL_LOCKED,
    roomId,
    (room) => ({
      setHomefeedRemovalLocked: { ...room, homefeedRemovalLocked: true },
    }),
  );
  return { setHomefeedRemovalLocked, ...state };
}
