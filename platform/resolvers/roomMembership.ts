import { failure, found } from '../guards';
import { menuChanged } from '../menu/menuChanged';
import { unreadChanged } from '../posts/unreadChanged';
import { isRoomMember } from '../store/rooms';
import type { Resolvers } from './types';

export const roomMembership: Resolvers = {
  Mutation: {
    joinRoom: (_, { roomId }, context) => {
      const { store, member } = context;
      const room = found(store.rooms.get(roomId), 'Room');
      if (isRoomMember(room, member)) return room;
      if (room.isPrivate) throw failure('By invitation only', 'FORBIDDEN');
      room.memberIds.add(member.id);
      menuChanged(context, [member.id]);
      unreadChanged(context, [member.id], roomId, 'joined');
      return room;
    },
  },
};
