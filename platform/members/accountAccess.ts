import type { Actor } from '../context';
import { failure, found } from '../guards';
import { type AdminLevel, isAdministrator, isTeamAdministrator } from '../store/members';

const RANK: Record<AdminLevel, number> = { none: 0, team: 1, app: 2, super: 3 };

/**
 * A member whose account the caller administers. Higher levels are out of reach: whoever can set
 * their password or addresses can sign in as them.
 */
export function administeredAccount({ store, member }: Actor, userId: number) {
  if (!isTeamAdministrator(member)) throw failure('Administrators only', 'FORBIDDEN');
  const target = found(store.members.get(userId), 'Member');
  if (RANK[target.adminLevel] > RANK[member.adminLevel]) {
    throw failure('You cannot change the account of a higher administrator', 'FORBIDDEN');
  }
  return target;
}

export const ownOrAdministeredAccount = (actor: Actor, userId: number) =>
  actor.member.id === userId ? actor.member : administeredAccount(actor, userId);

/** Only app and super administrators give roles, and nobody gives "super". */
export function requireMayGiveRole({ member }: Actor, level: AdminLevel): void {
  if (level === 'super' || (level !== 'none' && !isAdministrator(member))) {
    throw failure('You cannot give this role', 'FORBIDDEN');
  }
}
