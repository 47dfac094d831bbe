export { QFrameAction } from './QFrameAction';
export { useQFrame } from './useQFrame';
