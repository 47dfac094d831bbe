export { ADD_LINK_TO_FAVORITES } from './mutation/addLinkToFavorites';
export { REMOVE_LINK_FROM_FAVORITES } from './mutation/removeLinkFromFavorites';
export { TOGGLE_CATEGORY_OPEN_STATE } from './mutation/toggleCategoryOpenState';
export { UPDATE_MENU_FROM_EDIT } from './mutation/updateMenuFromEdit';
export { GET_MY_MENU } from './query/getMyMenu';
export * from './subscription';
