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
    // As it is shown, so that the members who are being removed already don't count.
    const total = readRoom(client.cache, id, { optimistic: true })?.totalMembers;
    return {
      variables: { input: { roomId: id, userId } },
      context: roomQueue(id),
      optimisticResponse:
        total === undefined
          ? undefined
          : {
              removeMemberFromRoom: { __typename: 'Room' as const, id, totalMembers: total - 1 },
            },
      update: (cache, { data }) => {
        if (data) dropMember(cache, id, userId);
      },
    };
  });
  return { removeMemberFromRoom, ...state };
}
