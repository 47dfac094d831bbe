import { useQuery } from '@apollo/client/react';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/vantor/gql/src/notifications/query/getAllMyUnreadNotifications';
import { useCallback } from 'react';
import type { UnreadCounts } from '../UnreadNotificationsContext/unreadCounts';

const none: UnreadCounts = {};

/** All unread counts as the server knows them; none until it has answered. */
export function useAllMyUnreadNotifications() {
  const query = useQuery(GET_ALL_MY_UNREAD_NOTIFICATIONS, { fetchPolicy: 'network-only' });
  const { loading, error, data, refetch: ask } = query;
  const refetch = useCallback(async () => {
    const answer = await ask();
    return (answer.data?.getAllMyUnreadNotifications ?? none) as UnreadCounts;
  }, [ask]);
  return {
    loading,
    error,
    data: (data?.getAllMyUnreadNotifications ?? none) as UnreadCounts,
    refetch,
  };
}
