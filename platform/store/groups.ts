import type { GroupType } from '../generated/resolvers';
import type { Store } from '.';
import type { Member } from './members';
import { needsInvitation, type Room } from './rooms';

export type RoomRole = 'member' | 'owner';

/** The directory group that a sync group mirrors. */
export interface GroupSync {
  syncSettingId: number;
  groupDN: string;
  isOUGroup: boolean;
}

/** Selects members by a profile field, by an event or by a course; see `groups/attributeRules.ts`. */
export interface UserAttributeRule {
  name: string;
  value: string[];
}

export interface Group {
  id: number;
  name: string;
  description: string;
  backgroundColor: string;
  status: string;
  type: GroupType;
  /** The role that the group's members have in each linked room, by room id. */
  roomRoles: Map<number, RoomRole>;
  /** For sync groups. */
  syncSetting?: GroupSync;
  /** For attribute groups. */
  userAttributes?: UserAttributeRule[];
  /** Members whom the rules select only by what they wrote themselves. */
  selfSelectedIds?: Set<number>;
}

/** The roles in a room that members have only through a group, and lose with it. */
export type GroupGrants = Record<RoomRole, Set<number>>;

export const membersOfGroup = (store: Store, { id }: Group) =>
  store.members.filter(({ groupIds }) => groupIds.includes(id));

export const groupsOfRoom = (store: Store, { id }: Room) =>
  store.groups.filter(({ roomRoles }) => roomRoles.has(id));

/**
 * A group that gives the member this role in the room. Owners are members too. What members wrote
 * in their own profile gives them no more than they could get by joining.
 */
export const grantingGroup = (store: Store, room: Room, member: Member, role: RoomRole) =>
  store.groups.pick(member.groupIds).find(({ roomRoles, selfSelectedIds }) => {
    const needsOthers = role === 'owner' || needsInvitation(room, member);
    if (needsOthers && selfSelectedIds?.has(member.id)) return false;
    const granted = roomRoles.get(room.id);
    return granted === 'owner' || granted === role;
  });
