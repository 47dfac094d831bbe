import { useApolloClient } from '@apollo/client/react';
import { REMOVE_MEMBER_FROM_ROOM } from 'app/vantor/gql/src/rooms/mutation/removeMemberFromRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { dropMember } from './cachedMembership';
import { readRoom } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Removes a member from a room. Optimistic if the room is cached, and rolled back on failure. */
export function useRemoveMemberFromRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const client = useApolloClient();
  const [removeMemberFromRoom, state] = useAction(REMOVE_MEMBER_FROM_ROOM, (userId: number) => {
    const members = readRoom(client.cache, id)?.members.filter((member) => member.id !== userId);
    return {
      variables: { input: { roomId: id, userId } },
      context: roomQueue(id),
      optimisticResponse: members && {
        removeMemberFromRoom: { __typename: 'Room' as const, id, members },
      },
      update: (cache, { data }) => {
        if (!data) return;
        dropMember(cache, id, userId);
        const total = data.removeMemberFromRoom.members.length;
        cache.modify({ id: `Room:${id}`, fields: { totalMembers: () => total } });
      },
    };
  });
  return { removeMemberFromRoom, ...state };
}
