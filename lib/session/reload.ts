import { getBridge, isDesktopApp } from 'lib/bridge';

/** Starts the client again, in the way of the setting it runs in. */
export function reload() {
  getBridge()?.splashScreen?.show();
  if (isDesktopApp()) window.desktopShell?.send('refresh-app', { params: {} });
  else window.location.reload();
}
