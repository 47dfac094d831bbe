/*
 * Shows a room's member count in a badge and opens the member list in a modal. The count and the
 * admin flag come from hooks keyed by the room's id, and a click hands both to the modal as they
 * were at the latest render.
 */
import { faUserGroup } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { useIsRoomAdmin } from 'app/vantor/hooks/rooms/query/useIsRoomAdmin';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import type { ComponentProps } from 'react';
import { useModal } from '../Modals/ModalContext';
import { ModalType } from '../Modals/ModalType';
import { RoundButton } from './RoundButton';

interface MembersButtonProps extends Omit<ComponentProps<typeof RoundButton>, 'icon'> {
  room: { id: number };
}

/** How many members a room has; opens the list of them. */
export function MembersButton({ room, ...rest }: MembersButtonProps) {
  const roomId = room.id;
  const { totalMembers } = useRoom({ roomId }).data;
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const { openModal } = useModal();
  const title = useTranslate({ id: 'members' });
  const showMembers = () =>
    openModal(ModalType.roomMembers, { title }, { roomId, isRoomAdmin, totalMembers });
  // The spread is last, so an `onClick`, `title` or `subText` from the caller replaces the one set
  // here.
  return (
    <RoundButton
      icon={faUserGroup}
      transform="shrink-3"
      title={title}
      subText={totalMembers}
      onClick={showMembers}
      {...rest}
    />
  );
}
