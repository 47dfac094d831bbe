export { GET_ALL_BADGES } from './getAllBadges';
export { GET_BADGE_DETAILS } from './getBadgeDetails';
