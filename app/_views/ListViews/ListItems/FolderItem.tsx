/*
 * Renders a folder's row and the two actions on it. The e-mail button appears only if the folder
 * has an address, and opens a dialog that receives the address, the known inbound address, a way
 * to fetch the newest one and the mutation that saves it. The subscribe button calls one of two
 * mutations, depending on the folder's current state, and then confirms it in a snackbar. Both
 * buttons take the room from the route, since the folder object is used only for its own id.
 */
import { faFolder } from '@fortawesome/free-regular-svg-icons';
import { faEnvelope, faRss } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { useTranslate } from 'app/_translate';
import { useSetInboundHelpDeskEmail } from 'app/vantor/hooks/rooms/mutations/useSetInboundHelpDeskEmail';
import { useSubscribeToFolder } from 'app/vantor/hooks/rooms/mutations/useSubscribeToFolder';
import { useUnsubscribeFromFolder } from 'app/vantor/hooks/rooms/mutations/useUnsubscribeFromFolder';
import type { RoomFolder } from 'app/vantor/hooks/rooms/query/Room';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useId } from 'react';
import { useRoomIdFromParams } from '../RoomPostListContext/useRoomIdFromParams';

/** A folder of the room on screen, with buttons for its e-mail address and its subscription. */
export function FolderItem(folder: RoomFolder) {
  // Links the group to the visible name, so that assistive technology announces which folder the
  // buttons belong to.
  const nameId = useId();
  const email = folder.typeSpecificProps?.email;
  return (
    <Row role="group" aria-labelledby={nameId}>
      <Icon icon={faFolder} />
      <Name id={nameId}>{folder.name}</Name>
      {email && <EmailButton folder={folder} email={email} />}
      <SubscribeButton {...folder} />
    </Row>
  );
}

function EmailButton({ folder, email }: { folder: RoomFolder; email: string }) {
  const roomId = useRoomIdFromParams();
  const { setInboundEmail } = useSetInboundHelpDeskEmail({ roomId, folderId: folder.id });
  const refreshRoom = useRefreshRoom(parseId(roomId));
  const { openModal } = useModal();
  const type = folder.form?.type;
  const title = useTranslate({
    id: type === 'help_desk' ? 'help_desk_email_forwarding' : 'your_email_for_this_folder',
  });
  // Refetches the room, because the folder given as a prop may be out of date by the time the
  // dialog asks. The result has two empty forms: undefined means that the room or the folder
  // wasn't found, while an empty string means that the folder exists without an inbound address.
  const getLatest = async () => {
    const latest = (await refreshRoom())?.folders.find(({ id }) => id === folder.id);
    return latest && (latest.typeSpecificProps?.inboundEmail ?? '');
  };
  const open = () =>
    openModal(
      ModalType.folderEmail,
      { title, width: '25rem' },
      {
        type,
        email,
        defaultInboundEmail: folder.typeSpecificProps?.inboundEmail ?? '',
        getLatest,
        confirmAction: setInboundEmail,
      },
    );
  return <IconButton tertiary width="2.5rem" rightIcon={faEnvelope} title={title} onClick={open} />;
}

function SubscribeButton({ id: folderId, name, subscribed }: RoomFolder) {
  const roomId = useRoomIdFromParams();
  const subscribing = useSubscribeToFolder({ folderId, roomId });
  const unsubscribing = useUnsubscribeFromFolder({ folderId, roomId });
  const { enqueueSnackbar } = useSnackbar();
  const title = useTranslate({
    id: subscribed ? 'unsubscribe_from_folder' : 'subscribe_to_folder',
  });
  // Like the title, this describes what a click will do, so it is chosen from the state before the
  // change: a subscribed folder gets the unsubscribe message.
  const message = useTranslate({
    id: subscribed ? 'unsubscribe_success_name_message' : 'subscribe_success_name_message',
    extraProps: { name },
  });
  // Ignores clicks while either request runs, as well as a second click, which would otherwise
  // undo the first. The message comes from the render in which the click happened, so it still
  // names the right action if the folder's state changes during the wait. A rejected request never
  // reaches the snackbar.
  const toggle = async () => {
    if (subscribing.loading || unsubscribing.loading || isSecondClick()) return;
    await (subscribed ? unsubscribing.unsubscribeFromFolder() : subscribing.subscribeToFolder());
    enqueueSnackbar(message, { anchorOrigin: { vertical: 'top', horizontal: 'center' } });
  };
  return (
    <IconButton
      tertiary={!subscribed}
      width="2.5rem"
      rightIcon={faRss}
      title={title}
      onClick={toggle}
    />
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  padding: 0.125rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Name = styled(T6)`
  flex: 1;
  min-width: 0;
  color: inherit;
  overflow-wrap: anywhere;
`;

const IconButton = styled(Button)`
  flex: none;
`;
