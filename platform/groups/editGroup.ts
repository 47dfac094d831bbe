/*
 * Creates, changes and deletes groups, refusing system groups before anything is written. Creating
 * and updating end in the same step, which stores the settings, lets the rules of an attribute
 * group select its members anew and announces the group with the ids of those who moved. Deleting
 * runs the other way round: the group and its traces on members go first, then its rooms are
 * brought up to date.
 */
import type { Actor } from '../context';
import type { CreateGroupInput } from '../generated/resolvers';
import { badInput, failure, nameOf } from '../guards';
import { changeMembership } from '../rooms/membership';
import { type Group, membersOfGroup } from '../store/groups';
import { applyRules } from './attributeRules';
import { groupChanged } from './groupChanged';

/** A group's type is final. */
type GroupSettings = Omit<CreateGroupInput, 'type'>;

function refuseSystemGroup({ type }: Pick<Group, 'type'>): void {
  if (type === 'system') throw failure('System groups are built in', 'BAD_USER_INPUT');
}

/** Changes a group's own settings. Which members it has follows from its type. */
function applySettings(actor: Actor, group: Group, input: GroupSettings): Group {
  const { sync, userAttributes } = input;
  group.name = nameOf(input.name, 'group');
  if (group.type === 'sync' && sync) {
    // An omitted flag keeps the stored one and is true if there is none. A stored false survives,
    // because ?? passes over null and undefined only.
    const isOUGroup = sync.isOUGroup ?? group.syncSetting?.isOUGroup ?? true;
    group.syncSetting = { ...sync, isOUGroup };
  }
  if (group.type === 'userAttributes' && userAttributes) {
    group.userAttributes = userAttributes.map(({ name, value }) => ({ name, value: [value] }));
  }
  // Has to follow the assignment of the rules, which applyRules reads from the group. It runs on a
  // mere change of name too.
  const moved = group.type === 'userAttributes' ? applyRules(actor.store, group) : [];
  groupChanged(
    actor,
    group,
    moved.map(({ id }) => id),
  );
  return group;
}

export function createGroup(actor: Actor, input: CreateGroupInput): Group {
  refuseSystemGroup(input);
  const sync = actor.store.directorySyncs.get(input.sync?.syncSettingId ?? 0);
  // Nobody would ever become its member.
  if (input.type === 'sync' && (!sync || sync.deleted)) throw badInput('A sync group needs a sync');
  // The group needs its id before settings are applied, as applyRules writes that id into the
  // members it selects.
  const group = actor.store.groups.add({
    name: nameOf(input.name, 'group'),
    description: '',
    backgroundColor: '',
    status: 'active',
    type: input.type,
    roomRoles: new Map(),
  });
  return applySettings(actor, group, input);
}

export function updateGroup(actor: Actor, group: Group, input: GroupSettings): Group {
  refuseSystemGroup(group);
  return applySettings(actor, group, input);
}

/** Its members lose the rooms and plugins that only this group gave them. */
export function deleteGroup(actor: Actor, group: Group): Group {
  const { store } = actor;
  refuseSystemGroup(group);
  // Collected before the ids are removed below, because the final announcement still needs to know
  // who belonged.
  const members = membersOfGroup(store, group);
  const rooms = store.rooms.pick([...group.roomRoles.keys()]);
  store.groups.remove(group.id);
  for (const member of members) {
    member.groupIds = member.groupIds.filter((id) => id !== group.id);
  }
  // The empty edit changes nothing by hand; it has the room's membership worked out again, now
  // without the group.
  for (const room of rooms) changeMembership(actor, room, () => {});
  // The copy has no room roles, so groupChanged doesn't go through the same rooms a second time.
  groupChanged(
    actor,
    { ...group, roomRoles: new Map() },
    members.map(({ id }) => id),
  );
  return group;
}
