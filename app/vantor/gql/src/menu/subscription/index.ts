export { MENU_UPDATES } from './menuUpdates';
