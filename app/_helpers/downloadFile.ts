import { getBridge, isDesktopApp, isNative } from 'lib/bridge';

/** Downloads a file through the desktop shell, the phone's system browser or a new tab. */
export function downloadFile(url: string) {
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system', 'location=yes');
  else window.open(url, '_blank', 'noopener');
}
