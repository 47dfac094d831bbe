export { GET_ALL_MY_UNREAD_NOTIFICATIONS } from './getAllMyUnreadNotifications';
export { GET_COUNT_FOR_ROOM } from './getCountForRoom';
export { GET_NOTIFICATION_LIST } from './getNotificationList';
