export { DrawerContextProvider, useDrawerContext } from './DrawerContext';
export { RightDrawerType } from './RightDrawerType';
