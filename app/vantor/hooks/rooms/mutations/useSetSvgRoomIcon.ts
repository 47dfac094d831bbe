import type { SvgIconInput } from 'app/vantor/gql/generated/operations';
import { SET_SVG_ROOM_ICON } from 'app/vantor/gql/src/rooms/mutation/setSvgRoomIcon';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { updateMenuIcon } from '../cacheUpdates/updateMenuIcon';
import { roomQueue } from './roomQueue';

interface RoomIcon {
  roomId: string | number;
  svgIcon: SvgIconInput;
}

/** Gives a room a designed icon. */
export function useSetSvgRoomIcon() {
  const [setSvgRoomIcon, state] = useAction(SET_SVG_ROOM_ICON, ({ roomId, svgIcon }: RoomIcon) => {
    const id = parseId(roomId);
    return {
      variables: { roomId: id, svgIcon },
      context: roomQueue(id),
      update: (cache, { data }) =>
        updateMenuIcon(cache, id, { svgIcon: data?.setSvgRoomIcon.svgIcon }),
    };
  });
  return { setSvgRoomIcon, ...state };
}
