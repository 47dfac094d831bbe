import { found, foundMember } from '../guards';
import { containsEvents } from '../rooms/containsEvents';
import { profileReport, roomMembersCSV } from '../rooms/reports';
import { administeredRoom, visibleRoom } from '../rooms/roomAccess';
import { folderDetails, foldersOf, roomDetails } from '../rooms/roomDetails';
import { roomList } from '../rooms/roomLists';
import { offeredPlugin } from '../store/plugins';
import {
  isChat,
  isRoomMember,
  type Room,
  roomNameFor,
  roomsOf,
  showsInHomefeed,
} from '../store/rooms';
import type { Resolvers } from './types';

const ofVisibility = (rooms: Room[], visibility?: string | null) =>
  visibility === 'publicPrivate' ? rooms.filter((room) => !isChat(room)) : rooms;

export const rooms: Resolvers = {
  Query: {
    getRoom: (_, { roomId }, context) => visibleRoom(context, roomId),
    getRooms: (_, { visibility }, { store, member }) =>
      ofVisibility(roomsOf(store, member), visibility),
    getAllRooms: (_, { visibility }, { store }) => ofVisibility(store.rooms.all(), visibility),
    getRoomList: (_, { input }, context) => roomList(context, input),
    getRoomTemplates: (_, __, { store }) =>
      store.roomTemplates.map((template) => ({
        ...template,
        folders: template.folders.filter(({ formId }) => !store.forms.get(formId)?.deleted),
      })),
    getRoomUsersCSV: (_, { roomId }, context) => {
      const isOffered = offeredPlugin(context.store, 'RouteLinkRoomMemberExport', context.member);
      return roomMembersCSV(context, (isOffered ? visibleRoom : administeredRoom)(context, roomId));
    },
    getProfileReport: (_, { userId }, context) =>
      profileReport(context, foundMember(context.store, userId)),
  },

  Room: {
    name: (room, _, { store, member }) => roomNameFor(store, room, member),
    admins: ({ ownerIds }, _, { store }) => store.members.pick([...ownerIds]),
    members: ({ memberIds, ownerIds }, _, { store }) =>
      store.members
        .pick([...memberIds])
        .map((member) => ({ ...member, isRoomAdmin: ownerIds.has(member.id) })),
    membersIds: ({ memberIds }) => [...memberIds],
    totalMembers: ({ memberIds }) => memberIds.size,
    folders: (room, _, { store }) => {
      const folders = foldersOf(store, room);
      const { listedFor } = room;
      return listedFor ? folders.map((folder) => ({ ...folder, listedFor })) : folders;
    },
    containsEvents: ({ id }, _, { store }) => containsEvents(store, id),
    isMember: (room, _, { member }) => isRoomMember(room, member),
    isSubscribed: (room, _, { member }) => room.subscriberIds.has(room.listedFor ?? member.id),
    showPostsInHomefeed: (room, _, { member }) => showsInHomefeed(room, member),
    homefeedRemovalLocked: ({ options }) => options.doNotHideFromHomefeed,
    defaultHidePostsFromHomefeed: ({ options }) => options.hidePostsFromHomefeed,
    typeSpecificProps: (room, _, context) => roomDetails(context, room),
  },

  Folder: {
    subscribed: (folder, _, { member }) => folder.subscriberIds.has(folder.listedFor ?? member.id),
    form: ({ formId }, _, { store }) => found(store.forms.get(formId), 'Form'),
    deleted: ({ id }, _, { store }) => !store.folders.get(id),
    room: ({ roomId }, _, { store }) => found(store.rooms.get(roomId), 'Room'),
    typeSpecificProps: (folder, _, context) => folderDetails(context, folder),
  },

  RoomTemplateFolder: {
    form: ({ formId }, _, { store }) => found(store.forms.get(formId), 'Form'),
  },
};
