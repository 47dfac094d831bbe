import type { Context } from '../context';
import { failure, found, requireAdministrator } from '../guards';
import { typeOf } from '../posts/status';
import { profileReport, roomMembersCSV } from '../rooms/reports';
import { foldersOf, roomDetails } from '../rooms/roomDetails';
import { type RoomListInput, roomList } from '../rooms/roomLists';
import type { Folder } from '../store/folders';
import { isCurrent } from '../store/posts';
import {
  administersRoom,
  isChat,
  isRoomMember,
  maySeeRoom,
  type Room,
  roomsOf,
  showsInHomefeed,
} from '../store/rooms';
import type { Resolvers } from './types';

interface RoomArgs {
  roomId: number;
}

/** Private rooms are reported as "not found" to members without access. */
function visibleRoom({ store, member }: Context, roomId: number): Room {
  const room = store.rooms.get(roomId);
  return found(room && maySeeRoom(room, member) ? room : undefined, 'Room');
}

const ofVisibility = (rooms: Room[], visibility?: string | null) =>
  visibility === 'publicPrivate' ? rooms.filter((room) => !isChat(room)) : rooms;

export const rooms: Resolvers = {
  Query: {
    getRoom: (_: unknown, { roomId }: RoomArgs, context: Context) => visibleRoom(context, roomId),
    getRooms: (_: unknown, { visibility }: { visibility?: string }, { store, member }: Context) =>
      ofVisibility(roomsOf(store, member), visibility),
    getAllRooms: (_: unknown, { visibility }: { visibility?: string }, context: Context) => {
      requireAdministrator(context);
      return ofVisibility(context.store.rooms.all(), visibility);
    },
    getRoomList: (_: unknown, { input }: { input: RoomListInput }, context: Context) =>
      roomList(context, input),
    getRoomTemplates: (_: unknown, __: object, { store }: Context) => store.roomTemplates,
    getRoomUsersCSV: (_: unknown, { roomId }: RoomArgs, context: Context) => {
      const room = visibleRoom(context, roomId);
      if (!administersRoom(room, context.member)) throw failure('Owners only', 'FORBIDDEN');
      return roomMembersCSV(context, room);
    },
    getProfileReport: (_: unknown, { userId }: { userId: number }, context: Context) =>
      profileReport(context, found(context.store.members.get(userId), 'Member')),
  },

  Room: {
    admins: ({ ownerIds }: Room, _: object, { store }: Context) =>
      store.members.pick([...ownerIds]),
    members: ({ memberIds, ownerIds }: Room, _: object, { store }: Context) =>
      store.members
        .pick([...memberIds])
        .map((member) => ({ ...member, isRoomAdmin: ownerIds.has(member.id) })),
    membersIds: ({ memberIds }: Room) => [...memberIds],
    totalMembers: ({ memberIds }: Room) => memberIds.size,
    folders: (room: Room, _: object, { store }: Context) => foldersOf(store, room),
    containsEvents: ({ id }: Room, _: object, { store }: Context) =>
      !!store.posts.find(
        (post) => post.roomId === id && isCurrent(post) && typeOf(store, post) === 'event',
      ),
    isMember: (room: Room, _: object, { member }: Context) => isRoomMember(room, member),
    isSubscribed: ({ subscriberIds }: Room, _: object, { member }: Context) =>
      subscriberIds.has(member.id),
    showPostsInHomefeed: (room: Room, _: object, { member }: Context) =>
      showsInHomefeed(room, member),
    homefeedRemovalLocked: ({ options }: Room) => options.doNotHideFromHomefeed,
    defaultHidePostsFromHomefeed: ({ options }: Room) => options.hidePostsFromHomefeed,
    typeSpecificProps: (room: Room, _: object, context: Context) => roomDetails(context, room),
  },

  Folder: {
    subscribed: ({ subscriberIds }: Folder, _: object, { member }: Context) =>
      subscriberIds.has(member.id),
    form: ({ formId }: Folder, _: object, { store }: Context) => store.forms.get(formId),
    deleted: () => false,
    room: ({ roomId }: Folder, _: object, { store }: Context) => store.rooms.get(roomId),
    typeSpecificProps: ({ inboundEmail }: Folder) => ({ inboundEmail }),
  },

  RoomTemplateFolder: {
    form: ({ formId }: { formId: number }, _: object, { store }: Context) =>
      store.forms.get(formId),
  },
};
