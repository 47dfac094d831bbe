export { SET_SHOW_HIDE_SETTING } from './mutation/setShowHideSetting';
export { TURN_OFF_APP_SYNC } from './mutation/turnOffAppSync';
export { TURN_ON_APP_SYNC } from './mutation/turnOnAppSync';
export { GET_PENWICK_SETTINGS } from './query/getPenwickSettings';
export { GET_SHOW_HIDE_SETTINGS } from './query/getShowHideSettings';
