import { useNativeContext } from 'app/native/NativeContext';
import { QFrameAction } from './QFrameAction';
import { useQFrame } from './useQFrame';

/** Lets a framed page put the phone's status bar back in its place. */
export function useQFrameAdjustStatusBarOverlay() {
  const { adjustStatusBarOverlay } = useNativeContext();
  useQFrame(QFrameAction.adjustStatusBarOverlay, adjustStatusBarOverlay);
}
