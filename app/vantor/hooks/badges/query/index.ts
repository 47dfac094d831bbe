export { useAllBadges } from './useAllBadges';
export { useBadgeDetails } from './useBadgeDetails';
