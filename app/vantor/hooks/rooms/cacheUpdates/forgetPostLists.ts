import type { ApolloCache } from '@apollo/client';
import { argumentsIn } from 'app/vantor/hooks/shared/forgetOtherFilters';

/**
 * Evicts the cached post lists after a change to a room, since any of them may hold its posts.
 * Mounted lists reload, so the lists of a deleted room must be kept: their request would fail.
 */
export function forgetPostLists(cache: ApolloCache, { keepRoomId }: { keepRoomId?: number } = {}) {
  cache.modify({
    fields: {
      getPostList: (page, { storeFieldName, DELETE }) =>
        keepRoomId && argumentsIn(storeFieldName).input?.id === keepRoomId ? page : DELETE,
    },
  });
}
