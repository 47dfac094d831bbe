export { NOTIFY_USER_IS_ONLINE } from './mutation/notifyUserIsOnline';
export { GET_MEMBER_PROFILE } from './query/getMemberProfile';
export { GET_ONLINE_USERS } from './query/getOnlineUsers';
export { GET_USER } from './query/getUser';
export { GET_USER_AUTH_TYPE } from './query/getUserAuthType';
export { GET_USERS_BY_IDS } from './query/getUsersByIds';
export { USER_ONLINE_NOTIFICATION } from './subscription/userOnlineNotification';
