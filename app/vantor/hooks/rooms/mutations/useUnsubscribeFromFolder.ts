import { UNSUBSCRIBE_FROM_FOLDER } from 'app/vantor/gql/src/rooms/mutation/unsubscribeFromFolder';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { type FolderOfRoom, setSubscribed } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Unsubscribes from a folder, which also clears the room's `isSubscribed`. */
export function useUnsubscribeFromFolder({ folderId, roomId }: FolderOfRoom) {
  const id = parseId(folderId);
  const [unsubscribeFromFolder, state] = useAction(UNSUBSCRIBE_FROM_FOLDER, () => ({
    variables: { folderId: id },
    context: roomQueue(parseId(roomId)),
    optimisticResponse: { unsubscribeFromFolder: { __typename: 'Folder', id, subscribed: false } },
    update: (cache) => setSubscribed(cache, roomId, false),
  }));
  return { unsubscribeFromFolder, ...state };
}
