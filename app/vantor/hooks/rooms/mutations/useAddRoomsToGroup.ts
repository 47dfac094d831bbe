import { setting } from 'app/vantor/client/queueLink';
import { ADD_ROOMS_TO_GROUP } from 'app/vantor/gql/src/rooms/mutation/addRoomsToGroup';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Links rooms to a group, whose members become their members or their owners. */
export function useAddRoomsToGroup({ groupId }: { groupId: number }) {
  const [addRoomsToGroup, state] = useAction(
    ADD_ROOMS_TO_GROUP,
    ({ roomIds, roomOwners = false }: { roomIds: number[]; roomOwners?: boolean }) => ({
      variables: { input: { roomIds, groupId, roomOwners } },
      context: { ...setting(`group:${groupId}`), ignoresAnswer: true },
    }),
  );
  return { addRoomsToGroup, ...state };
}
