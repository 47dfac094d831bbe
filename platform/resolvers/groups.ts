import type { Context } from '../context';
import { found } from '../guards';
import { pageOf } from '../paging';
import { changeMembership } from '../rooms/membership';
import { administeredRoom, visibleRoom } from '../rooms/roomAccess';
import { containsWords } from '../search/byName';
import { groupsOfRoom, membersOfGroup } from '../store/groups';
import { appIdOf } from '../store/organisation';
import { visibleRoomIds } from '../store/rooms';
import type { Resolvers } from './types';

const groupOf = ({ store }: Context, id: number) => found(store.groups.get(id), 'Group');

const named = <Row extends { name: string }>(rows: Row[], search?: string | null) =>
  rows
    .filter(({ name }) => containsWords(name, search))
    .sort((a, b) => a.name.localeCompare(b.name));

function link(context: Context, groupIds: number[], roomIds: number[], asOwners?: boolean | null) {
  const linked = groupIds.map((id) => groupOf(context, id));
  for (const room of roomIds.map((id) => administeredRoom(context, id))) {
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
  },

  Mutation: {
    addRoomToGroups: (_, { input }, context) =>
      link(context, input.groupIds, [input.roomId], input.roomOwners),

    addRoomsToGroup: (_, { input }, context) =>
      link(context, [input.groupId], input.roomIds, input.roomOwners),

    removeRoomFromGroup: (_, { input }, context) => {
      const group = groupOf(context, input.groupId);
      const room = visibleRoom(context, input.roomId);
      changeMembership(context, room, () => group.roomRoles.delete(room.id));
      return group;
    },
  },

  Group: {
    appId: (_, __, { store }) => appIdOf(store),
    isSystemGroup: ({ type }) => type === 'system',
    rooms: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.has(id)),
    ownerRooms: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.get(id) === 'owner'),
    roomCount: ({ roomRoles }, _, { store, member }) =>
      visibleRoomIds(store, member, ({ id }) => roomRoles.has(id)).length,
    memberCount: (group, _, { store }) => membersOfGroup(store, group).length,
    pluginCount: ({ id }, _, { store }) =>
      store.plugins.filter(
        ({ deleted, acl }) =>
          !deleted &&
          acl.includeUserGroupIds.some((one) => one.type === 'group' && Number(one.id) === id),
      ).length,
  },
};
