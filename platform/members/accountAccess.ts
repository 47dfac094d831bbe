import type { Actor } from '../context';
import { forbidden, foundMember } from '../guards';
import type { Store } from '../store';
import {
  type AdminLevel,
  isAdministrator,
  isSupport,
  isTeamAdministrator,
  type Member,
} from '../store/members';

const RANK: Record<AdminLevel, number> = { none: 0, team: 1, app: 2, super: 3 };

export const outranks = (level: AdminLevel, other: AdminLevel) => RANK[level] > RANK[other];

type Rights = Pick<Member, 'adminLevel' | 'managedMemberIds'>;

/**
 * Whether signing in as `target` would give `member` rights that they lack: a higher level or the
 * support alias, be it the target's own or that of an account which the target manages.
 */
export function wouldGainRights(store: Store, member: Rights, target: Member): boolean {
  const reached = new Set([target]);
  for (const one of reached) {
    if (one === member || member.managedMemberIds.includes(one.id)) continue;
    if (isSupport(one) || outranks(one.adminLevel, member.adminLevel)) return true;
    for (const managed of store.members.pick(one.managedMemberIds)) reached.add(managed);
  }
  return false;
}

/** Whether signing in as this member gives nobody more rights than every member has. */
export const isOrdinaryAccount = (store: Store, target: Member) =>
  !wouldGainRights(store, { adminLevel: 'none', managedMemberIds: [] }, target);

/** A member whose account the caller administers. Higher levels are out of reach. */
export function administeredAccount({ store, member }: Actor, userId: number) {
  if (!isTeamAdministrator(member)) throw forbidden('Administrators only');
  const target = foundMember(store, userId);
  if (outranks(target.adminLevel, member.adminLevel)) {
    throw forbidden('You cannot change the account of a higher administrator');
  }
  return target;
}

/** For changes to a password or the addresses: whoever can set those can sign in as the member. */
export function ownOrAdministeredAccount(actor: Actor, userId: number) {
  if (actor.member.id === userId) return actor.member;
  const target = administeredAccount(actor, userId);
  if (wouldGainRights(actor.store, actor.member, target)) {
    throw forbidden('You cannot change an account that has more rights than yours');
  }
  return target;
}

/** Only app and super administrators give roles, and nobody gives "super". */
export function requireMayGiveRole({ member }: Actor, level: AdminLevel): void {
  if (level === 'super' || (level !== 'none' && !isAdministrator(member))) {
    throw forbidden('You cannot give this role');
  }
}
