/*
 * Invites people by email into rooms and groups, and creates accounts for those who have none. All
 * permissions, addresses and roles are checked before the first account is made, because nothing
 * undoes a change if a later entry fails. Known members only gain the groups and rooms.
 */
import type { Actor } from '../context';
import type { InviteUserInput, SendUserInvitesInput } from '../generated/resolvers';
import { badInput, failure, found } from '../guards';
import { isEmailAddress, requireInvitationAllowance } from '../mail';
import { addMember } from '../newMember';
import { mailPasswordLink } from '../passwords';
import { changeMembership, giveRole } from '../rooms/membership';
import { roomToInviteInto } from '../rooms/roomAccess';
import { findMemberByLogin } from '../store/members';
import { requireMayGiveRole } from './accountAccess';
import { joinGroup, mayInviteInto } from './groupMembership';

/** Whoever a guest invites is a guest too. */
function newAccount(
  { store, member: inviter }: Actor,
  { email, firstName, lastName, accountRole }: InviteUserInput,
) {
  const member = addMember(store, email, {
    external: inviter.external,
    adminLevel: accountRole ?? 'none',
  });
  // A blank first name keeps the one that `addMember` has set, whereas a missing last name becomes
  // empty.
  member.firstName = firstName?.trim() || member.firstName;
  member.lastName = lastName?.trim() ?? '';
  // Trimmed because an empty last name would leave a space at the end.
  member.displayName = `${member.firstName} ${member.lastName}`.trim();
  mailPasswordLink(store, member, 'You have been invited');
  return member;
}

function groupToJoin({ store, member }: Actor, groupId: number) {
  const group = found(store.groups.get(groupId), 'Group');
  // Throwing here stops the whole invitation, as this runs before any account is created.
  if (!mayInviteInto(store, group, member)) {
    throw failure(`You cannot invite people to the group “${group.name}”`, 'FORBIDDEN');
  }
  return group;
}

/** Checks the whole input first, so that one bad entry invites nobody. */
export function inviteMembers(actor: Actor, input: SendUserInvitesInput): void {
  const { store } = actor;
  const rooms = input.roomIds.map((id) => roomToInviteInto(actor, id));
  const groups = input.groupIds.map((id) => groupToJoin(actor, id));
  for (const { email, accountRole } of input.inviteUsers) {
    if (!isEmailAddress(email)) throw badInput('Not an email address');
    requireMayGiveRole(actor, accountRole ?? 'none');
  }
  const addresses = input.inviteUsers.map(({ email }) => email);
  requireInvitationAllowance(
    actor,
    addresses.filter((address) => !findMemberByLogin(store, address)),
  );

  // New accounts also join the system groups, unless the inviter is external and so makes them
  // external too.
  const forNewcomers = [
    ...store.groups.filter(({ type }) => type === 'system' && !actor.member.external),
    ...groups,
  ];
  for (const invitee of input.inviteUsers) {
    const known = findMemberByLogin(store, invitee.email);
    const member = known ?? newAccount(actor, invitee);
    // Known members join only the groups that were asked for. Their name and account role stay as
    // they are, since `newAccount` is skipped.
    for (const group of known ? groups : forNewcomers) {
      joinGroup(actor, group, [member]);
    }
    const role = invitee.isRoomOwner ? 'owner' : 'member';
    for (const room of rooms) {
      changeMembership(actor, room, () => giveRole(store, room, member.id, role));
    }
  }
}
