import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { MoreButton } from 'app/_components/Buttons/MoreButton';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useGroupsByRoomId } from 'app/vantor/hooks/groups/query/useGroupsByRoomId';
import { useRemoveMemberFromRoom } from 'app/vantor/hooks/rooms/mutations/useRemoveMemberFromRoom';
import { useSetMemberAsRoomOwner } from 'app/vantor/hooks/rooms/mutations/useSetMemberAsRoomOwner';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { groupRoles, type ListedMember } from './memberRules';

const IN_GROUP = <Translate id="member_in_group" />;
const IN_OWNER_GROUP = (
  <span>
    <Translate id="member_in_owner_group" />
    <br />
    <Translate id="member_in_owner_group_advice" />
  </span>
);

/** The menu with which a room's owners manage one member. */
export function Actions({ user, roomId }: { user: ListedMember; roomId: number }) {
  // One row among many: the room's details read them again when they open.
  const { data: groups } = useGroupsByRoomId({ roomId, fetchPolicy: 'cache-first' });
  const { isInRoomGroup, isInOwnerGroup } = groupRoles(user, roomId, groups);
  const { setMemberAsRoomOwner } = useSetMemberAsRoomOwner({ roomId });
  const { removeMemberFromRoom } = useRemoveMemberFromRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { openModal } = useModal();
  const isMe = useUser().data?.id === user.id;
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const isOwner = Boolean(user.isRoomAdmin);

  const show = (message: ReactNode) =>
    enqueueSnackbar(message, { anchorOrigin: { vertical: 'top', horizontal: 'center' } });
  const confirm = (id: PhraseId) =>
    show(<Translate id={id} extraProps={{ name: user.displayName }} />);

  const changeOwner = async () => {
    await setMemberAsRoomOwner({ userId: user.id, isAdmin: !isOwner });
    confirm(isOwner ? 'smart_user_removed_as_room_admin' : 'smart_user_is_now_a_room_admin');
  };
  const removeMember = async () => {
    await removeMemberFromRoom(user.id);
    confirm('smart_name_has_been_removed_from_this_room');
  };
  /** Those who lose their own rights can't take it back. */
  const askMyself = (id: PhraseId, confirmAction: () => Promise<void>) =>
    isMe && !isAppAdmin
      ? openModal(
          ModalType.confirmAction,
          { title: <Translate id="confirm_title" /> },
          { message: <Translate id={id} />, confirmAction },
        )
      : confirmAction();
  const toggleOwner = () => {
    if (!isOwner) return changeOwner();
    return isInOwnerGroup ? show(IN_OWNER_GROUP) : askMyself('own_rights_question', changeOwner);
  };
  const remove = () =>
    isInRoomGroup ? show(IN_GROUP) : askMyself('leave_room_confirmation', removeMember);

  return (
    // Clicks in the menu and on its backdrop must not open the member.
    <Corner onClick={(event) => event.stopPropagation()}>
      <MoreButton
        items={[
          {
            id: 'room_owner',
            label: <Translate id="room_owner" />,
            isToggle: true,
            active: isOwner,
            onClick: toggleOwner,
          },
          {
            id: 'remove_from_room',
            label: <Translate id="remove_from_room" />,
            icon: faTrashCan,
            onClick: remove,
          },
        ]}
      />
    </Corner>
  );
}

const Corner = styled.div`
  position: absolute;
  top: 0.25rem;
  right: 0.25rem;
`;
