import { getBridge, isDesktopApp, isNative } from 'lib/bridge';

/** Downloads a file in the way of the setting: by the desktop shell, or by a browser. */
export function downloadFile(url: string) {
  if (isDesktopApp()) window.desktopShell?.send('download-btn', { url });
  else if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system', 'location=yes');
  else window.open(url, '_blank', 'noopener');
}
