import { setting } from 'app/vantor/client/queueLink';
import { REMOVE_SUBSCRIPTION } from 'app/vantor/gql/src/subscriptions/mutation/removeSubscription';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { SubscriptionTarget } from '../query/useSubscriptions';
import { useSubscriberScope } from '../useSubscriberScope';

/** Stops following a room, folder, member or saved search, by its id. */
export function useRemoveSubscription({ userId, type }: SubscriptionTarget) {
  const scope = useSubscriberScope(userId);
  const [unsubscribe, state] = useAction(
    REMOVE_SUBSCRIPTION,
    ({ subscriptionId }: { subscriptionId: number }) => ({
      variables: { input: { userId, type, subscriptionId }, ...scope },
      context: setting(`subscriptions:${userId}`),
    }),
  );
  return { unsubscribe, ...state };
}
