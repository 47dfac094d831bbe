/*
 * Offers a message's edit and delete actions in two layouts: icon buttons beside the text, and a
 * menu opened by a long press or a hidden keyboard button. Both take their handlers from one hook.
 * Editing flips the shared edit mode, so the hook needs the message's context provider above it.
 * Deleting asks for confirmation first, then moves the focus if it was lost with the message.
 */
import { faEllipsisVertical, faPencil, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { ActionMenu, type ActionMenuProps } from 'app/_components/MenuDropdowns/ActionMenu';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate, useTranslate } from 'app/_translate';
import { useDeleteChatMessage } from 'app/vantor/hooks/chat/mutations/useDeleteChatMessage';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { focusMessage, messageBeside } from '../ChatBody/useMessageFocus';
import { useChatMessageContext } from './ChatMessageContext';

interface MenuProps {
  chatMessageId: number;
}

function useMessageMenuActions({ chatMessageId }: MenuProps) {
  const { setEditMode } = useChatMessageContext();
  const { deleteChatMessage } = useDeleteChatMessage({ chatMessageId });
  const { openModal } = useModal();
  const deleteAndKeepFocus = async () => {
    const message = document.querySelector(`[data-message-id="${chatMessageId}"]`);
    // Found before the deletion, while the message still has its place in the list. The second
    // direction is tried only if the first has no message.
    const neighbour = message && (messageBeside(message, 1) ?? messageBeside(message, -1));
    await deleteChatMessage();
    // The dialog gave the focus back to a button that goes with the message.
    const focused = document.activeElement;
    // The body has the focus when the focused element was removed. Focus that the member has moved
    // elsewhere during the wait is left alone.
    if (focused === document.body || message?.contains(focused)) focusMessage(neighbour);
  };
  return {
    handleOnEdit: () => setEditMode(true),
    handleOnDelete: () =>
      openModal(
        ModalType.confirmAction,
        {},
        {
          message: <Translate id="delete_chat_message_warning" />,
          confirmButtonText: <Translate id="delete_message" />,
          // Returns nothing, so the dialog gets no promise to wait for.
          confirmAction: () => void deleteAndKeepFocus(),
        },
      ),
  };
}

/** The wide layout's actions, shown while the message is hovered or focused. */
export function ChatMessageMenu({ chatMessageId }: MenuProps) {
  const { handleOnEdit, handleOnDelete } = useMessageMenuActions({ chatMessageId });
  const edit = useTranslate({ id: 'edit_message' });
  const remove = useTranslate({ id: 'delete_message' });
  // The class is styled by the message's block, which hides it through opacity alone. The buttons
  // therefore keep their space and can still be reached with Tab, which reveals them.
  return (
    <Actions className="on-hover">
      <Action size={1.5} icon={faPencil} title={edit} onClick={handleOnEdit} />
      <Action size={1.5} icon={faTrashCan} title={remove} onClick={handleOnDelete} />
    </Actions>
  );
}

/** The narrow layout's actions. */
export function ChatMessageLongPressMenu({ chatMessageId, ...menu }: MenuProps & ActionMenuProps) {
  const { handleOnEdit, handleOnDelete } = useMessageMenuActions({ chatMessageId });
  const items = [
    {
      id: 'edit-message',
      label: <Translate id="edit_message" />,
      icon: faPencil,
      onClick: handleOnEdit,
    },
    {
      id: 'delete-message',
      label: <Translate id="delete_message" />,
      icon: faTrashCan,
      onClick: handleOnDelete,
    },
  ];
  // The caller's props carry the anchor, the open state and the close handler.
  return <ActionMenu items={items} {...menu} />;
}

/** Replaces the long press for keyboards and screen readers. Hidden unless it is focused. */
export function KeyboardMenuButton({ onClick }: { onClick: () => void }) {
  const title = useTranslate({ id: 'more_actions' });
  return <HiddenAction size={1.5} icon={faEllipsisVertical} title={title} onClick={onClick} />;
}

const Actions = styled.div`
  display: flex;
  gap: 0.125rem;
  margin: 0.125rem 0 0 0.5rem;
`;

const Action = styled(Icon)`
  border-radius: 0.25rem;
  color: ${neutral(500)};
  font-size: 0.875rem;

  &:hover {
    background: ${neutral(100)};
    color: ${brandTextColor('primary')};
  }
`;

/**
 * Clipped to a pixel instead of removed from display, because an undisplayed button could not
 * receive the focus that reveals it.
 */
const HiddenAction = styled(Action)`
  &:not(:focus-visible) {
    width: 1px;
    min-width: 0;
    clip-path: inset(50%);
  }
`;
