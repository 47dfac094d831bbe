import { REMOVE_SUBSCRIPTION } from 'app/vantor/gql/src/subscriptions/mutation/removeSubscription';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { SubscriptionTarget } from '../query/useSubscriptions';

/** Stops following a room, folder, member or saved search, by its id. */
export function useRemoveSubscription({ userId, type }: SubscriptionTarget) {
  const [unsubscribe, state] = useAction(
    REMOVE_SUBSCRIPTION,
    ({ subscriptionId }: { subscriptionId: number }) => ({
      variables: { input: { userId, type, subscriptionId } },
      context: { queueKey: `subscriptions:${userId}` },
    }),
  );
  return { unsubscribe, ...state };
}
