import type { ApolloCache } from '@apollo/client';
import { ROOM_DETAILS_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomDetailsFields';

export interface FolderOfRoom {
  roomId: string | number;
  folderId: string | number;
}

const idOf = (roomId: string | number) => `Room:${roomId}`;

/**
 * Reads a room from the cache; null unless all its detail fields are cached. Changes that the server
 * has yet to confirm count only if they are asked for.
 */
export const readRoom = (
  cache: ApolloCache,
  roomId: string | number,
  { optimistic = false } = {},
) =>
  cache.readFragment({
    id: idOf(roomId),
    fragment: ROOM_DETAILS_FIELDS,
    fragmentName: 'roomDetailsFields',
    optimistic,
  });

/** Sets the cached room's `isSubscribed`, which means that all its folders are subscribed. */
export function setSubscribed(cache: ApolloCache, roomId: string | number, isSubscribed: boolean) {
  cache.modify({ id: idOf(roomId), fields: { isSubscribed: () => isSubscribed } });
}

/** Sets the subscription state of the cached room and of all its folders. */
export function setRoomAndFoldersSubscribed(
  cache: ApolloCache,
  roomId: string | number,
  isSubscribed: boolean,
) {
  setSubscribed(cache, roomId, isSubscribed);
  for (const { id } of readRoom(cache, roomId)?.folders ?? []) {
    cache.modify({ id: `Folder:${id}`, fields: { subscribed: () => isSubscribed } });
  }
}
