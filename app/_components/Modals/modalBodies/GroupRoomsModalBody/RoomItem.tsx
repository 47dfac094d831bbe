import { roomOwnershipLanguageMap } from 'app/_components/Group/groupMaps';
import { RemoveButton } from 'app/_components/Group/RemoveButton';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { Translate } from 'app/_translate';
import type { useGroupRooms } from 'app/vantor/hooks/groups/query/useGroupRooms';
import { useRemoveRoomFromGroup } from 'app/vantor/hooks/rooms/mutations/useRemoveRoomFromGroup';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { CutLine, EntryCard } from '../GroupDialog/dialogParts';

interface RoomItemProps {
  room: NonNullable<ReturnType<typeof useGroupRooms>['data']>[number];
  groupId: number;
  /** Undefined until the group has loaded. */
  ownerRooms?: readonly number[];
}

export function RoomItem({ room, groupId, ownerRooms }: RoomItemProps) {
  const { id, name, iconUrl, svgIcon } = room;
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { removeRoomFromGroup, loading } = useRemoveRoomFromGroup();
  const confirm = () =>
    openModal(
      ModalType.confirmAction,
      { title: <Translate id="alert" /> },
      {
        message: <Translate id="are_you_sure_you_want_to_delete_room_relationship" />,
        confirmAction: async () => {
          await removeRoomFromGroup({ roomId: id, groupId });
          enqueueSnackbar(<Translate id="group_changes_message" />);
        },
      },
    );
  return (
    <EntryCard
      picture={<IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={80} border="square" />}
      lines={[
        <CutLine key="name" title={name}>
          {name}
        </CutLine>,
        <Role key="role">
          {ownerRooms && (
            <Translate
              id={roomOwnershipLanguageMap[ownerRooms.includes(id) ? 'owner' : 'member']}
            />
          )}
        </Role>,
      ]}
      action={<RemoveButton name={name} loading={loading} onClick={confirm} />}
    />
  );
}

const Role = styled(CutLine)`
  min-height: 1.25rem;
  color: ${brandTextColor('primary')};
`;
