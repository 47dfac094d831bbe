import type { Compared } from './Compared';

export function hasRoomOrFolderChanged({ state, saved }: Compared): boolean {
  const isElsewhere = (id?: number | null, place?: { id: number } | null) =>
    Boolean(id) && id !== place?.id;
  return isElsewhere(state.roomId, saved.room) || isElsewhere(state.folderId, saved.folder);
}
