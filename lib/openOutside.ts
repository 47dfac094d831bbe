import { isSafeAddress } from './address';
import { getBridge, isNative } from './bridge';

/**
 * Opens an address outside the client: in the phone's own browser, elsewhere in a new tab. Records and
 * launch addresses may name anything; what would run or start another app opens nothing.
 */
export function openOutside(address: string): void {
  if (!isSafeAddress(address)) return;
  if (isNative()) getBridge()?.inAppBrowser?.open(address, '_system');
  else window.open(address, '_blank', 'noopener');
}
