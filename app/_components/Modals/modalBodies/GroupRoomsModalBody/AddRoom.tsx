import { Label } from 'app/_components/FormElements/Label';
import { RoomRoleToggle } from 'app/_components/Group/RoomRoleToggle';
import type { PickedLinks } from 'app/_components/Group/usePickedLinks';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { useGroupRooms } from 'app/vantor/hooks/groups/query/useGroupRooms';
import { useAddRoomsToGroup } from 'app/vantor/hooks/rooms/mutations/useAddRoomsToGroup';
import { AddToGroup } from '../GroupDialog/AddToGroup';

interface AddRoomProps {
  groupId: number;
  links: PickedLinks;
  /** Reloads the list, and the group, which knows the rooms that it owns. */
  onLinked: () => Promise<unknown>;
  isOpen: boolean;
  onOpen: () => void;
  closeModal: () => void;
}

/** Links all picked rooms in the same role. */
export function AddRoom({ groupId, links, onLinked, ...dialog }: AddRoomProps) {
  const { picked, setPicked, ids, asOwners, save } = links;
  const { data: rooms } = useGroupRooms({ groupId, searchValue: '' });
  const { addRoomsToGroup, loading } = useAddRoomsToGroup({ groupId });
  const link = async () => {
    await addRoomsToGroup({ roomIds: ids, roomOwners: asOwners });
    onLinked().catch(() => {});
  };
  return (
    <AddToGroup
      {...dialog}
      type={SearchType.room}
      addId="add_room"
      linkId="link_room_to_group"
      picked={picked}
      onPick={setPicked}
      suppressionList={rooms?.map(({ id }) => `room-${id}`)}
      isSaving={loading}
      onSave={() => save(link)}
    >
      <Label>
        <Translate id="select_the_type_of_room_membership" />
      </Label>
      <RoomRoleToggle {...links} />
    </AddToGroup>
  );
}
