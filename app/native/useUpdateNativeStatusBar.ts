import { interpretColor } from 'app/_helpers/interpretColor';
import { getBridge } from 'lib/bridge';
import { useBridgeEvent } from './useBridgeEvent';

const LIGHT_TEXT = '#ffffff';

/** Moves the web view back below the status bar; a picker or backgrounding can displace it. */
function adjustStatusBarOverlay() {
  const { statusBar } = getBridge() ?? {};
  statusBar?.overlayWebView(true);
  statusBar?.overlayWebView(false);
}

/** Sets the status bar's background, with a contrasting text colour. */
function updateNativeStatusBar({ color }: { color: string }) {
  const { statusBar } = getBridge() ?? {};
  if (!statusBar) return;
  adjustStatusBarOverlay();
  const { contrast, hexString } = interpretColor(color);
  statusBar.setStyle(contrast === LIGHT_TEXT ? 'light' : 'default');
  statusBar.setBackgroundColor(hexString);
}

const actions = { updateNativeStatusBar, adjustStatusBarOverlay };

/** Controls for the phone's status bar; no-ops where there is none. */
export function useUpdateNativeStatusBar() {
  useBridgeEvent('resume', adjustStatusBarOverlay);
  return actions;
}
