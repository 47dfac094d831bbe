import { useQFrameAdjustStatusBarOverlay } from 'app/plugins/qFrame';

/** Answers what framed pages ask of the frame, whatever screen they stand in. */
export function QFrameNavigator() {
  useQFrameAdjustStatusBarOverlay();
  return null;
}
