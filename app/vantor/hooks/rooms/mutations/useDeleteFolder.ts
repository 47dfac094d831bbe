import { useApolloClient } from '@apollo/client/react';
import { deletion } from 'app/vantor/client/deletionLink';
import type { DeleteFolderInput } from 'app/vantor/gql/generated/operations';
import { DELETE_FOLDER } from 'app/vantor/gql/src/rooms/mutation/deleteFolder';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { forgetPostLists } from '../cacheUpdates/forgetPostLists';
import { readRoom } from './cachedRoom';

/** Deletes a folder with its posts. */
export function useDeleteFolder() {
  const { cache } = useApolloClient();
  const [deleteFolder, state] = useAction(DELETE_FOLDER, (input: DeleteFolderInput) => {
    const room = readRoom(cache, input.roomId);
    const folders = room?.folders.filter(({ id }) => id !== input.folderId);
    return {
      variables: { input },
      context: deletion(room && { ...room, folders }, { mayBeHidden: true }),
      update: (layer) => forgetPostLists(layer),
    };
  });
  return { deleteFolder, ...state };
}
