import { SET_MEMBER_AS_ROOM_OWNER } from 'app/vantor/gql/src/rooms/mutation/setMemberAsRoomOwner';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { setOwner } from './cachedMembership';
import { roomQueue } from './roomQueue';

/** Makes a member an owner of the room, or no longer one. Optimistic, rolled back on failure. */
export function useSetMemberAsRoomOwner({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [setMemberAsRoomOwner, state] = useAction(
    SET_MEMBER_AS_ROOM_OWNER,
    ({ userId, isAdmin }: { userId: number; isAdmin: boolean }) => ({
      variables: { input: { roomId: id, userId, isAdmin } },
      context: roomQueue(id),
      optimisticResponse: { setMemberAsRoomOwner: { __typename: 'Room' as const, id } },
      update: (cache) => setOwner(cache, id, userId, isAdmin),
    }),
  );
  return { setMemberAsRoomOwner, ...state };
}
