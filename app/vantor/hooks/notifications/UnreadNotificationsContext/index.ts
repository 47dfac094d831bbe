export {
  useAllUnreadNotificationCounts,
  useUnreadNotificationCounts,
} from './NotificationsContext';
export { UnreadNotificationsContextProvider } from './UnreadNotificationsContextProvider';
export { type UnreadCounts, UnreadKey } from './unreadCounts';
