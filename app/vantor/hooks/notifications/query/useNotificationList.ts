import type { WatchQueryFetchPolicy } from '@apollo/client';
import { GET_NOTIFICATION_LIST } from 'app/vantor/gql/src/notifications/query/getNotificationList';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export const NotificationListType = { priority: 'priority' } as const;
export type NotificationListType = keyof typeof NotificationListType;

const NOTIFICATION_LIST_PAGE_SIZE = 30;

interface NotificationListOptions {
  type: NotificationListType;
  showUnread: boolean;
}

/** The member's inbox, page by page: all of it, or what is unread. */
export function useNotificationList(
  { type, showUnread }: NotificationListOptions,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const query = useQuery(GET_NOTIFICATION_LIST, {
    variables: { input: { type, filters: { showUnread }, pageSize: NOTIFICATION_LIST_PAGE_SIZE } },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, {
    root: 'getNotificationList',
    list: 'notificationList',
  });
  return {
    loading,
    error,
    notificationList: data?.notificationList,
    hasUnread: data?.hasUnread,
    ...pager,
  };
}
