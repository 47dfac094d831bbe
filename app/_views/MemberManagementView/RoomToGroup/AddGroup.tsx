import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Label } from 'app/_components/FormElements/Label';
import { RoomRoleToggle } from 'app/_components/Group/RoomRoleToggle';
import { usePickedLinks } from 'app/_components/Group/usePickedLinks';
import { Action, Actions } from 'app/_components/Modals/modalBodies/actions';
import { Translate, useTranslate } from 'app/_translate';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { SearchType } from 'app/types';
import { useAddRoomToGroups } from 'app/vantor/hooks/rooms/mutations/useAddRoomToGroups';
import { styled } from 'lib/styling';

/** Links the room to the picked groups, all in the same role. */
export function AddGroup({ roomId }: { roomId: number }) {
  const links = usePickedLinks(`new groups of room ${roomId}`);
  const { picked, setPicked, ids: groupIds, asOwners: roomOwners, save } = links;
  const { addRoomToGroups, loading } = useAddRoomToGroups({ roomId });
  const pickerLabel = useTranslate({ id: 'groups' });
  return (
    <>
      <StyledLabel label={<Translate id="add_group_to_room" />} />
      <Box>
        <Label>
          <Translate id="toggle_group_room_access" />
        </Label>
        <RoomRoleToggle {...links} />
        <AsyncSearchAutoComplete
          multiple
          type={SearchType.group}
          aria-label={pickerLabel}
          value={picked}
          onStateChange={setPicked}
        />
        {picked.length > 0 && (
          <Actions style={{ marginTop: '0.5rem' }}>
            <Action
              loading={loading}
              onClick={() => save(() => addRoomToGroups({ groupIds, roomOwners }))}
              text={<Translate id="link_room_to_group" />}
            />
          </Actions>
        )}
      </Box>
    </>
  );
}

const Box = styled.div`
  margin-bottom: 1rem;
  padding: 0.5rem;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[100]};
  border-radius: 0.375rem;
`;
