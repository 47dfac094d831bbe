import { DEFAULT_STATE, type RoomState } from 'app/_components/Room/roomState';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreateRoom } from 'app/vantor/hooks/rooms/mutations/useCreateRoom';
import { useSetSvgRoomIcon } from 'app/vantor/hooks/rooms/mutations/useSetSvgRoomIcon';
import { useUploadRoomBannerImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomBannerImage';
import { useUploadRoomIconImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomIconImage';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { RoomCreatorState } from './reducer';
import { useUpdateNewRoom } from './useUpdateNewRoom';

interface Options {
  fromCategory: string;
  onCreated: () => void;
}

/**
 * Creates the room, adds its pictures and opens it. Every failure is shown in a toast. If an earlier
 * press has created the room without getting an answer, the next one saves what was changed since.
 */
export function useSaveNewRoom({ fromCategory, onCreated }: Options) {
  const { createRoom } = useCreateRoom();
  const { upload: uploadBanner } = useUploadRoomBannerImage();
  const { upload: uploadIcon } = useUploadRoomIconImage();
  const { setSvgRoomIcon } = useSetSvgRoomIcon();
  const { enqueueError, enqueueMessageOf } = useErrorSnackbar();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();
  const [saveLoading, setSaveLoading] = useState(false);
  const isMounted = useIsMounted();
  const isSaving = useRef(false);
  /** What each failed press would have created. */
  const failed = useRef(new Map<unknown, RoomState>());
  /** What the room was created with, if its id had yet to be found out. */
  const sent = useRef<RoomState>(DEFAULT_STATE);
  const [existingId, setExistingId] = useState(0);
  const updateRoom = useUpdateNewRoom(existingId, sent);

  const report = (error: unknown) => {
    markHandled(error);
    enqueueMessageOf(error);
  };

  const open = (roomId: number, name: string) => {
    // Whoever has closed the wizard meanwhile is busy with something else.
    if (!isMounted()) return enqueueSnackbar(translate('chat_created', { name }));
    // First, so that the member is only asked about what else is unsaved on their screen.
    flushSync(onCreated);
    void history.push(`/rooms/${roomId}`);
  };

  const create = async (state: RoomCreatorState) => {
    const { bannerFile, iconFile, svgIcon, ...input } = state;
    // Pictures that are still on the device follow as files.
    const icon = iconFile ? '' : input.icon;
    const banner = bannerFile ? '' : input.banner;
    const category = { createdFromCategory: fromCategory };
    const room = await createRoom({ ...input, icon, banner, ...category }).catch(
      (error: unknown) => {
        failed.current.set(error, state);
        if (!(error instanceof FirstVersionSaved)) return report(error);
        markHandled(error);
        sent.current = failed.current.get(error.failure) ?? state;
        setExistingId(error.recordId);
        enqueueSnackbar(translate('first_version_saved_go_on'));
      },
    );
    if (!room) return;

    // The room exists now. It opens even if a picture fails, since a retry would create it twice.
    const roomId = room.id;
    const failures = [
      bannerFile && (await uploadBanner(roomId, bannerFile)),
      iconFile && (await uploadIcon(roomId, iconFile)),
    ];
    for (const failure of failures) if (failure) enqueueError(failure);
    if (svgIcon?.name)
      await setSvgRoomIcon({ roomId, svgIcon: { ...svgIcon, name: svgIcon.name } }).catch(report);
    open(roomId, room.name ?? state.name);
  };

  const save = async (state: RoomCreatorState) => {
    if (isSaving.current) return;
    isSaving.current = true;
    setSaveLoading(true);
    if (!existingId) await create(state);
    else if (await updateRoom(state)) open(existingId, state.name);
    isSaving.current = false;
    setSaveLoading(false);
  };
  return { save, saveLoading };
}
