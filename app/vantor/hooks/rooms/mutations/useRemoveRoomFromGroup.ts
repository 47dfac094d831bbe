import { setting } from 'app/vantor/client/queueLink';
import type { RoomGroupInput } from 'app/vantor/gql/generated/operations';
import { REMOVE_ROOM_FROM_GROUP } from 'app/vantor/gql/src/rooms/mutation/removeRoomFromGroup';
import { removeFromPages } from 'app/vantor/hooks/shared/removeFromPages';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Unlinks a room from a group, and drops each from the other's cached lists for every search. */
export function useRemoveRoomFromGroup() {
  const [removeRoomFromGroup, state] = useAction(
    REMOVE_ROOM_FROM_GROUP,
    (input: RoomGroupInput) => {
      const { roomId, groupId } = input;
      return {
        variables: { input },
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
      };
    },
  );
  return { removeRoomFromGroup, ...state };
}
