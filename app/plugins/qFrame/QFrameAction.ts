/** What a framed page may ask of the app. */
export const QFrameAction = {
  adjustStatusBarOverlay: 'adjustStatusBarOverlay',
  headerUpdate: 'headerUpdate',
  triggerTrainingComplete: 'triggerTrainingComplete',
} as const;
export type QFrameAction = (typeof QFrameAction)[keyof typeof QFrameAction];
