import { UNSUBSCRIBE_FROM_FOLDER } from 'app/vantor/gql/src/rooms/mutation/unsubscribeFromFolder';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';
import { setSubscribed } from './cachedRoom';

interface FolderOfRoom {
  folderId: string | number;
  roomId: string | number;
}

/** Unsubscribes from a folder, which also clears the room's `isSubscribed`. */
export function useUnsubscribeFromFolder({ folderId, roomId }: FolderOfRoom) {
  const id = parseId(folderId);
  const [send, state] = useAction(UNSUBSCRIBE_FROM_FOLDER, () => ({
    variables: { folderId: id },
    optimisticResponse: { unsubscribeFromFolder: { __typename: 'Folder', id, subscribed: false } },
    update: (cache) => setSubscribed(cache, roomId, false),
  }));
  const unsubscribeFromFolder = useCallback(() => void send().catch(() => {}), [send]);
  return { unsubscribeFromFolder, ...state };
}
