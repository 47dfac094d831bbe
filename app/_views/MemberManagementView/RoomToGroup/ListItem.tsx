import { GroupItem } from 'app/_components/Group/GroupItem';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import type { Group } from 'app/vantor/hooks/groups/query/Group';
import { useRemoveRoomFromGroup } from 'app/vantor/hooks/rooms/mutations/useRemoveRoomFromGroup';

interface ListItemProps {
  group: Pick<
    Group,
    'id' | 'name' | 'type' | 'memberCount' | 'roomCount' | 'pluginCount' | 'ownerRooms'
  >;
  roomId: number;
}

/** A group linked to the room, with the role that its members have there. */
export function ListItem({ group, roomId }: ListItemProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { removeRoomFromGroup, loading } = useRemoveRoomFromGroup();
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="remove_group" /> },
      {
        message: <Translate id="are_you_sure" />,
        confirmAction: async () => {
          await removeRoomFromGroup({ roomId, groupId: group.id });
          enqueueSnackbar(<Translate id="group_changes_message" />);
        },
      },
    );
  return (
    <GroupItem
      hideCounts
      showRemoveButton
      group={group}
      roomOwnership={group.ownerRooms.includes(roomId) ? 'owner' : 'member'}
      onRemoveClick={confirm}
      removeLoading={loading}
    />
  );
}
