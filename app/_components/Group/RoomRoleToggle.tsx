import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { RoomOwnership, roomOwnershipLanguageMap } from './groupMaps';

const ROLES = [RoomOwnership.member, RoomOwnership.owner];

/** The role that a link gives a group's members in a room. Starts on "member". */
export const RoomRoleToggle = ({ onChange }: { onChange: (role: RoomOwnership) => void }) => (
  <ToggleContentView
    toggles={ROLES.map((id) => ({
      id,
      label: <Translate id={roomOwnershipLanguageMap[id]} />,
      onClick: () => onChange(id),
    }))}
  />
);
