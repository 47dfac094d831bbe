export { SET_SHOW_HIDE_SETTING } from './mutation/setShowHideSetting';
export { GET_PENWICK_SETTINGS } from './query/getPenwickSettings';
export { GET_SHOW_HIDE_SETTINGS } from './query/getShowHideSettings';
