import type { Actor } from '../context';
import { groupChanged } from '../groups/groupChanged';
import { badInput, found } from '../guards';
import type { Store } from '../store';
import type { Group } from '../store/groups';
import { isTeamAdministrator, type Member } from '../store/members';
import { administersRoom } from '../store/rooms';

/** A group whose members are chosen by hand. The others follow a directory, rules or the system. */
export function editableGroup(store: Store, groupId: number): Group {
  const group = found(store.groups.get(groupId), 'Group');
  if (group.type !== 'local') {
    throw badInput('Only the members of a local group can be changed');
  }
  return group;
}

/**
 * Whether a member may add others to a group whose members are chosen by hand. Without being an
 * administrator, they can only pass on what they have themselves, and private rooms that they own.
 */
export function mayInviteInto(store: Store, group: Group, inviter: Member): boolean {
  if (group.type !== 'local') return false;
  if (isTeamAdministrator(inviter)) return true;
  const rooms = store.rooms.pick([...group.roomRoles.keys()]);
  return (
    inviter.groupIds.includes(group.id) &&
    rooms.every((room) => !room.isPrivate || administersRoom(room, inviter))
  );
}

export function joinGroup(actor: Actor, group: Group, members: Member[]): void {
  for (const { groupIds } of members) if (!groupIds.includes(group.id)) groupIds.push(group.id);
  groupChanged(
    actor,
    group,
    members.map(({ id }) => id),
  );
}

export function leaveGroup(actor: Actor, group: Group, member: Member): void {
  member.groupIds = member.groupIds.filter((id) => id !== group.id);
  groupChanged(actor, group, [member.id]);
}
