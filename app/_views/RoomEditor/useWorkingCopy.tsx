import {
  DEFAULT_STATE,
  type FolderRow,
  isStoredFolder,
  type RoomState,
} from 'app/_components/Room/roomState';
import { translateRoomInfoForState } from 'app/_components/Room/translateRoomInfoForState';
import { withoutFiles } from 'app/_components/Room/withoutFiles';
import { useConflictNotice } from 'app/_components/ToastNotifications/useConflictNotice';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { keptNames, keptWork } from 'app/_helpers/unsavedWork/keptWork';
import { onlyChanges } from 'app/_helpers/unsavedWork/mergeEdits';
import { type PhraseId, Translate } from 'app/_translate';
import { PhraseError } from 'app/_translate/PhraseError';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { useEffect, useReducer, useState } from 'react';
import { ViewTypes } from './RoomEditorContext';
import { isContested, lostFolderOf, reducer, returnedFolderOf } from './reducer';

const baseOf = (room: Partial<Room>) => ({
  room,
  stored: room.id ? translateRoomInfoForState({ room }) : DEFAULT_STATE,
});

/** The edits that the end of a session interrupted, with the stored room that they were made on. */
const keptEdits = (name: string) => keptWork(name, { base: DEFAULT_STATE, edited: DEFAULT_STATE });

/** With the view, since settings and new members are saved apart. */
const nameOf = (roomId: number, view: ViewTypes) => `room ${roomId} ${view}`;

export const hasKeptEdits = (roomId: number, view: ViewTypes) =>
  keptNames().includes(nameOf(roomId, view));

function resumeEdits(name: string, stored: RoomState) {
  const kept = keptEdits(name).read();
  const [base, edited] = [kept?.base, kept?.edited].map((state) => ({ ...stored, ...state }));
  return kept && base && edited && reducer(edited, { type: 'rebaseState', base, stored });
}

/** A room's working copy. It follows the stored room, but keeps the edits in all views but "view". */
export function useWorkingCopy(roomId: number, currentView: ViewTypes) {
  const isEditing = currentView !== ViewTypes.view;
  const { data: room } = useRoom({ roomId });
  const [base, setBase] = useState(() => baseOf(room));
  const [state, dispatch] = useReducer(reducer, base.stored);
  // Fields flush their text as they unmount, by which time the copy may be of another room. So
  // each edit starts from the stored room; only the people picked for it carry over.
  const [keptAs, setKeptAs] = useState('');
  if (isEditing && !keptAs) {
    const name = nameOf(roomId, currentView);
    setKeptAs(name);
    const { owners, members } = state;
    const fresh = { ...base.stored, owners, members };
    dispatch({ type: 'resetState', newState: resumeEdits(name, base.stored) ?? fresh });
  }
  /** New folders that a save has sent. Without an answer, they may be stored. */
  const [sentFolders, setSentFolders] = useState<FolderRow[]>([]);
  if (!isEditing && keptAs) {
    setKeptAs('');
    setSentFolders([]);
  }
  useEffect(() => {
    if (keptAs) keptEdits(keptAs).forget();
  }, [keptAs]);
  const [folderNotice, setFolderNotice] = useState<{ id: PhraseId; folder: FolderRow }>();
  const { enqueueSnackbar } = useSnackbar();
  useEffect(() => {
    if (!folderNotice) return;
    const { id, folder } = folderNotice;
    enqueueSnackbar(<Translate id={id} extraProps={{ name: folder.name }} />);
  }, [folderNotice, enqueueSnackbar]);
  const reportConflict = useConflictNotice<Partial<Room>>();
  const [isSaving, setSaving] = useState(false);
  // The room is empty while it is fetched anew, which an edit must survive.
  if (room !== base.room && (room.id || !isEditing)) {
    const next = baseOf(room);
    setBase(next);
    if (isEditing) {
      const lost = lostFolderOf(state, base.stored, next.stored);
      if (lost) setFolderNotice({ id: 'edited_folder_deleted', folder: lost });
      const returned = returnedFolderOf(sentFolders, state, base.stored, next.stored);
      if (returned) setFolderNotice({ id: 'removed_folder_returned', folder: returned });
      // During a save, the newer version may be this one.
      if (!isSaving && isContested(state, base.stored, next.stored)) reportConflict(room);
      dispatch({ type: 'rebaseState', base: base.stored, stored: next.stored });
    } else dispatch({ type: 'resetState', newState: next.stored });
  }

  const refreshRoom = useRefreshRoom(roomId);
  /**
   * Starts a save with the edits on top of what the server has now, since it sends every field. If it
   * would replace what a colleague has just changed, or keep a folder that was removed, the member only
   * hears of it.
   */
  const startSave = async () => {
    const newest = await refreshRoom().catch((error: unknown) => {
      throw isRecordRefused(error) ? new PhraseError('edited_record_gone') : error;
    });
    const { stored } = baseOf(newest ?? base.room);
    if (isContested(state, base.stored, stored)) return;
    if (returnedFolderOf(sentFolders, state, base.stored, stored)) return;
    setSaving(true);
    const merged = reducer(state, { type: 'rebaseState', base: base.stored, stored });
    setSentFolders(merged.folders.filter((folder) => !isStoredFolder(folder)));
    return { state: merged, stored };
  };
  const endSave = () => setSaving(false);
  /** For `useUnsavedWork`. */
  const keep = {
    name: keptAs,
    read() {
      const edited = withoutFiles(state, base.stored);
      const changes = onlyChanges(base.stored, edited);
      // Together, since an image and a designed icon exclude each other.
      const iconOf = ({ icon, svgIcon }: RoomState) => ({ icon, svgIcon });
      return {
        base: { ...changes.base, ...iconOf(base.stored) },
        edited: { ...changes.edited, ...iconOf(edited) },
      };
    },
  };
  const isLoaded = room.id === roomId;
  return { state, dispatch, stored: base.stored, isLoaded, startSave, endSave, keep };
}

export type WorkingCopy = ReturnType<typeof useWorkingCopy>;
