import type { FolderRow, RoomSectionContext } from '../roomState';

export interface FolderProps {
  folder: FolderRow;
  context: RoomSectionContext;
}

/** Changes one folder of the working copy. */
export function changeFolder({ folder, context }: FolderProps, change: Partial<FolderRow>) {
  const folders = context.state.folders.map((row) =>
    row.id === folder.id ? { ...row, ...change } : row,
  );
  context.dispatch({ type: 'updateFolders', folders });
}
