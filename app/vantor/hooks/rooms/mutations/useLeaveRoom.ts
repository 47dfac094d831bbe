import { deletion } from 'app/vantor/client/deletionLink';
import { LEAVE_ROOM } from 'app/vantor/gql/src/rooms/mutation/leaveRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { cachedMe, dropMember } from './cachedMembership';
import { roomQueue } from './roomQueue';

/** Leaves a room. The cache changes only after the server has confirmed it. */
export function useLeaveRoom({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const [leaveRoom, state] = useAction(LEAVE_ROOM, () => ({
    variables: { roomId: id },
    context: {
      // A private one is then hidden.
      ...deletion({ __typename: 'Room', id }, { mayBeHidden: true }),
      ...roomQueue(id),
    },
    update: (cache) => {
      const me = cachedMe(cache);
      if (me) dropMember(cache, id, me.id);
    },
  }));
  return { leaveRoom, ...state };
}
