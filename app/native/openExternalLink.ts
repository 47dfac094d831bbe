import { isNative } from 'lib/bridge';
import { openOutside } from 'lib/openOutside';

/** Opens a URL outside the app. Returns false in a browser, to cancel the link's default action. */
export function openExternalLink(url: string): false | undefined {
  openOutside(url);
  return isNative() ? undefined : false;
}
