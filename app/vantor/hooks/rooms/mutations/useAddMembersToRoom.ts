import { ADD_MEMBERS_TO_ROOM } from 'app/vantor/gql/src/rooms/mutation/addMembersToRoom';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { roomQueue } from './roomQueue';

/** Adds picked members to a room. For owners and groups, see `useAddRoomMembers`. */
export function useAddMembersToRoom({ roomId }: { roomId: number }) {
  const [addMembersToRoom, state] = useAction(
    ADD_MEMBERS_TO_ROOM,
    (entities: readonly SearchEntity[]) => ({
      variables: {
        input: { roomId, userIds: entities.map(idOf) },
      },
      context: roomQueue(roomId),
    }),
  );
  return { addMembersToRoom, ...state };
}
