export { useRenotifyPostUsers } from './mutations/useRenotifyPostUsers';
export { useRenotifyPostUsersWhoHaventResponded } from './mutations/useRenotifyPostUsersWhoHaventResponded';
export { useRenotifyViewerInputUsers } from './mutations/useRenotifyViewerInputUsers';
export { useAllMyUnreadNotifications } from './query/useAllMyUnreadNotifications';
export { NotificationListType, useNotificationList } from './query/useNotificationList';
export * from './subscriptions';
export * from './UnreadNotificationsContext';
