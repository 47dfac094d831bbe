import { faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { ResetImageButton } from 'app/_components/IconCover/ResetImageButton';
import { useResetRoomBanner } from 'app/vantor/hooks/rooms/mutations/useResetRoomBanner';
import { useResetRoomIcon } from 'app/vantor/hooks/rooms/mutations/useResetRoomIcon';
import { useAppSettings } from 'lib/ui';
import type { RoomSectionContext } from '../roomState';

interface Props {
  context: RoomSectionContext;
}

// Saving never removes a picture, so the working copy must change only after the server has.

export function ResetRoomIcon({ context: { state, dispatch, roomId = 0 } }: Props) {
  const { app_icon_url: appIcon = '' } = useAppSettings();
  const { resetRoomIcon, loading } = useResetRoomIcon({ roomId });
  return (
    <ResetImageButton
      icon={faUserCircle}
      labelId="reset_room_icon"
      titleId="confirm_room_icon_reset"
      progressId="resetting_room_icon"
      disabled={(state.icon ?? '') === appIcon && !state.svgIcon}
      loading={loading}
      onConfirm={async () => {
        if (roomId) await resetRoomIcon();
        dispatch({ type: 'setIcon', icon: appIcon, iconFile: null, svgIcon: null });
      }}
    />
  );
}

export function ResetRoomBanner({ context: { state, dispatch, roomId = 0 } }: Props) {
  const { resetRoomBanner, loading } = useResetRoomBanner({ roomId });
  return (
    <ResetImageButton
      icon={faUserCircle}
      labelId="reset_room_banner"
      titleId="confirm_room_banner_reset"
      progressId="resetting_room_banner"
      disabled={!state.banner}
      loading={loading}
      onConfirm={async () => {
        if (roomId) await resetRoomBanner();
        dispatch({ type: 'setBanner', banner: '', bannerFile: null });
      }}
    />
  );
}
