import { interpretColor } from 'app/_helpers/interpretColor';
import { getBridge } from 'lib/bridge';
import { useBridgeEvent } from './useBridgeEvent';

const LIGHT_TEXT = '#ffffff';

/** Puts the web view back below the status bar after a picker or the background has moved it. */
function adjustStatusBarOverlay() {
  const { statusBar } = getBridge() ?? {};
  statusBar?.overlayWebView(true);
  statusBar?.overlayWebView(false);
}

/** Colours the status bar like the screen below it, with text that reads on that colour. */
function updateNativeStatusBar({ color }: { color: string }) {
  const { statusBar } = getBridge() ?? {};
  if (!statusBar) return;
  adjustStatusBarOverlay();
  const { contrast, hexString } = interpretColor(color);
  statusBar.setStyle(contrast === LIGHT_TEXT ? 'light' : 'default');
  statusBar.setBackgroundColor(hexString);
}

const actions = { updateNativeStatusBar, adjustStatusBarOverlay };

/** The phone's status bar; nothing happens where there is none. */
export function useUpdateNativeStatusBar() {
  useBridgeEvent('resume', adjustStatusBarOverlay);
  return actions;
}
