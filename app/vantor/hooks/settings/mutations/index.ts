export { useSetShowHideSetting } from './useSetShowHideSetting';
