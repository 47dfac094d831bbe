import { RESET_ROOM_ICON } from 'app/vantor/gql/src/rooms/mutation/resetRoomIcon';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useAppSettings } from 'lib/ui';
import { updateMenuIcon } from '../cacheUpdates/updateMenuIcon';
import { roomQueue } from './roomQueue';

/** Gives a room the app's icon again. */
export function useResetRoomIcon({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const { app_icon_url: iconUrl } = useAppSettings();
  const [resetRoomIcon, state] = useAction(RESET_ROOM_ICON, () => ({
    variables: { roomId: id },
    context: roomQueue(id),
    update: (cache) => updateMenuIcon(cache, id, { iconUrl, svgIcon: null }),
  }));
  return { resetRoomIcon, ...state };
}
