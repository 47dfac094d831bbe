import type { Store } from '../store';
import type { Folder } from '../store/folders';
import type { Room } from '../store/rooms';
import { foldersOf } from './roomDetails';

const setSubscribed = ({ subscriberIds }: Room | Folder, memberId: number, on: boolean) =>
  on ? subscriberIds.add(memberId) : subscriberIds.delete(memberId);

/** Subscribes to or unsubscribes from a room with all its folders. */
export function setRoomSubscribed(store: Store, room: Room, memberId: number, on: boolean) {
  for (const target of [room, ...foldersOf(store, room)]) setSubscribed(target, memberId, on);
}

/** A room counts as subscribed only while all its folders are. */
export function setFolderSubscribed(store: Store, folder: Folder, memberId: number, on: boolean) {
  setSubscribed(folder, memberId, on);
  const room = store.rooms.get(folder.roomId);
  if (!room) return;
  const hasAll = foldersOf(store, room).every(({ subscriberIds }) => subscriberIds.has(memberId));
  setSubscribed(room, memberId, hasAll);
}
