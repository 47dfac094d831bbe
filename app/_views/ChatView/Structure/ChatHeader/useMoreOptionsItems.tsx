/*
 * Builds the entries of a chat's options menu and the actions behind them. Leaving and deleting
 * share one path: a confirm dialog runs the mutation, a failure is rethrown with a translated
 * message, and a confirmed success rescues the unsent text and goes home. Renaming only opens its
 * own modal.
 */
import { faPencil, faRightFromBracket, faXmark } from '@fortawesome/free-solid-svg-icons';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { useDeleteRoom } from 'app/vantor/hooks/rooms/mutations/useDeleteRoom';
import { useLeaveRoom } from 'app/vantor/hooks/rooms/mutations/useLeaveRoom';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import type { ReactNode } from 'react';
import { useRescueText } from './useRescueText';

/** Replaces a mutation's error toast with a message that the confirm dialog shows. */
const failWith = (message: string) => (cause: unknown) => {
  markHandled(cause);
  // Throwing again keeps the promise rejected, so the caller never gets as far as going home.
  throw new Error(message, { cause });
};

/** The chat's options that the member may use. */
export function useMoreOptionsItems({ roomId }: { roomId: number }): ActionMenuItem[] {
  const { name, isMember } = useRoom({ roomId }).data;
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const { deleteRoom } = useDeleteRoom({ roomId });
  const { leaveRoom } = useLeaveRoom({ roomId });
  const { openModal } = useModal();
  const { translate } = useTranslation();

  const rescueText = useRescueText();
  const goHome = () => {
    rescueText(roomId);
    void history.push(routes.home);
  };

  // Returns a click handler, so the dialog opens on the click and not while the items are built.
  const confirm = (message: ReactNode, confirmAction: () => Promise<void>) => () =>
    openModal(ModalType.confirmAction, {}, { message, confirmAction });

  const renameTitle = <Translate id="edit_chat_name" />;
  const editName = {
    id: 'editName',
    label: renameTitle,
    icon: faPencil,
    onClick: () => openModal(ModalType.editRoomName, { title: renameTitle }, { roomId }),
  };
  const leaveChat = {
    id: 'leaveChat',
    label: <Translate id="leave_chat" />,
    icon: faRightFromBracket,
    onClick: confirm(<Translate id="loop_leave_details" extraProps={{ name }} />, async () => {
      const { data } = await leaveRoom().catch(failWith(translate('chat_leave_failed', { name })));
      // A response without a true result leaves the member in the chat, with their text untouched.
      if (data?.leaveRoom) goHome();
    }),
  };
  const deleteChat = {
    id: 'deleteChat',
    label: <Translate id="delete_chat" />,
    icon: faXmark,
    onClick: confirm(<Translate id="confirm_chat_room_delete" />, async () => {
      const { data } = await deleteRoom().catch(
        failWith(translate('chat_delete_failed', { name })),
      );
      if (data?.deleteRoom.deleted) goHome();
    }),
  };

  // Only an explicit false hides leaving; an undefined membership still offers it.
  const forMembers = isMember === false ? [] : [leaveChat];
  // An admin who is not a member gets rename and delete; a member who is not an admin gets only
  // leave.
  return isRoomAdmin ? [editName, ...forMembers, deleteChat] : forMembers;
}
