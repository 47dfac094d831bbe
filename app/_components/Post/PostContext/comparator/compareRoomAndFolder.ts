import type { Compared } from './Compared';

export function hasRoomOrFolderChanged({ state, saved }: Compared): boolean {
  // The working copy may still hold a room from before the post became private.
  if (saved.isPrivate) return false;
  const isElsewhere = (id?: number | null, place?: { id: number } | null) =>
    Boolean(id) && id !== place?.id;
  return isElsewhere(state.roomId, saved.room) || isElsewhere(state.folderId, saved.folder);
}
