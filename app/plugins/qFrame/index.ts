export { QFrameAction } from './QFrameAction';
export { useQFrame } from './useQFrame';
export { useQFrameAdjustStatusBarOverlay } from './useQFrameAdjustStatusBarOverlay';
export { useQFrameTriggerTrainingComplete } from './useQFrameTriggerTrainingComplete';
