import {
  type FolderRow,
  isStoredFolder,
  type RoomAction,
  type RoomState,
  roomReducer,
} from 'app/_components/Room/roomState';
import { isEqual } from 'app/_helpers/isEqual';
import { hasConflict, mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';

export type RoomEditorActionType =
  | RoomAction
  | { type: 'resetState'; newState: RoomState }
  /** The stored room has changed from `base` to `stored` during an edit. */
  | { type: 'rebaseState'; base: RoomState; stored: RoomState }
  /** These new folders are now stored, and arrive under their own ids with the room. */
  | { type: 'foldersSaved'; folders: FolderRow[] };

export function reducer(state: RoomState, action: RoomEditorActionType): RoomState {
  switch (action.type) {
    case 'resetState':
      return action.newState;
    case 'rebaseState':
      return rebase(state, action.base, action.stored);
    case 'foldersSaved': {
      const isPending = (row: FolderRow) => !action.folders.some(({ id }) => id === row.id);
      const folders = state.folders.filter((row) => isStoredFolder(row) || isPending(row));
      return { ...state, folders };
    }
    default:
      return roomReducer(state, action);
  }
}

function rebaseFolders(edited: FolderRow[], base: FolderRow[], stored: FolderRow[]) {
  const rebased = stored.map((folder) => {
    const isSame = ({ id }: FolderRow) => id === folder.id;
    const [own, before] = [edited.find(isSame), base.find(isSame)];
    return own && before ? mergeEdits(before, own, folder) : folder;
  });
  const arrived = stored.filter(({ id }) => !base.some((folder) => folder.id === id));
  // A save whose answer was lost has created the new folders.
  const isCreated = ({ name, form }: FolderRow) =>
    arrived.some((folder) => folder.name === name.trim() && folder.form.id === form.id);
  const pending = edited.filter((folder) => !isStoredFolder(folder) && !isCreated(folder));
  return [...pending, ...rebased];
}

/** A folder that was edited here, but has been deleted from the stored room. */
export const lostFolderOf = (edited: RoomState, base: RoomState, stored: RoomState) =>
  edited.folders.find((folder) => {
    const isSame = ({ id }: FolderRow) => id === folder.id;
    const before = base.folders.find(isSame);
    return before && !isEqual(folder, before) && !stored.folders.some(isSame);
  });

/** A new folder that was removed again, though a save without an answer had created it. */
export const returnedFolderOf = (
  sent: FolderRow[],
  edited: RoomState,
  base: RoomState,
  stored: RoomState,
) =>
  sent.find((row) => {
    const isSame = ({ id }: FolderRow) => id === row.id;
    const isRow = ({ id, name, form }: FolderRow) =>
      name === row.name.trim() &&
      form.id === row.form.id &&
      !base.folders.some((folder) => folder.id === id);
    return !edited.folders.some(isSame) && stored.folders.some(isRow);
  });

/** Whether a colleague has changed what is being edited. A folder that they deleted can't be saved. */
export function isContested(edited: RoomState, base: RoomState, stored: RoomState) {
  const has = ({ folders }: RoomState, { id }: FolderRow) => folders.some((one) => one.id === id);
  const folders = edited.folders.filter((folder) => has(stored, folder) || !has(base, folder));
  return hasConflict(base, { ...edited, folders }, stored);
}

/** Takes over what has changed on the server, except in fields that the member has edited. */
function rebase(edited: RoomState, base: RoomState, stored: RoomState): RoomState {
  // An image and a designed icon exclude each other, so they come from the same side.
  const hasOwnIcon = edited.icon !== base.icon || !isEqual(edited.svgIcon, base.svgIcon);
  const { icon, iconFile, svgIcon } = hasOwnIcon ? edited : stored;
  return {
    ...mergeEdits(base, edited, stored),
    icon,
    iconFile,
    svgIcon,
    options: mergeEdits(base.options ?? {}, edited.options ?? {}, stored.options ?? {}),
    folders: rebaseFolders(edited.folders, base.folders, stored.folders),
  };
}
