import { isNative } from 'lib/bridge';
import { openOutside } from 'lib/openOutside';

/** Opens an address outside the client. In a browser the answer cancels the link's own click. */
export function openExternalLink(url: string): false | undefined {
  openOutside(url);
  return isNative() ? undefined : false;
}
