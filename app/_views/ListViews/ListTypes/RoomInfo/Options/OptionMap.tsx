import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { history } from 'app/_helpers/history';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTranslate } from 'app/_translate';
import { useRoomEditorContext, ViewTypes } from 'app/_views/RoomEditor/RoomEditorContext';
import { routes } from 'app/navigation/routes';
import { useDeleteRoom } from 'app/vantor/hooks/rooms/mutations/useDeleteRoom';
import { useJoinRoom } from 'app/vantor/hooks/rooms/mutations/useJoinRoom';
import { useLeaveRoom } from 'app/vantor/hooks/rooms/mutations/useLeaveRoom';
import { useSetHideRoomPostsFromHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetHideRoomPostsFromHomefeed';
import { useSetShowRoomPostsInHomefeed } from 'app/vantor/hooks/rooms/mutations/useSetShowRoomPostsInHomefeed';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import type { ComponentType } from 'react';
import { type RoomOption, useRoomInfoContext } from '../RoomInfoContext';
import { ConfirmedOption, OptionButton } from './OptionButton';

interface OptionProps extends RoomOption {
  roomId: string;
}

/** The options with a behaviour of their own, by id. Any other option is a `Link`. */
export const OptionMap = new Map<string, ComponentType<OptionProps>>([
  ['delete_room', DeleteRoom],
  ['leave_room', LeaveRoom],
  ['join_room', JoinRoom],
  ['hide_show_feed', HideShowFeed],
  ['room_settings', EditRoom],
  ['copy_room_settings', CopyRoomSettings],
]);

export function Link({ href, callback, ...look }: OptionProps) {
  const run = () => (href === undefined ? callback?.() : history.push(href));
  return <OptionButton {...look} onClick={run} />;
}

function DeleteRoom({ roomId, ...look }: OptionProps) {
  const { deleteRoom } = useDeleteRoom({ roomId });
  const remove = async () => {
    await deleteRoom();
    history.push(routes.home);
  };
  return <ConfirmedOption {...look} messageId="delete_room_confirmation" confirmAction={remove} />;
}

function LeaveRoom({ roomId, ...look }: OptionProps) {
  const { leaveRoom } = useLeaveRoom({ roomId });
  const leave = async () => {
    await leaveRoom();
    history.push(routes.home);
  };
  return <ConfirmedOption {...look} messageId="leave_room_confirmation" confirmAction={leave} />;
}

function JoinRoom({ roomId, ...look }: OptionProps) {
  const { joinRoom } = useJoinRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const success = useTranslate({ id: 'you_are_now_a_member_of_room' });
  const join = async () => {
    await joinRoom();
    enqueueSnackbar(success, { anchorOrigin: { vertical: 'top', horizontal: 'center' } });
  };
  return <ConfirmedOption {...look} messageId="join_room_confirmation" confirmAction={join} />;
}

function HideShowFeed({ roomId }: OptionProps) {
  const { showPostsInHomeFeed: isShown } = useRoomInfoContext();
  const { setHideRoomPostsFromHomefeed } = useSetHideRoomPostsFromHomefeed({ roomId });
  const { setShowRoomPostsInHomefeed } = useSetShowRoomPostsInHomefeed({ roomId });
  const toggle = isShown ? setHideRoomPostsFromHomefeed : setShowRoomPostsInHomefeed;
  return (
    <ConfirmedOption
      label={isShown ? 'home_feed_hide' : 'home_feed_show'}
      icon={isShown ? 'faEyeSlash' : 'faEye'}
      // The dialog closes after a failure too, which the toast about the rollback reports.
      confirmAction={() => Promise.allSettled([toggle()])}
    />
  );
}

function EditRoom(look: OptionProps) {
  const editor = useRoomEditorContext();
  return (
    <ShowHideWrapper id="edit-room-button">
      <OptionButton {...look} onClick={() => editor?.setCurrentView(ViewTypes.editSettings)} />
    </ShowHideWrapper>
  );
}

function CopyRoomSettings({ roomId, ...look }: OptionProps) {
  const { data: roomData } = useRoom({ roomId: parseId(roomId) });
  const { isMobile } = useMobileDesktopMedia();
  const { openModal, closeModal } = useModal();
  const title = useTranslate({ id: 'select_menu_category' });

  // The category is optional, so cancelling its dialog goes on to the creator too.
  const closeAction = (fromCategory?: string) => {
    closeModal();
    openModal(
      ModalType.roomCreator,
      { noPadding: true, permanent: 'form', fullScreen: isMobile },
      { fromCategory, roomData, isCopy: true, currentStep: 1 },
    );
  };
  return (
    <ShowHideWrapper id="copy-room-settings-button">
      <OptionButton
        {...look}
        onClick={() => openModal(ModalType.selectMenuCategory, { title }, { closeAction })}
      />
    </ShowHideWrapper>
  );
}
