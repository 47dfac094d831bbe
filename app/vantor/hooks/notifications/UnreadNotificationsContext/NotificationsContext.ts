import { createContext, useContext, useMemo } from 'react';
import { shownCount, type UnreadCounts } from './unreadCounts';

/** The unread counts, kept up to date by `UnreadNotificationsContextProvider`. */
export const NotificationsContext = createContext<{ unreadCounts: UnreadCounts }>({
  unreadCounts: {},
});

/** All of the member's unread counts. */
export const useAllUnreadNotificationCounts = () => useContext(NotificationsContext);

/** One unread count as it is shown: a number, or "99+" for more. */
export function useUnreadNotificationCounts(key: string) {
  const { unreadCounts } = useAllUnreadNotificationCounts();
  return useMemo(() => ({ unreadCount: shownCount(unreadCounts[key]) }), [unreadCounts, key]);
}
