import { SUBSCRIBE_TO_FOLDER } from 'app/vantor/gql/src/rooms/mutation/subscribeToFolder';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { type FolderOfRoom, readRoom, setSubscribed } from './cachedRoom';
import { roomQueue } from './roomQueue';

/** Subscribes to new posts in a folder. Once all its folders are subscribed, so is the room. */
export function useSubscribeToFolder({ folderId, roomId }: FolderOfRoom) {
  const id = parseId(folderId);
  const [subscribeToFolder, state] = useAction(SUBSCRIBE_TO_FOLDER, () => ({
    variables: { folderId: id },
    context: roomQueue(parseId(roomId)),
    optimisticResponse: { subscribeToFolder: { __typename: 'Folder', id, subscribed: true } },
    update: (cache) => {
      const isLast = readRoom(cache, roomId)?.folders.every(({ subscribed }) => subscribed);
      if (isLast) setSubscribed(cache, roomId, true);
    },
  }));
  return { subscribeToFolder, ...state };
}
