import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { uuid } from 'app/_helpers/uuid';
import type { AdminLevel } from 'app/types';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export interface Invitee {
  /** Identifies the row, whatever its address. */
  id: string;
  email: string;
  /** The last look-up's result. It says nothing about any other address. */
  lookUp?: { email: string; isMember: boolean };
  accountRole: AdminLevel;
  firstName?: string;
  lastName?: string;
  isRoomOwner?: boolean;
}

export const newInvitee = (): Invitee => ({
  id: uuid(),
  email: '',
  accountRole: 'none',
});

const isLookedUp = ({ email, lookUp }: Invitee) => lookUp?.email === email;

/** Whether the address still has to be looked up. */
export const isPending = (invitee: Invitee) =>
  isEmailAddress(invitee.email) && !isLookedUp(invitee);

/** Whether the address on screen can be invited. */
export const isValid = (invitee: Invitee) => isLookedUp(invitee) && !invitee.lookUp?.isMember;

/** Stays while the address is being corrected, until there is a new one to look up. */
export const showsIsMember = (invitee: Invitee) =>
  Boolean(invitee.lookUp?.isMember) && !isPending(invitee);

/** Only the valid rows are invited. */
export const invitationOf = (
  invitees: Invitee[],
  rooms: SearchEntity[],
  groups: SearchEntity[],
) => ({
  inviteUsers: invitees
    .filter(isValid)
    .map(({ email, firstName, lastName, accountRole, isRoomOwner }) => ({
      email,
      firstName,
      lastName,
      accountRole,
      isRoomOwner,
    })),
  roomIds: rooms.map(idOf),
  groupIds: groups.map(idOf),
});
