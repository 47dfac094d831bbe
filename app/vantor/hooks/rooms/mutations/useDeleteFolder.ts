import type { DeleteFolderInput } from 'app/vantor/gql/generated/operations';
import { DELETE_FOLDER } from 'app/vantor/gql/src/rooms/mutation/deleteFolder';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a folder with its posts. */
export function useDeleteFolder() {
  const [deleteFolder, state] = useAction(DELETE_FOLDER, (input: DeleteFolderInput) => ({
    variables: { input },
  }));
  return { deleteFolder, ...state };
}
