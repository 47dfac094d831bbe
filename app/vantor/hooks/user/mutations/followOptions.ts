import type { ApolloCache } from '@apollo/client';
import { setting } from 'app/vantor/client/queueLink';

/** Shared by following and unfollowing, which must reach the server in order. */
export const followOptions = (userId: number) => ({
  variables: { userId },
  context: setting(`follow:${userId}`),
  // The response doesn't include the list of subscriptions, so it has to be fetched again.
  update: (cache: ApolloCache) =>
    void cache.evict({ id: 'ROOT_QUERY', fieldName: 'getSubscriptions' }),
});
