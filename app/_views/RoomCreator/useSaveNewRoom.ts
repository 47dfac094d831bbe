import type { RoomState } from 'app/_components/Room/roomState';
import { translateRoomInfoForState } from 'app/_components/Room/translateRoomInfoForState';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSaveRoom } from 'app/_views/RoomEditor/useSaveRoom';
import { useCreateRoom } from 'app/vantor/hooks/rooms/mutations/useCreateRoom';
import { useSetSvgRoomIcon } from 'app/vantor/hooks/rooms/mutations/useSetSvgRoomIcon';
import { useUploadRoomBannerImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomBannerImage';
import { useUploadRoomIconImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomIconImage';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { isServerRejection } from 'app/vantor/hooks/shared/isServerRejection';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { editsSince, peopleSince } from './editsSince';
import type { RoomCreatorState } from './reducer';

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
  const isSaving = useRef(false);
  const unanswered = useRef<RoomState>(undefined);
  const [existingId, setExistingId] = useState(0);
  const refreshRoom = useRefreshRoom(existingId);
  const { saveSettings, saveMembers } = useSaveRoom(existingId);

  const report = (error: unknown) => {
    markHandled(error);
    enqueueMessageOf(error);
  };

  const open = (roomId: number) => {
    // First, so that the member is only asked about what else is unsaved on their screen.
    flushSync(onCreated);
    void history.push(`/rooms/${roomId}`);
  };

  const saveEdits = async (
    sent: RoomState,
    { selectedTemplate: _, ...edited }: RoomCreatorState,
  ) => {
    const startSave = async () => {
      const stored = translateRoomInfoForState({ room: (await refreshRoom()) ?? {} });
      return { state: editsSince(sent, edited, stored), stored };
    };
    const { owners, members } = peopleSince(sent, edited);
    const isSaved =
      (await saveSettings({ startSave, endSave: () => {}, dispatch: () => {} })) &&
      (!(owners.length || members.length) || (await saveMembers({ owners, members })));
    if (isSaved) open(existingId);
  };

  const create = async (state: RoomCreatorState) => {
    const { bannerFile, iconFile, svgIcon, ...input } = state;
    // Pictures that are still on the device follow as files.
    const icon = iconFile ? '' : input.icon;
    const banner = bannerFile ? '' : input.banner;
    const category = { createdFromCategory: fromCategory };
    const room = await createRoom({ ...input, icon, banner, ...category }).catch(
      (error: unknown) => {
        unanswered.current = isServerRejection(error) ? undefined : (unanswered.current ?? state);
        if (!(error instanceof FirstVersionSaved)) return report(error);
        markHandled(error);
        setExistingId(error.recordId);
        enqueueSnackbar(translate('first_version_saved_go_on'));
      },
    );
    if (!room) return;

    // The room exists now. It opens even if a picture fails, since a retry would create it twice.
    const roomId = room.id;
    if (bannerFile && !(await uploadBanner(roomId, bannerFile)))
      enqueueError(translate('banner_image_upload_failed'));
    if (iconFile && !(await uploadIcon(roomId, iconFile)))
      enqueueError(translate('room_icon_upload_failed'));
    if (svgIcon?.name)
      await setSvgRoomIcon({ roomId, svgIcon: { ...svgIcon, name: svgIcon.name } }).catch(report);
    open(roomId);
  };

  const save = async (state: RoomCreatorState) => {
    if (isSaving.current) return;
    isSaving.current = true;
    setSaveLoading(true);
    const sent = existingId ? unanswered.current : undefined;
    await (sent ? saveEdits(sent, state) : create(state));
    isSaving.current = false;
    setSaveLoading(false);
  };
  return { save, saveLoading };
}
