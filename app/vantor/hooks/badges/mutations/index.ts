export { useAddBadgeToMultipleUsers } from './useAddBadgeToMultipleUsers';
export { useAddBadgeToUser } from './useAddBadgeToUser';
export { useCreateBadge } from './useCreateBadge';
export { useDeleteBadge } from './useDeleteBadge';
export { useHideBadgeFromProfile } from './useHideBadgeFromProfile';
export { useRemoveBadgeFromUser } from './useRemoveBadgeFromUser';
export { useShowBadgeInProfile } from './useShowBadgeInProfile';
export { useUpdateBadge } from './useUpdateBadge';
