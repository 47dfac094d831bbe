import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { UnreadCounts } from '../UnreadNotificationsContext/unreadCounts';

const none: UnreadCounts = {};

/** All unread counts, always fetched from the network; empty until loaded. */
export function useAllMyUnreadNotifications() {
  const { loading, error, data, refetch } = useQuery(GET_ALL_MY_UNREAD_NOTIFICATIONS, {
    fetchPolicy: 'network-only',
  });
  const counts = (data?.getAllMyUnreadNotifications ?? none) as UnreadCounts;
  return { loading, error, data: counts, refetch };
}
