import type { ApolloCache, Reference } from '@apollo/client';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { argumentsIn } from 'app/vantor/hooks/shared/forgetOtherFilters';
import { removeFromPages } from 'app/vantor/hooks/shared/removeFromPages';
import { removeRoom } from '../cacheUpdates/removeRoom';
import { setRoomAndFoldersSubscribed } from './cachedRoom';
import { setInHomefeed } from './homefeedRooms';

export const cachedMe = (cache: ApolloCache) => cache.readQuery({ query: GET_USER })?.getMySettings;

/** Updates the owner flag, and the signed-in member's rights if it is their own. */
export function setOwner(cache: ApolloCache, roomId: number, userId: number, isOwner: boolean) {
  const id = `User:${userId}`;
  cache.modify<{ isRoomAdmin: boolean }>({
    id,
    fields: {
      isRoomAdmin: (was, { storeFieldName }) =>
        argumentsIn(storeFieldName).roomId === roomId ? isOwner : was,
    },
  });
  const me = cachedMe(cache);
  if (me?.id !== userId) return;
  const others = me.roomsIdsAdminOf.filter((other) => other !== roomId);
  cache.modify({ id, fields: { roomsIdsAdminOf: () => (isOwner ? [...others, roomId] : others) } });
}

/** Takes a member out of the room's cached member lists. */
export function dropMember(cache: ApolloCache, roomId: number, userId: number) {
  const room = `Room:${roomId}`;
  removeFromPages(cache, {
    root: 'getUserList',
    list: 'userList',
    where: ({ id }) => id === roomId,
    id: userId,
  });
  cache.modify<{ admins: readonly Reference[] }>({
    id: room,
    fields: {
      admins: (admins, { readField }) => admins.filter((one) => readField('id', one) !== userId),
    },
  });
  if (cachedMe(cache)?.id !== userId) return;

  cache.modify({ id: room, fields: { isMember: () => false } });
  setOwner(cache, roomId, userId, false);
  setRoomAndFoldersSubscribed(cache, roomId, false);
  setInHomefeed(false)(cache, roomId);
  removeRoom({ cache, roomId });
}
