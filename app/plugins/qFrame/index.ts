export { QFrameAction } from './QFrameAction';
export { useQFrame } from './useQFrame';
export { useQFrameTriggerTrainingComplete } from './useQFrameTriggerTrainingComplete';
