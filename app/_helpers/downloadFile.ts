import { getBridge, isDesktopApp, isNative } from 'lib/bridge';
import { openTab } from 'lib/openOutside';

/** Downloads a file through the desktop shell, the phone's system browser or a new tab. */
export function downloadFile(url: string) {
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system', 'location=yes');
  else openTab(url);
}

/** Like `downloadFile`, for a URL that a request returned: popup blockers may refuse a tab by then. */
export function downloadLate(url: string) {
  if (isDesktopApp() || isNative()) return downloadFile(url);
  openTab(url, () =>
    Object.assign(document.createElement('a'), { href: url, download: '' }).click(),
  );
}
