import { parseUrl } from 'lib/url';

/** Already an in-app path. Returned as is, because parsing it would percent-encode its spaces. */
const PLAIN = /^[/?#](?![/\\\s])/;

/**
 * Turns an untrusted URL (from a record, a notification or an iframe) into an in-app path.
 * Returns "/" if it is missing or external.
 */
export function inAppPath(target: unknown): string {
  const text = String(target || '/');
  if (PLAIN.test(text)) return text;
  const root = new URL('/', window.location.href);
  const url = parseUrl(text, root.href);
  if (url?.protocol !== root.protocol || url.host !== root.host) return '/';
  return url.pathname.replace(/^\/+/, '/') + url.search + url.hash;
}
