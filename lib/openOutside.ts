import { getBridge, isNative } from './bridge';
import { isSafeUrl, parseAnyUrl } from './url';

type Listener = (url: string) => void;

const listeners = new Set<Listener>();

/** Calls `listener` with the URL of each window that the browser has blocked. */
export function onBlockedWindow(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const reportBlocked: Listener = (url) => {
  for (const listener of listeners) listener(url);
};

/**
 * Opens a page in a new tab. Browsers allow it during a press or shortly after: if the tab is blocked, a
 * toast offers to open it, unless the caller has something better to do.
 */
export function openTab(url: string, onBlocked = reportBlocked): void {
  // With "noopener", nobody could tell whether it has opened.
  const tab = window.open(url, '_blank');
  // The page has not begun to load yet.
  if (tab) tab.opener = null;
  else onBlocked(url);
}

/**
 * Opens a URL in a new tab, or in the system browser in the phone app. URLs from server data and
 * deep links are untrusted, so unsafe schemes are ignored.
 */
export function openOutside(url: string, onBlocked?: Listener): void {
  // Calendar apps subscribe to a feed through webcal.
  if (!isSafeUrl(url) && !url.startsWith('webcal://')) return;
  if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system');
  else if (parseAnyUrl(url)?.protocol.startsWith('http')) openTab(url, onBlocked);
  // A mail or calendar program needs no tab.
  else window.open(url, '_blank', 'noopener');
}
