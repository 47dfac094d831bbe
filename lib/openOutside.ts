import { getBridge, isNative } from './bridge';
import { isSafeUrl } from './url';

/**
 * Opens a URL in a new tab, or in the system browser in the phone app. URLs from server data and
 * deep links are untrusted, so unsafe schemes are ignored.
 */
export function openOutside(url: string): void {
  // Calendar apps subscribe to a feed through webcal.
  if (!isSafeUrl(url) && !url.startsWith('webcal://')) return;
  if (isNative()) getBridge()?.inAppBrowser?.open(url, '_system');
  else window.open(url, '_blank', 'noopener');
}
