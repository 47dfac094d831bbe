import { getBridge, isDesktopApp } from 'lib/bridge';

/** Reloads the client, whether it runs in a browser, the phone app or the desktop shell. */
export function reload() {
  getBridge()?.splashScreen?.show();
  if (isDesktopApp()) window.desktopShell?.send('refresh-app', { params: {} });
  else window.location.reload();
}
