import type { Actor } from '../context';
import { checkOut } from '../presence';
import type { Member } from '../store/members';

export function signOutEverywhere(actor: Actor, member: Member): void {
  const { sessions, devices } = actor.store;
  checkOut({ ...actor, member });
  sessions.endAllOf(member.id);
  for (const [id, { memberId }] of devices) if (memberId === member.id) devices.delete(id);
}

export function disableAccount(actor: Actor, member: Member): Member {
  member.disabled = true;
  signOutEverywhere(actor, member);
  return member;
}
