import { getBridge, isNative } from './bridge';

/** Opens an address outside the client: in the phone's own browser, elsewhere in a new tab. */
export function openOutside(address: string): void {
  if (isNative()) getBridge()?.inAppBrowser?.open(address, '_system');
  else window.open(address, '_blank', 'noopener');
}
