import type { Actor } from '../context';
import type { EditRoomInput } from '../generated/resolvers';
import { badInput, notFound } from '../guards';
import { roomKey } from '../inbox/counts';
import { menuChanged } from '../menu/menuChanged';
import { unreadChanged } from '../posts/unreadChanged';
import type { Store } from '../store';
import { messagesOf } from '../store/chat';
import type { Folder } from '../store/folders';
import { groupsOfRoom } from '../store/groups';
import type { Post } from '../store/posts';
import type { Room } from '../store/rooms';
import { changeMembership } from './membership';
import { foldersOf } from './roomDetails';
import { readRoomInput } from './roomInput';

export const defaultIconUrl = ({ organisation }: Store) =>
  String(organisation.settings.app_icon_url);

/** Members who follow the whole room follow its new folder too. */
export function addFolder(
  store: Store,
  room: Room,
  { name, formId }: Pick<Folder, 'name' | 'formId'>,
) {
  store.folders.add({ roomId: room.id, name, formId, subscriberIds: new Set(room.subscriberIds) });
}

/** Subscribes these members to the room and all its folders. */
export function subscribe(store: Store, room: Room, memberIds: Iterable<number>): void {
  for (const { subscriberIds } of [room, ...foldersOf(store, room)]) {
    for (const id of memberIds) subscriberIds.add(id);
  }
}

/** Folders that the input omits are kept; only `deleteFolder` removes one. */
export function editRoom(actor: Actor, room: Room, input: EditRoomInput): Room {
  const { store } = actor;
  const { options: before, isPrivate } = room;
  const { details, folders } = readRoomInput(actor, input, before);
  Object.assign(room, details);
  for (const row of folders) {
    const stored = store.folders.get(row.id ?? 0);
    if (row.id === undefined) addFolder(store, room, row);
    else if (stored?.roomId === room.id) stored.name = row.name;
  }
  if (room.options.subscribeAllMembers && !before.subscribeAllMembers) {
    subscribe(store, room, room.memberIds);
  }
  // Some get into a room through a group only while it is public.
  if (room.isPrivate !== isPrivate) {
    changeMembership(actor, room, () => {});
    // Also for outsiders who have the room open, and may no longer see it.
    actor.publish('userListUpdated', { ...room, isPrivate });
  }
  if (input.hidePostsFromHomefeedChange) room.homefeedChoices.clear();
  announce(actor, room, 'homefeed');
  return room;
}

export function folderIn({ folders }: Store, room: Room, folderId: number): Folder {
  const folder = folders.get(folderId);
  if (folder?.roomId !== room.id) throw notFound('Folder');
  return folder;
}

export function deleteFolder(actor: Actor, room: Room, folderId: number): Room {
  const { store } = actor;
  const folder = folderIn(store, room, folderId);
  const { id } = folder;
  if (foldersOf(store, room).length === 1) throw badInput('A room needs a folder');
  deletePosts(actor, (post) => post.folderId === id);
  store.folders.remove(id);
  store.deletedFolders.add(folder);
  announce(actor, room, 'deleted');
  return room;
}

export function deleteRoom(actor: Actor, room: Room): Room {
  const { store } = actor;
  deletePosts(actor, (post) => post.roomId === room.id);
  for (const { id } of foldersOf(store, room)) store.folders.remove(id);
  for (const { id } of messagesOf(store, room.id)) store.chatMessages.remove(id);
  if (!room.isPrivate) releaseComments(store, room);
  const linkedGroups = groupsOfRoom(store, room);
  for (const { roomRoles } of linkedGroups) roomRoles.delete(room.id);
  store.rooms.remove(room.id);
  for (const group of store.menu.groups.values()) {
    group.children = group.children.filter((id) => id !== roomKey(room.id));
  }
  for (const group of linkedGroups) actor.publish('groupUpdated', group);
  announce(actor, room, 'deleted');
  actor.publish('userListUpdated', room);
  return room;
}

/** Comments that left with their post stay readable after the room. Anybody could enter it. */
function releaseComments({ comments }: Store, { id }: Room): void {
  for (const comment of comments.filter(({ writtenInRoomId }) => writtenInRoomId === id)) {
    delete comment.writtenInRoomId;
  }
}

function deletePosts({ store, publish }: Actor, matches: (post: Post) => boolean): void {
  for (const post of store.posts.filter((one) => !one.deleted && matches(one))) {
    post.deleted = true;
    publish('postPublished', post);
  }
}

function announce(actor: Actor, room: Room, action: string): void {
  menuChanged(actor, room.memberIds);
  unreadChanged(actor, room.memberIds, room.id, action);
}
