export { NOTIFICATION_LIST_FIELDS } from './fragments/notificationListFields';
export { RENOTIFY_POST_USERS } from './mutation/renotifyPostUsers';
export { RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED } from './mutation/renotifyPostUsersWhoHaventResponded';
export { RENOTIFY_VIEWER_INPUT_USERS } from './mutation/renotifyViewerInputUsers';
export * from './query';
export * from './subscription';
