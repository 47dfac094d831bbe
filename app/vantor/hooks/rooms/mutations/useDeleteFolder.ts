import type { DeleteFolderInput } from 'app/vantor/gql/generated/operations';
import { DELETE_FOLDER } from 'app/vantor/gql/src/rooms/mutation/deleteFolder';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { forgetPostLists } from '../cacheUpdates/forgetPostLists';

/** Deletes a folder with its posts. */
export function useDeleteFolder() {
  const [deleteFolder, state] = useAction(DELETE_FOLDER, (input: DeleteFolderInput) => ({
    variables: { input },
    update: (cache) => forgetPostLists(cache),
  }));
  return { deleteFolder, ...state };
}
