/*
 * Offers member or owner as the role, and turns the choice into the `asOwners` flag.
 */
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { RoomOwnership, roomOwnershipLanguageMap } from './groupMaps';
import type { PickedLinks } from './usePickedLinks';

/**
 * The order matters: `defaultSelected` is an index into this list, 0 for member and 1 for owner.
 */
const ROLES = [RoomOwnership.member, RoomOwnership.owner];

/** The role that a link gives a group's members in a room. */
export const RoomRoleToggle = ({
  asOwners,
  setAsOwners,
}: Pick<PickedLinks, 'asOwners' | 'setAsOwners'>) => (
  <ToggleContentView
    defaultSelected={asOwners ? 1 : 0}
    toggles={ROLES.map((id) => ({
      id,
      label: <Translate id={roomOwnershipLanguageMap[id]} />,
      onClick: () => setAsOwners(id === 'owner'),
    }))}
  />
);
