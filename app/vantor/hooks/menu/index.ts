export { useAddLinkToFavorites } from './mutations/useAddLinkToFavorites';
export { useRemoveLinkFromFavorites } from './mutations/useRemoveLinkFromFavorites';
export { useToggleCategoryOpenState } from './mutations/useToggleCategoryOpenState';
export { useUpdateMenuFromEdit } from './mutations/useUpdateMenuFromEdit';
export { useAllMenuLinks } from './query/useAllMenuLinks';
export { useMenu } from './query/useMenu';
export { useMenuUpdates } from './subscriptions/useMenuUpdates';
