export { RightDrawer } from './RightDrawer';
