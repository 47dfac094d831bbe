export { BADGE_DETAILS_FIELDS } from './badgeDetailsFields';
