import type { ApolloCache } from '@apollo/client';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';

/** Adds or removes a room in the cached `homefeedRoomIds`, which drive the feed's unread count. */
export const setInHomefeed = (isShown: boolean) => (cache: ApolloCache, roomId: number) => {
  const me = cache.readQuery({ query: GET_USER })?.getMySettings;
  if (!me) return;
  const others = me.homefeedRoomIds.filter((id) => id !== roomId);
  cache.modify({
    id: cache.identify(me),
    fields: { homefeedRoomIds: () => (isShown ? [...others, roomId] : others) },
  });
};
