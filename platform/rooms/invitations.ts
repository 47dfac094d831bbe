import type { Actor } from '../context';
import { failure, found, foundMember } from '../guards';
import { isEmailAddress, requireInvitationAllowance } from '../mail';
import { addMember } from '../newMember';
import { mailPasswordLink } from '../passwords';
import type { Store } from '../store';
import type { Group, RoomRole } from '../store/groups';
import { findMemberByLogin, type Member } from '../store/members';
import type { Room } from '../store/rooms';
import { giveRole } from './membership';

type Invitee = { member: Member } | { group: Group } | { address: string };
export type Invitation = Invitee & { role: RoomRole };

function inviteeOf(store: Store, entry: unknown): Invitee {
  const [, kind, key = ''] = /^(user|group|unknown)-(.*)$/s.exec(Object(entry).id) ?? [];
  if (kind === 'user') return { member: foundMember(store, Number(key)) };
  if (kind === 'group') return { group: found(store.groups.get(Number(key)), 'Group') };

  const text = key.trim();
  const member = findMemberByLogin(store, text);
  if (member) return { member };
  // Before the names, which members choose themselves: theirs could be somebody else's address.
  if (isEmailAddress(text)) return { address: text };
  const named = store.members.filter((one) => one.displayName.toLowerCase() === text.toLowerCase());
  if (named.length === 1 && named[0]) return { member: named[0] };
  throw failure(`“${text}” is neither a member nor an email address`, 'BAD_USER_INPUT');
}

/** Resolves picker entries without changing anything, so that one bad entry refuses them all. */
export function invitationsOf(
  actor: Actor,
  { owners, members }: { owners?: unknown; members?: unknown },
): Invitation[] {
  const as = (role: RoomRole, entries: unknown) => {
    if (!Array.isArray(entries)) throw failure(`Expected a list of ${role}s`, 'BAD_USER_INPUT');
    return entries.map((entry) => ({ ...inviteeOf(actor.store, entry), role }));
  };
  const invitations = [...as('owner', owners ?? []), ...as('member', members ?? [])];
  requireInvitationAllowance(
    actor,
    invitations.flatMap((one) => ('address' in one ? one.address : [])),
  );
  return invitations;
}

/** An unknown address gets an external account and a mail with a link to choose a password. */
function guestWith(store: Store, address: string): Member {
  const known = findMemberByLogin(store, address);
  if (known) return known;
  const guest = addMember(store, address);
  mailPasswordLink(store, guest, 'You have been invited');
  return guest;
}

/** Call inside `changeMembership`. Invited groups are linked to the room; nobody is demoted. */
export function admit(store: Store, room: Room, invitations: Invitation[]): void {
  for (const invitation of invitations) {
    const { role } = invitation;
    if ('group' in invitation) {
      const { roomRoles } = invitation.group;
      if (roomRoles.get(room.id) !== 'owner') roomRoles.set(room.id, role);
    } else {
      const { id } =
        'member' in invitation ? invitation.member : guestWith(store, invitation.address);
      giveRole(store, room, id, role);
    }
  }
}
