/*
 * Answers queries about groups, changes their links to rooms and derives the fields that a stored
 * group lacks. A group's roomRoles map, from room id to role, is the shared state: link and
 * removeRoomFromGroup edit it inside changeMembership's callback, and the room queries and fields
 * read it. Lists are filtered and ordered first and cut by pageOf last, so that a cursor continues
 * in a settled order. Lookups go through groupOf, which turns an unknown id into a failure before
 * any work starts.
 */
import type { Context } from '../context';
import { createGroup, deleteGroup, updateGroup } from '../groups/editGroup';
import { found } from '../guards';
import { mailReport } from '../mail';
import { pageOf } from '../paging';
import { changeMembership } from '../rooms/membership';
import { roomToInviteInto, visibleRoom } from '../rooms/roomAccess';
import { containsWords } from '../search/byName';
import { type Group, groupsOfRoom, membersOfGroup } from '../store/groups';
import { byDisplayName, isAdministrator, joinedEmails } from '../store/members';
import { appIdOf } from '../store/organisation';
import { pluginsOfGroup } from '../store/plugins';
import { visibleRoomIds } from '../store/rooms';
import { live, type Resolvers } from './types';

const groupOf = ({ store }: Context, id: number) => found(store.groups.get(id), 'Group');

/**
 * Filtering comes first and makes a new array, so the sort leaves the caller's rows in their own
 * order.
 */
const named = <Row extends { name: string }>(rows: Row[], search?: string | null) =>
  rows
    .filter(({ name }) => containsWords(name, search))
    .sort((a, b) => a.name.localeCompare(b.name));

/** By the value of `sortBy` without its direction. */
const SORTS: Record<string, (a: Group, b: Group) => number> = {
  groupId: (a, b) => a.id - b.id,
  groupNameSort: (a, b) => a.name.localeCompare(b.name),
};

/**
 * Takes a key and a direction joined by a colon: "groupNameSort:desc" gives names from Z to A.
 * Without sortBy the highest id comes first. An unknown key falls back to the id but keeps its
 * direction, and a direction other than "desc" means ascending. The given array itself is
 * reordered, so pass one that nobody else relies on.
 */
function sorted(groups: Group[], sortBy?: string | null): Group[] {
  const [key = '', direction] = (sortBy ?? 'groupId:desc').split(':');
  const inOrder = groups.sort(SORTS[key] ?? SORTS.groupId);
  return direction === 'desc' ? inOrder.reverse() : inOrder;
}

const optionIn = (options: unknown, name: string) => {
  // Object() turns null or undefined into an empty object, so plugins without options need no
  // check of their own.
  const value = Object(options)[name] as unknown;
  return typeof value === 'string' ? value : null;
};

/**
 * Links every given group with every given room, as owner or as member. An existing role is
 * overwritten: linking an owner group again without asOwners makes it a member.
 */
function link(context: Context, groupIds: number[], roomIds: number[], asOwners?: boolean | null) {
  const linked = groupIds.map((id) => groupOf(context, id));
  // The map finishes before the loop starts, so one unknown group or refused room stops the call
  // before any role has changed.
  for (const room of roomIds.map((id) => roomToInviteInto(context, id))) {
    changeMembership(context, room, () => {
      for (const { roomRoles } of linked) roomRoles.set(room.id, asOwners ? 'owner' : 'member');
    });
  }
  return true;
}

export const groups: Resolvers = {
  Query: {
    getGroup: (_, { id }, context) => groupOf(context, id),

    getGroupsByRoomId: (_, { input }, context) => {
      // The room is checked for the viewer before its groups are read.
      const linked = groupsOfRoom(context.store, visibleRoom(context, input.roomId));
      const { rows, cursor } = pageOf(named(linked, input.searchValue), input);
      return { groups: rows, cursor };
    },

    getGroupRooms: (_, { input }, context) => {
      const linked = context.store.rooms.pick([
        ...groupOf(context, input.groupId).roomRoles.keys(),
      ]);
      const { rows, cursor } = pageOf(named(linked, input.searchValue), input);
      return { rooms: rows, cursor };
    },

    getGroups: (_, { input }, { store }) => {
      const { searchValue, sortBy, groupTypes } = input;
      // The input spells this one type differently from the stored groups, so it is translated
      // before the comparison. Leaving out groupTypes admits every type, while an empty list
      // matches nothing.
      const types = groupTypes?.map((type) =>
        type === 'user_attributes' ? 'userAttributes' : type,
      );
      const matches = store.groups.filter(
        ({ name, type }) => containsWords(name, searchValue) && (types?.includes(type) ?? true),
      );
      const { rows, cursor } = pageOf(sorted(matches, sortBy), input);
      return { groups: rows, cursor };
    },

    getGroupPlugins: (_, { input }, context) => {
      // The icon's name comes from options.svgIcon.name if that is a text, otherwise from
      // options.iconName. Values that aren't texts become null.
      const entries = pluginsOfGroup(context.store, groupOf(context, input.groupId).id).map(
        ({ id, type, label, options }) => ({
          id,
          type,
          label,
          value: null,
          iconName: optionIn(Object(options).svgIcon, 'name') ?? optionIn(options, 'iconName'),
          iconUrl: optionIn(options, 'iconUrl'),
        }),
      );
      // A plugin without a label is searched by its type instead.
      const matches = entries.filter(({ label, type }) =>
        containsWords(label || type, input.searchValue),
      );
      const { rows, cursor } = pageOf(matches, input);
      return { plugins: rows, cursor };
    },

    getGroupReport: (_, { input }, context) => {
      const group = groupOf(context, input.groupId);
      // Rows must keep the order of the headings below: id, name, email. The emails are joined for
      // the member who asks, so two people can get different reports on the same group.
      const rows = membersOfGroup(context.store, group)
        .sort(byDisplayName)
        .map((member) => [member.id, member.displayName, joinedEmails(context.member, member)]);
      return mailReport(context, input.email, group.name, [['Id', 'Name', 'Email'], ...rows]);
    },
  },

  Mutation: {
    addRoomToGroups: (_, { input }, context) =>
      link(context, input.groupIds, [input.roomId], input.roomOwners),

    addRoomsToGroup: (_, { input }, context) =>
      link(context, [input.groupId], input.roomIds, input.roomOwners),

    removeRoomFromGroup: (_, { input }, context) => {
      const group = groupOf(context, input.groupId);
      const room = visibleRoom(context, input.roomId);
      // Only this group's link to the room is removed; its other rooms keep their roles.
      changeMembership(context, room, () => group.roomRoles.delete(room.id));
      return group;
    },

    createGroup: (_, { input }, context) => createGroup(context, input),
    updateGroup: (_, { input }, context) =>
      updateGroup(context, groupOf(context, input.groupId), input),
    // Renaming is an ordinary update, so changes to updateGroup affect both mutations.
    renameGroup: (_, { input }, context) =>
      updateGroup(context, groupOf(context, input.groupId), input),
    deleteGroup: (_, { groupId }, context) => deleteGroup(context, groupOf(context, groupId)),
    /** A no-op: groups are read directly from the store. */
    reindexGroups: () => true,
  },

  Subscription: {
    groupUpdated: live((_, { appId }, { store }) => appId === appIdOf(store)),
  },

  Group: {
    appId: (_, __, { store }) => appIdOf(store),
    // Every type except "local" counts as a system group.
    isSystemGroup: ({ type }) => type !== 'local',
    // The ids depend on who asks: visibleRoomIds gets the viewer as well as the condition on the
    // role.
    rooms: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.has(id)),
    ownerRooms: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.get(id) === 'owner'),
    // Uses the same condition as rooms, so the number agrees with the list that this viewer gets.
    roomCount: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.has(id)).length,
    memberCount: (group, _, { store }) => membersOfGroup(store, group).length,
    // Others get null whether or not a setting exists; for an administrator null means that there
    // is none.
    syncSetting: ({ syncSetting }, _, { member }) =>
      isAdministrator(member) ? (syncSetting ?? null) : null,
    userAttributes: ({ userAttributes }, _, { member }) =>
      isAdministrator(member) ? userAttributes : null,
    pluginCount: ({ id }, _, { store }) => pluginsOfGroup(store, id).length,
  },
};
