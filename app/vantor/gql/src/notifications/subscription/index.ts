export { NOTIFICATION_LIST_HAS_BEEN_READ } from './notificationListHasBeenRead';
export { NOTIFICATION_LIST_HAS_NEW_POST } from './notificationListHasNewPost';
export { NOTIFY_USER } from './notifyUser';
export { UNREAD_POST_COUNT_UPDATE } from './unreadPostCountUpdate';
