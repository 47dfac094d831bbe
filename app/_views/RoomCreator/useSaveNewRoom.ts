import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useCreateRoom } from 'app/vantor/hooks/rooms/mutations/useCreateRoom';
import { useSetSvgRoomIcon } from 'app/vantor/hooks/rooms/mutations/useSetSvgRoomIcon';
import { useUploadRoomBannerImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomBannerImage';
import { useUploadRoomIconImage } from 'app/vantor/hooks/rooms/mutations/useUploadRoomIconImage';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import type { RoomCreatorState } from './reducer';

interface Options {
  fromCategory: string;
  onCreated: () => void;
}

/** Creates the room, adds its pictures and opens it. Every failure is shown in a toast. */
export function useSaveNewRoom({ fromCategory, onCreated }: Options) {
  const { createRoom } = useCreateRoom();
  const { upload: uploadBanner } = useUploadRoomBannerImage();
  const { upload: uploadIcon } = useUploadRoomIconImage();
  const { setSvgRoomIcon } = useSetSvgRoomIcon();
  const { enqueueError, enqueueMessageOf } = useErrorSnackbar();
  const { translate } = useTranslation();
  const [saveLoading, setSaveLoading] = useState(false);
  const isSaving = useRef(false);

  const report = (error: unknown) => {
    markHandled(error);
    enqueueMessageOf(error);
  };

  const save = async ({ bannerFile, iconFile, svgIcon, ...input }: RoomCreatorState) => {
    if (isSaving.current) return;
    isSaving.current = true;
    setSaveLoading(true);
    const room = await createRoom({ ...input, createdFromCategory: fromCategory }).catch(report);
    if (!room) {
      isSaving.current = false;
      setSaveLoading(false);
      return;
    }

    // The room exists now. It opens even if a picture fails, since a retry would create it twice.
    const roomId = room.id;
    if (bannerFile && !(await uploadBanner(roomId, bannerFile)))
      enqueueError(translate('banner_image_upload_failed'));
    if (iconFile && !(await uploadIcon(roomId, iconFile)))
      enqueueError(translate('room_icon_upload_failed'));
    if (svgIcon?.name)
      await setSvgRoomIcon({ roomId, svgIcon: { ...svgIcon, name: svgIcon.name } }).catch(report);
    // First, so that the member is only asked about what else is unsaved on their screen.
    flushSync(onCreated);
    void history.push(`/rooms/${roomId}`);
  };
  return { save, saveLoading };
}
