export { ADD_BADGE_TO_MULTIPLE_USERS } from './addBadgeToMultipleUsers';
export { ADD_BADGE_TO_USER } from './addBadgeToUser';
export { CREATE_BADGE } from './createBadge';
export { DELETE_BADGE } from './deleteBadge';
export { HIDE_BADGE_FROM_PROFILE } from './hideBadgeFromProfile';
export { REMOVE_BADGE_FROM_USER } from './removeBadgeFromUser';
export { SHOW_BADGE_IN_PROFILE } from './showBadgeInProfile';
export { UPDATE_BADGE } from './updateBadge';
