export { useSetShowHideSetting } from './useSetShowHideSetting';
export { useTurnOffAppSync } from './useTurnOffAppSync';
export { useTurnOnAppSync } from './useTurnOnAppSync';
