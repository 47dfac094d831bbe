/*
 * Brings a room that already exists up to what the wizard now holds, in a fixed order: people are
 * withdrawn, then settings and folders are saved, then new people are added. `sent` is the
 * baseline for each comparison. Every withdrawal or folder removal that has been dealt with is
 * also taken out of it, so a press after a failure doesn't repeat those steps.
 */
import { cleanSearchEntities } from 'app/_components/Room/cleanSearchEntities';
import { useAskToDeleteFolder } from 'app/_components/Room/Folder/useAskToDeleteFolder';
import type { RoomState } from 'app/_components/Room/roomState';
import { translateRoomInfoForState } from 'app/_components/Room/translateRoomInfoForState';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSaveRoom } from 'app/_views/RoomEditor/useSaveRoom';
import { useDeleteFolder } from 'app/vantor/hooks/rooms/mutations/useDeleteFolder';
import { useTakeOutOfRoom } from 'app/vantor/hooks/rooms/mutations/useTakeOutOfRoom';
import { useHasPosts } from 'app/vantor/hooks/rooms/query/useHasPosts';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { type RefObject, useRef } from 'react';
import { editsSince, peopleSince, type RemovedFolder } from './editsSince';
import type { RoomCreatorState } from './reducer';

/**
 * Saves what was changed in the creator since it sent the room, which exists by now. Resolves to whether
 * all of it is saved; if not, a toast says why, and the next press goes on from there.
 */
export function useUpdateNewRoom(roomId: number, sent: RefObject<RoomState>) {
  const refreshRoom = useRefreshRoom(roomId);
  const { saveSettings, saveMembers } = useSaveRoom(roomId);
  const takeOut = useTakeOutOfRoom({ roomId });
  const hasPosts = useHasPosts();
  const { deleteFolder } = useDeleteFolder();
  const askToDelete = useAskToDeleteFolder();
  const { enqueueError, enqueueMessageOf } = useErrorSnackbar();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  /** The stored room that the member knows to be another than the one that was sent. */
  const seen = useRef<RoomState>(undefined);

  // A refusal by the server is reported and swallowed, so the loop goes on with the next person.
  // Other errors are rethrown and end the save before the settings are touched.
  const withdraw = async (entry: SearchEntity, staysMember: boolean) => {
    const isDone = await takeOut(entry, { staysMember }).catch((error: unknown) => {
      markHandled(error);
      if (!isServerRejection(error)) throw error;
      enqueueMessageOf(error);
      return false;
    });
    if (!isDone) enqueueError(translate('invitee_not_changed', { name: entry.label }));
  };

  // The answer to the question isn't read, so once it is settled the folder counts as dealt with,
  // and the next press doesn't ask again.
  const removeFolder = async ({ storedId: folderId, name }: RemovedFolder) => {
    const folder = { roomId, folderId };
    if (!(await hasPosts(folder))) return void (await deleteFolder(folder));
    const title = (
      <>
        <Translate id="warning" />: {name}
      </>
    );
    await askToDelete(folder, { title, permanent: true });
  };

  return async ({ selectedTemplate: _, ...edited }: RoomCreatorState): Promise<boolean> => {
    const { withdrawn, picked } = peopleSince(sent.current, edited);
    try {
      // First of all, since they can read everything until then.
      for (const { entry, staysMember } of withdrawn) {
        await withdraw(entry, staysMember);
        // From now on, only a colleague can have let them in.
        const { owners, members } = sent.current;
        // Done per person, not after the loop: if the third of four withdrawals throws, the first
        // two are off the baseline and the next press starts with the third.
        sent.current = {
          ...sent.current,
          owners: cleanSearchEntities(owners, [entry.id]),
          members: cleanSearchEntities(members, [entry.id]),
        };
      }
    } catch (error) {
      enqueueMessageOf(error);
      return false;
    }

    // Filled by startSave and read by finish, so both work from the same comparison. It stays
    // empty if startSave stops early.
    let removedFolders: RemovedFolder[] = [];
    const startSave = async () => {
      const stored = translateRoomInfoForState({ room: (await refreshRoom()) ?? {} });
      const { isContested, ...edits } = editsSince(sent.current, edited, stored);
      // A conflict stops the first press that meets it. If the next press finds the same stored
      // room, the member's edits go through; if a colleague has changed it again, a remaining
      // conflict stops that press too.
      if (isContested && !isEqual(stored, seen.current)) {
        seen.current = stored;
        enqueueSnackbar(<Translate id="edited_by_colleague" />);
        return;
      }
      removedFolders = edits.removedFolders;
      return { state: edits.state, stored };
    };
    const finish = async () => {
      for (const folder of removedFolders) {
        await removeFolder(folder);
        // `id` is still the creator's own here. A folder with id 3 and storedId 57 is deleted as
        // 57 but leaves the baseline as 3.
        const folders = sent.current.folders.filter(({ id }) => id !== folder.id);
        sent.current = { ...sent.current, folders };
      }
    };
    // People are added only once the settings are saved, and having picked nobody counts as
    // success. With the empty dispatch, the save can't alter the creator's state.
    return (
      (await saveSettings({ startSave, finish, endSave: () => {}, dispatch: () => {} })) &&
      (!(picked.owners.length || picked.members.length) || (await saveMembers(picked)))
    );
  };
}
