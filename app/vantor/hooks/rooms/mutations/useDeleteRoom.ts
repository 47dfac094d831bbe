import { deletion } from 'app/vantor/client/deletionLink';
import { DELETE_ROOM } from 'app/vantor/gql/src/rooms/mutation/deleteRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { forgetPostLists } from '../cacheUpdates/forgetPostLists';
import { removeRoom } from '../cacheUpdates/removeRoom';

/** Deletes a room or chat. The outcome is `data.deleteRoom.deleted`. */
export function useDeleteRoom({ roomId }: { roomId: string | number }) {
  const [deleteRoom, state] = useAction(DELETE_ROOM, () => ({
    variables: { roomId: parseId(roomId) },
    context: deletion(
      { __typename: 'Room', id: parseId(roomId), deleted: true },
      { mayBeHidden: true },
    ),
    update: (cache, { data }) => {
      if (!data?.deleteRoom.deleted) return;
      removeRoom({ cache, roomId });
      forgetPostLists(cache, { keepRoomId: data.deleteRoom.id });
    },
  }));
  return { deleteRoom, ...state };
}
