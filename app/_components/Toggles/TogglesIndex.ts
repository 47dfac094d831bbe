export { Toggle } from './Toggle';
export { ToggleContextProvider, TogglePanel, useToggleContext } from './ToggleContext';
export { ToggleHeader } from './ToggleHeader';
export { Toggles } from './Toggles';
