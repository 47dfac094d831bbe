import type { GetSubscriptionsQuery } from 'app/vantor/gql/generated/operations';
import { GET_SUBSCRIPTIONS } from 'app/vantor/gql/src/subscriptions/query/getSubscriptions';
import type { SavedSearch } from 'app/vantor/hooks/search/query/useSavedSearch';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useSubscriberScope } from '../useSubscriberScope';

export interface SubscriptionTarget {
  /** The member whose subscriptions these are. */
  userId: number;
  type: 'rooms' | 'folders' | 'members' | 'savedSearches';
}

type Subscriptions = Omit<GetSubscriptionsQuery['getSubscriptions'], 'savedSearches'> & {
  savedSearches: SavedSearch[];
};

interface Options {
  userId: number;
  type?: SubscriptionTarget['type'] | 'all';
}

/** The rooms, members and searches that a member follows. */
export function useSubscriptions({ userId, type = 'all' }: Options) {
  const scope = useSubscriberScope(userId);
  const { data, loading, error, refetch } = useQuery(GET_SUBSCRIPTIONS, {
    variables: { input: { userId, type }, ...scope },
    // Subscribing on a room's screen or in search doesn't update this record.
    fetchPolicy: 'cache-and-network',
  });
  return { data: data?.getSubscriptions as Subscriptions | undefined, loading, error, refetch };
}
