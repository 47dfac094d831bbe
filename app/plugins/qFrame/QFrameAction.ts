/** The actions that an iframe can request with postMessage. */
export const QFrameAction = {
  adjustStatusBarOverlay: 'adjustStatusBarOverlay',
  bridgewayInAppBrowserOpen: 'bridgeway.InAppBrowser.open',
  changeHash: 'changeHash',
  changeUrl: 'changeUrl',
  getDeviceInfo: 'getDeviceInfo',
  getItem: 'getItem',
  headerUpdate: 'headerUpdate',
  heightChange: 'heightChange',
  openModalPost: 'openModalPost',
  openSystemFile: 'openSystemFile',
  sendPrivateMessage: 'privateMessages.loadInMember',
  setItem: 'setItem',
  triggerTrainingComplete: 'triggerTrainingComplete',
} as const;
export type QFrameAction = (typeof QFrameAction)[keyof typeof QFrameAction];

/** A message's data. Third-party pages can send anything, so every field needs checking. */
export type QFrameMessage = Record<string, unknown>;

export type QFrameHandler = (message: { e: MessageEvent<QFrameMessage> }) => unknown;
