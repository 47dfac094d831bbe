import type { ApolloCache } from '@apollo/client';
import { ROOM_DETAILS_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomDetailsFields';

const idOf = (roomId: string | number) => `Room:${roomId}`;

/** The room as the server has told of it; null unless the cache holds it as a whole. */
export const readRoom = (cache: ApolloCache, roomId: string | number) =>
  cache.readFragment({
    id: idOf(roomId),
    fragment: ROOM_DETAILS_FIELDS,
    fragmentName: 'roomDetailsFields',
  });

/** Whether all folders of a room are subscribed. */
export function setSubscribed(cache: ApolloCache, roomId: string | number, isSubscribed: boolean) {
  cache.modify({ id: idOf(roomId), fields: { isSubscribed: () => isSubscribed } });
}

/** The room with all its folders, or without any. */
export function subscribeWhole(cache: ApolloCache, roomId: string | number, isSubscribed: boolean) {
  setSubscribed(cache, roomId, isSubscribed);
  for (const { id } of readRoom(cache, roomId)?.folders ?? []) {
    cache.modify({ id: `Folder:${id}`, fields: { subscribed: () => isSubscribed } });
  }
}
