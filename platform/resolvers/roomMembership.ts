import type { Context } from '../context';
import { badInput, failure, forbidden, foundMember } from '../guards';
import { type PageRequest, pageOf } from '../paging';
import { admit, invitationsOf } from '../rooms/invitations';
import { changeMembership, giveRole, takeRole } from '../rooms/membership';
import { administeredRoom, roomToInviteInto, visibleRoom } from '../rooms/roomAccess';
import { membersByName } from '../search/byName';
import { grantingGroup, type RoomRole } from '../store/groups';
import type { Member } from '../store/members';
import { isRoomMember, mayJoinRoom, maySeeRoom, type Room } from '../store/rooms';
import { type Resolvers, signal } from './types';

function userList(
  { store, member }: Context,
  room: Room,
  page: PageRequest,
  search?: string | null,
) {
  const members = membersByName(store.members.pick([...room.memberIds]), member, search);
  const { rows, cursor } = pageOf(members, page);
  return {
    userList: rows.map((row) => ({ ...row, isRoomAdmin: room.ownerIds.has(row.id) })),
    cursor,
  };
}

/** A role that a group grants ends only with the group's link or the member's place in it. */
function revoke(context: Context, room: Room, member: Member, role: RoomRole): Room {
  const group = grantingGroup(context.store, room, member, role);
  if (group) {
    const message = `${member.displayName} has this role through the group “${group.name}”`;
    throw failure(message, 'FORBIDDEN');
  }
  changeMembership(context, room, () => takeRole(room, member.id, role));
  return room;
}

function grant(context: Context, room: Room, members: Member[], role: RoomRole): Room {
  changeMembership(context, room, () => {
    for (const { id } of members) giveRole(context.store, room, id, role);
  });
  return room;
}

export const roomMembership: Resolvers = {
  Query: {
    getUserList: (_, { input }, context) =>
      userList(context, visibleRoom(context, input.id ?? 0), input, input.filters?.searchValue),
  },

  Mutation: {
    joinRoom: (_, { roomId }, context) => {
      const room = visibleRoom(context, roomId);
      if (isRoomMember(room, context.member)) return room;
      if (!mayJoinRoom(room, context.member)) throw forbidden('By invitation only');
      return grant(context, room, [context.member], 'member');
    },

    leaveRoom: (_, { roomId }, context) => {
      const room = visibleRoom(context, roomId);
      if (room.options.doNotAllowLeaving) throw forbidden('This room cannot be left');
      return revoke(context, room, context.member, 'member');
    },

    addRoomMembers: (_, { input }, context) => {
      const room = roomToInviteInto(context, input.roomId);
      const invitations = invitationsOf(context, input);
      changeMembership(context, room, () => admit(context.store, room, invitations));
      return userList(context, room, {});
    },

    addMembersToRoom: (_, { input }, context) => {
      const room = roomToInviteInto(context, input.roomId);
      const members = input.userIds.map((id) => foundMember(context.store, id));
      return grant(context, room, members, 'member');
    },

    removeMemberFromRoom: (_, { input }, context) => {
      const room = administeredRoom(context, input.roomId);
      return revoke(context, room, foundMember(context.store, input.userId), 'member');
    },

    setMemberAsRoomOwner: (_, { input }, context) => {
      const room = administeredRoom(context, input.roomId);
      const member = foundMember(context.store, input.userId);
      if (!isRoomMember(room, member)) throw badInput('Not a member of the room');
      return input.isAdmin
        ? grant(context, room, [member], 'owner')
        : revoke(context, room, member, 'owner');
    },
  },

  Subscription: {
    userListUpdated: signal(
      (room, { roomId }, { member }) => room.id === roomId && maySeeRoom(room, member),
    ),
  },
};
