import { useQFrameAdjustStatusBarOverlay } from 'app/plugins/qFrame';

/** Handles the iframe messages that apply on every screen. */
export function QFrameNavigator() {
  useQFrameAdjustStatusBarOverlay();
  return null;
}
