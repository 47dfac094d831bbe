import type { Context } from '../context';
import type { MutationResolvers } from '../generated/resolvers';
import { forbidden, found } from '../guards';
import { unreadChanged } from '../posts/unreadChanged';
import { visibleRoom } from '../rooms/roomAccess';
import { setFolderSubscribed, setRoomSubscribed } from '../rooms/subscriptions';
import { isRoomMember, type Room, type RoomOptions } from '../store/rooms';
import type { Resolvers } from './types';

type RoomMutation = MutationResolvers['subscribeToRoom'];

function ownRoom(context: Context, roomId: number): Room {
  const room = visibleRoom(context, roomId);
  if (!isRoomMember(room, context.member)) throw forbidden('Members of the room only');
  return room;
}

const subscribeRoom =
  (on: boolean): RoomMutation =>
  (_, { roomId }, context) => {
    const room = ownRoom(context, roomId);
    setRoomSubscribed(context.store, room, context.member.id, on);
    return room;
  };

const subscribeFolder =
  (on: boolean): MutationResolvers['subscribeToFolder'] =>
  (_, { folderId }, context) => {
    const folder = found(context.store.folders.get(folderId), 'Folder');
    ownRoom(context, folder.roomId);
    setFolderSubscribed(context.store, folder, context.member.id, on);
    return folder;
  };

const showInHomefeed =
  (on: boolean): RoomMutation =>
  (_, { roomId }, context) => {
    const room = ownRoom(context, roomId);
    if (room.options.doNotHideFromHomefeed) throw forbidden('Locked by administrators');
    room.homefeedChoices.set(context.member.id, on);
    unreadChanged(context, [context.member.id], roomId, 'homefeed');
    return room;
  };

const setHomefeedOptions =
  (options: Partial<RoomOptions>): RoomMutation =>
  (_, { roomId }, context) => {
    const room = found(context.store.rooms.get(roomId), 'Room');
    room.options = { ...room.options, ...options };
    unreadChanged(context, room.memberIds, roomId, 'homefeed');
    return room;
  };

export const roomFlags: Resolvers = {
  Mutation: {
    subscribeToRoom: subscribeRoom(true),
    unsubscribeFromRoom: subscribeRoom(false),
    subscribeToFolder: subscribeFolder(true),
    unsubscribeFromFolder: subscribeFolder(false),
    setHideRoomPostsFromHomefeed: showInHomefeed(false),
    setShowRoomPostsInHomefeed: showInHomefeed(true),
    setGlobalHideRoomPostsFromHomefeed: setHomefeedOptions({ hidePostsFromHomefeed: true }),
    setGlobalShowRoomPostsInHomefeed: setHomefeedOptions({ hidePostsFromHomefeed: false }),
    setHomefeedRemovalLocked: setHomefeedOptions({ doNotHideFromHomefeed: true }),
    setHomefeedRemovalUnlocked: setHomefeedOptions({ doNotHideFromHomefeed: false }),
  },
};
