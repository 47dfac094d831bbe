import { setting } from 'app/vantor/client/queueLink';
import { REMOVE_ROOM_FROM_GROUP } from 'app/vantor/gql/src/rooms/mutation/removeRoomFromGroup';
import { removeFromPages } from 'app/vantor/hooks/shared/removeFromPages';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Unlinks a room from a group, and drops each from the other's cached lists for every search. */
export function useRemoveRoomFromGroup({ groupId }: { groupId: number }) {
  const [removeRoomFromGroup, state] = useAction(REMOVE_ROOM_FROM_GROUP, (roomId: number) => ({
    variables: { input: { roomId, groupId } },
    context: setting(`group:${groupId}`),
    update: (cache) => {
      removeFromPages(cache, {
        root: 'getGroupRooms',
        list: 'rooms',
        where: (input) => input.groupId === groupId,
        id: roomId,
      });
      removeFromPages(cache, {
        root: 'getGroupsByRoomId',
        list: 'groups',
        where: (input) => input.roomId === roomId,
        id: groupId,
      });
    },
  }));
  return { removeRoomFromGroup, ...state };
}
