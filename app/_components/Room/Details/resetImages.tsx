import { faUserCircle } from '@fortawesome/free-solid-svg-icons';
import { ModalType, useModal } from 'app/_components/Modals';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import { useResetRoomBanner } from 'app/vantor/hooks/rooms/mutations/useResetRoomBanner';
import { useResetRoomIcon } from 'app/vantor/hooks/rooms/mutations/useResetRoomIcon';
import { Button, useAppSettings } from 'lib/ui';
import type { RoomSectionContext } from '../roomState';

interface Props {
  context: RoomSectionContext;
}

export function ResetRoomIcon({ context: { state, dispatch, roomId = 0 } }: Props) {
  const { app_icon_url: appIcon = '' } = useAppSettings();
  const { resetRoomIcon, loading } = useResetRoomIcon({ roomId });
  return (
    <ResetButton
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
    <ResetButton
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

interface ResetButtonProps {
  labelId: PhraseId;
  titleId: PhraseId;
  progressId: PhraseId;
  disabled: boolean;
  loading: boolean;
  /** Saving never removes a picture, so the working copy must change only after the server has. */
  onConfirm: () => Promise<void>;
}

function ResetButton(props: ResetButtonProps) {
  const { labelId, titleId, progressId, disabled, loading, onConfirm } = props;
  const { openModal } = useModal();
  const progress = useTranslate({ id: progressId });
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id={titleId} /> },
      { confirmAction: onConfirm, hideLoading: true },
    );
  return (
    <>
      {loading && <SavingToast message={`${progress}...`} />}
      <Button
        tertiary
        withBorder
        rightIcon={faUserCircle}
        text={<Translate id={labelId} />}
        disabled={disabled}
        onClick={confirm}
      />
    </>
  );
}
