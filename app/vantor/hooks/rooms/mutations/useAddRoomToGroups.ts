import { ADD_ROOM_TO_GROUPS } from 'app/vantor/gql/src/rooms/mutation/addRoomToGroups';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { roomQueue } from './roomQueue';

/** Links a room to groups, whose members become its members or its owners. */
export function useAddRoomToGroups({ roomId }: { roomId: number }) {
  const [addRoomToGroups, state] = useAction(
    ADD_ROOM_TO_GROUPS,
    ({ groupIds, roomOwners = false }: { groupIds: number[]; roomOwners?: boolean }) => ({
      variables: { input: { roomId, groupIds, roomOwners } },
      context: { ...roomQueue(roomId), ignoresAnswer: true },
    }),
  );
  return { addRoomToGroups, ...state };
}
