import { useQuery } from '@apollo/client/react';
import { GET_SUBSCRIPTIONS } from 'app/vantor/gql/src/subscriptions/query/getSubscriptions';

export interface SubscriptionTarget {
  /** The member whose subscriptions these are. */
  userId: number;
  type: 'rooms' | 'folders' | 'members' | 'savedSearches';
}

interface Options {
  userId: number;
  type?: SubscriptionTarget['type'] | 'all';
}

/** The rooms, members and searches that a member follows. */
export function useSubscriptions({ userId, type = 'all' }: Options) {
  const { data, loading, error, refetch } = useQuery(GET_SUBSCRIPTIONS, {
    variables: { input: { userId, type } },
  });
  return { data: data?.getSubscriptions, loading, error, refetch };
}
