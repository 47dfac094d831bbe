import { getBridge, isDesktopApp, isNative } from 'lib/bridge';

/** Downloads a file through the desktop shell, the phone's system browser or a new tab. */
export function downloadFile(url: string) {
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system', 'location=yes');
  else window.open(url, '_blank', 'noopener');
}

/** Like `downloadFile`, for a URL that a request returned: popup blockers may refuse a tab by then. */
export function downloadLate(url: string) {
  if (isDesktopApp() || isNative()) return downloadFile(url);
  // With "noopener" the result would be null even on success.
  const tab = window.open(url, '_blank');
  if (tab) tab.opener = null;
  else Object.assign(document.createElement('a'), { href: url, download: '' }).click();
}
