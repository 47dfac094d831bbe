import { parseAddress } from 'lib/address';

/** Written as the client writes its own. Taken apart, such an address would lose its blanks. */
const PLAIN = /^[/?#](?![/\\\s])/;

/**
 * The address inside the client that a record, a notification or a framed page names; "/" for none and
 * for one that leads out.
 */
export function inAppAddress(address: unknown): string {
  const text = String(address || '/');
  if (PLAIN.test(text)) return text;
  const root = new URL('/', window.location.href);
  const url = parseAddress(text, root.href);
  if (url?.protocol !== root.protocol || url.host !== root.host) return '/';
  return url.pathname.replace(/^\/+/, '/') + url.search + url.hash;
}
