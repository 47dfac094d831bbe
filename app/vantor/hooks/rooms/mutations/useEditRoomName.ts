import { EDIT_ROOM_NAME } from 'app/vantor/gql/src/rooms/mutation/editRoomName';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { roomQueue } from './roomQueue';

/** Renames a room or chat. */
export function useEditRoomName({ roomId }: { roomId: string | number }) {
  const [editRoomName, state] = useAction(EDIT_ROOM_NAME, (name: string) => ({
    variables: { input: { roomId: parseId(roomId), name } },
    context: roomQueue(parseId(roomId)),
  }));
  return { editRoomName, ...state };
}
