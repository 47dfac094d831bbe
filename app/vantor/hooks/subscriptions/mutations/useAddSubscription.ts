import { setting } from 'app/vantor/client/queueLink';
import { ADD_SUBSCRIPTION } from 'app/vantor/gql/src/subscriptions/mutation/addSubscription';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { SubscriptionTarget } from '../query/useSubscriptions';
import { useSubscriberScope } from '../useSubscriberScope';

/** Follows a room, folder, member or saved search, by its id. */
export function useAddSubscription({ userId, type }: SubscriptionTarget) {
  const scope = useSubscriberScope(userId);
  const [subscribe, state] = useAction(
    ADD_SUBSCRIPTION,
    ({ subscription }: { subscription: number }) => ({
      variables: { input: { userId, type, subscription }, ...scope },
      context: setting(`subscriptions:${userId}`),
    }),
  );
  return { subscribe, ...state };
}
