import type { Actor } from '../context';
import { badInput } from '../guards';
import { checkOut } from '../presence';
import { isSupport, type Member } from '../store/members';

export function signOutEverywhere(actor: Actor, member: Member): void {
  const { sessions, devices } = actor.store;
  checkOut({ ...actor, member });
  sessions.endAllOf(member.id);
  for (const [id, { memberId }] of devices) if (memberId === member.id) devices.delete(id);
}

/** The support staff are not of the organisation. */
const isInCharge = (member: Member) =>
  member.adminLevel === 'super' && !member.disabled && !isSupport(member);

/** Nobody in the organisation could undo it for the last super administrator. */
export function disableAccount(actor: Actor, member: Member): Member {
  const isLast = !actor.store.members.find((other) => other !== member && isInCharge(other));
  if (isInCharge(member) && isLast) throw badInput('An organisation needs a super administrator');
  member.disabled = true;
  signOutEverywhere(actor, member);
  return member;
}
