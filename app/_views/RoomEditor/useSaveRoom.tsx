/*
 * Runs the requests that store a room's settings or its new members, one after the other. Both
 * saves go through `save`, which lets one run at a time, turns a thrown error into a toast and
 * clears the step message at the end. Settings are first merged with the server's version by
 * `startSave`, and the later steps use that merged state.
 */
import type { RoomState } from 'app/_components/Room/roomState';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { type PhraseId, Translate } from 'app/_translate';
import { useAddRoomMembers } from 'app/vantor/hooks/rooms/mutations/useAddRoomMembers';
import { useEditRoom } from 'app/vantor/hooks/rooms/mutations/useEditRoom';
import { useSetSvgRoomIcon } from 'app/vantor/hooks/rooms/mutations/useSetSvgRoomIcon';
import { useUploadRoomBannerImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomBannerImage';
import { useUploadRoomIconImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomIconImage';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useRef, useState } from 'react';
import { toEditRoomInput } from './saveInput';
import type { WorkingCopy } from './useWorkingCopy';

interface SettingsSave extends Pick<WorkingCopy, 'startSave' | 'endSave' | 'dispatch'> {
  /** What else belongs to the save, before it counts as done. */
  finish?: () => Promise<void>;
}

/** The editor's two saves. Each shows its outcome in a toast and resolves to whether it succeeded. */
export function useSaveRoom(roomId: number) {
  const { editRoom } = useEditRoom();
  const { upload: uploadBanner } = useUploadRoomBannerImage();
  const { upload: uploadIcon } = useUploadRoomIconImage();
  const { setSvgRoomIcon } = useSetSvgRoomIcon();
  const { addRoomMembers } = useAddRoomMembers({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueMessageOf } = useErrorSnackbar();
  /** The message of the running step. */
  const [stepId, setStepId] = useState<PhraseId | null>(null);
  // A ref, since it changes at once: a second click before the next render would still see the old
  // value of a state.
  const isSaving = useRef(false);

  const save = async (successId: PhraseId, steps: () => Promise<boolean>) => {
    if (isSaving.current) return false;
    isSaving.current = true;
    try {
      // Steps that resolve to false end the save without any toast from here, as when `startSave`
      // yields nothing to save.
      if (!(await steps())) return false;
      enqueueSnackbar(<Translate id={successId} />);
      return true;
    } catch (error) {
      // The error stops here and callers see false, so they needn't catch anything.
      markHandled(error);
      enqueueMessageOf(error);
      return false;
    } finally {
      isSaving.current = false;
      setStepId(null);
    }
  };

  const saveSettings = ({ startSave, endSave, dispatch, finish }: SettingsSave) =>
    save('room_updates_have_been_saved', async () => {
      setStepId('updating_room_settings');
      const started = await startSave();
      if (!started) return false;
      // `state` holds the edits on top of the stored room just fetched, which may be newer than
      // what the editor has rendered.
      const { state, stored } = started;
      const { bannerFile, iconFile, svgIcon, folders } = state;
      await editRoom(toEditRoomInput(roomId, state, stored));
      // If a later step fails, saving again must not create the new folders twice.
      dispatch({ type: 'foldersSaved', folders });
      if (bannerFile) {
        setStepId('updating_room_banner');
        // The upload resolves to a failure message instead of rejecting. Throwing it skips the
        // remaining steps and brings it to the catch in `save`.
        const failure = await uploadBanner(roomId, bannerFile);
        if (failure) throw new Error(failure);
      }
      if (iconFile) {
        setStepId('updating_room_icon');
        const failure = await uploadIcon(roomId, iconFile);
        if (failure) throw new Error(failure);
      }
      // An icon equal to the stored one is not sent again.
      if (svgIcon?.name && !isEqual(svgIcon, stored.svgIcon))
        await setSvgRoomIcon({ roomId, svgIcon: { ...svgIcon, name: svgIcon.name } });
      // Awaited before the success toast, so a failure in it makes the whole save count as failed,
      // although the requests above have gone through.
      await finish?.();
      return true;
    }).finally(endSave);

  const saveMembers = ({ owners, members }: Pick<RoomState, 'owners' | 'members'>) =>
    save('room_members_have_been_added', async () => {
      setStepId('updating_new_members');
      await addRoomMembers({ owners, members });
      return true;
    });

  return { saveSettings, saveMembers, stepId };
}
