/** The actions that an iframe can request with postMessage. */
export const QFrameAction = {
  adjustStatusBarOverlay: 'adjustStatusBarOverlay',
  headerUpdate: 'headerUpdate',
  triggerTrainingComplete: 'triggerTrainingComplete',
} as const;
export type QFrameAction = (typeof QFrameAction)[keyof typeof QFrameAction];
