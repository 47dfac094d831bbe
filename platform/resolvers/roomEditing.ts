import type { Context } from '../context';
import { badInput, nameOf } from '../guards';
import { menuChanged } from '../menu/menuChanged';
import { createChatRoom, createRoom } from '../rooms/createRoom';
import { defaultIconUrl, deleteFolder, deleteRoom, editRoom, folderIn } from '../rooms/editRoom';
import { administeredRoom } from '../rooms/roomAccess';
import type { Room } from '../store/rooms';
import { iconFrom } from './svgIcon';
import type { Resolvers } from './types';

/** Changes something that the members' menus show. */
function changeLink(context: Context, roomId: number, changes: Partial<Room>): Room {
  const room = Object.assign(administeredRoom(context, roomId), changes);
  menuChanged(context, room.memberIds);
  return room;
}

export const roomEditing: Resolvers = {
  Mutation: {
    createRoom: (_, { input }, context) => createRoom(context, input),
    createChatRoom: (_, { input }, context) => createChatRoom(context, input),
    editRoom: (_, { input }, context) =>
      editRoom(context, administeredRoom(context, input.roomId), input),
    editRoomName: (_, { input }, context) =>
      changeLink(context, input.roomId, { name: nameOf(input.name, 'room') }),
    deleteRoom: (_, { roomId }, context) => deleteRoom(context, administeredRoom(context, roomId)),
    deleteFolder: (_, { input }, context) =>
      deleteFolder(context, administeredRoom(context, input.roomId), input.folderId),
    resetRoomBanner: (_, { roomId }, context) =>
      Object.assign(administeredRoom(context, roomId), { bannerIconUrl: null }),
    resetRoomIcon: (_, { roomId }, context) =>
      changeLink(context, roomId, { iconUrl: defaultIconUrl(context.store), svgIcon: null }),
    setSvgRoomIcon: (_, { roomId, svgIcon }, context) =>
      changeLink(context, roomId, { svgIcon: iconFrom(svgIcon) }),
    setInboundHelpDeskEmailAddress: (_, { input }, context) => {
      const { store } = context;
      const room = administeredRoom(context, input.roomId);
      const folder = folderIn(store, room, input.folderId);
      if (store.forms.get(folder.formId)?.type !== 'help_desk') throw badInput('Not a help desk');
      folder.inboundEmail = input.email.trim();
      return room;
    },
  },

  Room: {
    deleted: ({ id }, _, { store }) => !store.rooms.get(id),
  },
};
