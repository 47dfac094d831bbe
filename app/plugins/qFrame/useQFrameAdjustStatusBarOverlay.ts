import { useNativeContext } from 'app/native/NativeContext';
import { QFrameAction } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Lets an iframe reset the phone's status bar overlay. */
export function useQFrameAdjustStatusBarOverlay() {
  const { adjustStatusBarOverlay } = useNativeContext();
  useQFrame(QFrameAction.adjustStatusBarOverlay, adjustStatusBarOverlay);
}
