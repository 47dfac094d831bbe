import { getBridge, isNative } from 'lib/bridge';

/** Opens an address outside the client. In a browser the answer cancels the link's own click. */
export function openExternalLink(url: string): false | undefined {
  if (isNative()) {
    getBridge()?.inAppBrowser?.open(url, '_system');
    return undefined;
  }
  window.open(url, '_blank', 'noopener');
  return false;
}
