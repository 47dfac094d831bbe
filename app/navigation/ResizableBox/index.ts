export { drawerSize, RightDrawerHandle, RightHandle, SidebarRightHandle } from './handles';
export { ResizableBox } from './ResizableBox';
export { ResizeEdge } from './ResizeEdge';
