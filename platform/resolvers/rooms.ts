import type { Context } from '../context';
import { failure, found } from '../guards';
import { typeOf } from '../posts/status';
import { profileReport, roomMembersCSV } from '../rooms/reports';
import { folderDetails, foldersOf, roomDetails } from '../rooms/roomDetails';
import { roomList } from '../rooms/roomLists';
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

/** Private rooms are reported as "not found" to members without access. */
function visibleRoom({ store, member }: Context, roomId: number): Room {
  const room = store.rooms.get(roomId);
  if (room && maySeeRoom(room, member)) return room;
  // Clients recognise this message.
  throw failure('Room Not found or unauthorized', 'NOT_FOUND');
}

const ofVisibility = (rooms: Room[], visibility?: string | null) =>
  visibility === 'publicPrivate' ? rooms.filter((room) => !isChat(room)) : rooms;

export const rooms: Resolvers = {
  Query: {
    getRoom: (_, { roomId }, context) => visibleRoom(context, roomId),
    getRooms: (_, { visibility }, { store, member }) =>
      ofVisibility(roomsOf(store, member), visibility),
    getAllRooms: (_, { visibility }, { store }) => ofVisibility(store.rooms.all(), visibility),
    getRoomList: (_, { input }, context) => roomList(context, input),
    getRoomTemplates: (_, __, { store }) => store.roomTemplates,
    getRoomUsersCSV: (_, { roomId }, context) => {
      const room = visibleRoom(context, roomId);
      if (!administersRoom(room, context.member)) throw failure('Owners only', 'FORBIDDEN');
      return roomMembersCSV(context, room);
    },
    getProfileReport: (_, { userId }, context) =>
      profileReport(context, found(context.store.members.get(userId), 'Member')),
  },

  Room: {
    admins: ({ ownerIds }, _, { store }) => store.members.pick([...ownerIds]),
    members: ({ memberIds, ownerIds }, _, { store }) =>
      store.members
        .pick([...memberIds])
        .map((member) => ({ ...member, isRoomAdmin: ownerIds.has(member.id) })),
    membersIds: ({ memberIds }) => [...memberIds],
    totalMembers: ({ memberIds }) => memberIds.size,
    folders: (room, _, { store }) => foldersOf(store, room),
    containsEvents: ({ id }, _, { store }) =>
      !!store.posts.find(
        (post) => post.roomId === id && isCurrent(post) && typeOf(store, post) === 'event',
      ),
    isMember: (room, _, { member }) => isRoomMember(room, member),
    isSubscribed: ({ subscriberIds }, _, { member }) => subscriberIds.has(member.id),
    showPostsInHomefeed: (room, _, { member }) => showsInHomefeed(room, member),
    homefeedRemovalLocked: ({ options }) => options.doNotHideFromHomefeed,
    defaultHidePostsFromHomefeed: ({ options }) => options.hidePostsFromHomefeed,
    typeSpecificProps: (room, _, context) => roomDetails(context, room),
  },

  Folder: {
    subscribed: ({ subscriberIds }, _, { member }) => subscriberIds.has(member.id),
    form: ({ formId }, _, { store }) => found(store.forms.get(formId), 'Form'),
    deleted: () => false,
    room: ({ roomId }, _, { store }) => found(store.rooms.get(roomId), 'Room'),
    typeSpecificProps: (folder, _, context) => folderDetails(context, folder),
  },

  RoomTemplateFolder: {
    form: ({ formId }, _, { store }) => found(store.forms.get(formId), 'Form'),
  },
};
