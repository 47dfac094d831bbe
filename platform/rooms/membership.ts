import type { Actor } from '../context';
import { deliver } from '../inbox/deliver';
import { menuChanged } from '../menu/menuChanged';
import { unreadChanged } from '../posts/unreadChanged';
import type { Store } from '../store';
import { type Group, type GroupGrants, grantingGroup, type RoomRole } from '../store/groups';
import type { Room } from '../store/rooms';
import { subscribe } from './editRoom';

function grantsIn({ groupGrants }: Store, room: Room): GroupGrants {
  const grants = groupGrants.get(room.id) ?? { member: new Set(), owner: new Set() };
  groupGrants.set(room.id, grants);
  return grants;
}

const holdersOf = (room: Room, role: RoomRole) =>
  role === 'owner' ? room.ownerIds : room.memberIds;

/** Gives a member a role of their own, which outlasts any group. It never demotes an owner. */
export function giveRole(store: Store, room: Room, memberId: number, role: RoomRole): void {
  for (const each of new Set<RoomRole>(['member', role])) {
    holdersOf(room, each).add(memberId);
    grantsIn(store, room)[each].delete(memberId);
  }
}

/** Whoever is no longer a member is no longer an owner either. */
export function takeRole(room: Room, memberId: number, role: RoomRole): void {
  room.ownerIds.delete(memberId);
  holdersOf(room, role).delete(memberId);
}

function applyGroups(store: Store, room: Room): void {
  for (const role of ['member', 'owner'] as const) {
    const granted = grantsIn(store, room)[role];
    const holders = holdersOf(room, role);
    for (const member of store.members.all()) {
      if (grantingGroup(store, room, member, role)) {
        if (!holders.has(member.id)) granted.add(member.id);
        holders.add(member.id);
      } else if (granted.delete(member.id)) takeRole(room, member.id, role);
    }
  }
}

const missingFrom = (ids: Set<number>, others: Set<number>) =>
  [...ids].filter((id) => !others.has(id));

/**
 * Runs a change to a room's members, owners or groups, then brings everything that depends on them
 * up to date: roles granted by groups, subscriptions, menus, unread counts, and lists of members
 * and groups.
 */
export function changeMembership(actor: Actor, room: Room, change: () => void): void {
  const { store, publish } = actor;
  const before = new Set(room.memberIds);
  const roleOf = ({ roomRoles }: Group) => roomRoles.get(room.id);
  const formerRoles = new Map(store.groups.all().map((group) => [group, roleOf(group)]));
  change();
  applyGroups(store, room);

  const joined = missingFrom(room.memberIds, before);
  const left = missingFrom(before, room.memberIds);
  if (room.options.subscribeAllMembers) subscribe(store, room, joined);
  const folders = store.folders.filter(({ roomId }) => roomId === room.id);
  for (const id of left) {
    for (const { subscriberIds } of [room, ...folders]) subscriberIds.delete(id);
    room.homefeedChoices.delete(id);
  }

  const route = `/rooms/${room.id}`;
  for (const added of store.members.pick(joined).filter((one) => one !== actor.member)) {
    deliver(actor, added, { kind: 'added_to_room', body: room.name, route });
  }
  menuChanged(actor, [...joined, ...left]);
  unreadChanged(actor, joined, room.id, 'joined');
  unreadChanged(actor, left, room.id, 'left');
  publish('userListUpdated', room);
  for (const [group, role] of formerRoles) {
    if (roleOf(group) !== role) publish('groupUpdated', group);
  }
}
