import { useUser } from 'app/vantor/hooks/user/query/useUser';

/**
 * A client-only variable for operations on another member's subscriptions. It makes the cache keep
 * that member's room and folder flags apart from the viewer's own (`perSubscriber`).
 */
export function useSubscriberScope(userId: number) {
  const { data: me } = useUser();
  return me?.id === userId ? {} : { subscriberId: userId };
}
