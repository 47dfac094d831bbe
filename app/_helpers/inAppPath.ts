import { parseUrl } from 'lib/url';
import { matchPath, resolvePath } from 'react-router-dom';

export const SIGN_OUT = '/logout';

/** Whether the screen at a path signs the member out. The router ignores case and a final slash. */
export const isSignOut = (pathname: string) => matchPath(SIGN_OUT, pathname) !== null;

/**
 * Already an in-app path. Returned as is, because parsing it would percent-encode its spaces. Tabs,
 * line breaks and outer spaces are left out of addresses, so "/log\tout" is not what it seems.
 */
const PLAIN = /^[/?#](?![/\\\s])(\P{Cc}*[^\s\p{Cc}])?$/u;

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

/** Whether an untrusted URL would sign the member out. */
export const leadsToSignOut = (target: unknown) =>
  isSignOut(resolvePath(inAppPath(target)).pathname);
