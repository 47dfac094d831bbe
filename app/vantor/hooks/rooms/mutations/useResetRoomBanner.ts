import { RESET_ROOM_BANNER } from 'app/vantor/gql/src/rooms/mutation/resetRoomBanner';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { roomQueue } from './roomQueue';

/** Removes a room's banner. */
export function useResetRoomBanner({ roomId }: { roomId: string | number }) {
  const [resetRoomBanner, state] = useAction(RESET_ROOM_BANNER, () => ({
    variables: { roomId: parseId(roomId) },
    context: roomQueue(parseId(roomId)),
  }));
  return { resetRoomBanner, ...state };
}
