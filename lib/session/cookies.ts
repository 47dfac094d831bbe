/** Decodes a cookie. The server encodes spaces as "+"; malformed escapes are left as they are. */
function deCookie(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** The page's cookies. Names stay as they are: what another one decodes to could not be expired. */
export function readCookies(source = document.cookie): [key: string, value: string][] {
  const pairs: [string, string][] = [];
  for (const entry of source.split('; ')) {
    if (!entry) break;
    const split = entry.indexOf('=');
    const name = split < 0 ? entry : entry.slice(0, split);
    pairs.push([name, split < 0 ? '' : deCookie(entry.slice(split + 1))]);
  }
  return pairs;
}

function cookieScope() {
  const secure = window.location.protocol === 'https:';
  return {
    domain: `${secure ? '.' : ''}${window.location.hostname}`,
    marker: secure ? 'secure' : '',
    // Browsers drop a SameSite=None cookie that is not secure.
    sameSite: secure ? 'None' : 'Lax',
  };
}

/** Escapes only what would not survive a round trip, so ordinary keys are sent unchanged. */
const escapeValue = (value: string) => value.replace(/[%+;]/g, encodeURIComponent);

export function writeCookie(key: string, value: string) {
  const { domain, marker, sameSite } = cookieScope();
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in web views
  document.cookie = `${key}=${escapeValue(value)}; path=/ ; domain=${domain} ; ${marker}; SameSite=${sameSite};`;
}

/**
 * Expires the client's domain cookie of that name, the server's host-only one, and those that other
 * sites have set for a domain above this host. Over https, each may have a partitioned twin, which
 * browsers keep separately.
 */
export function expireCookie(key: string, path = '/') {
  const expired = `${key}=; path=${path} ; expires=Thu, 01 Jan 1970 00:00:01 GMT;`;
  const labels = window.location.hostname.split('.');
  const domains = labels.map((_, index) => `domain=${labels.slice(index).join('.')} ;`);
  const { marker } = cookieScope();
  for (const domain of ['', ...domains]) {
    for (const kind of marker ? [marker, `${marker}; Partitioned`] : ['']) {
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in web views
      document.cookie = `${expired} ${domain} ${kind}`;
    }
  }
}

/**
 * Expires the cookies of that name that are for the current screen alone. Browsers list them before
 * those for the whole host, which are the only ones that the client and the server set.
 */
export function expireCookieOfScreen(key: string) {
  const { pathname } = window.location;
  for (const { index, 0: part } of pathname.matchAll(/[^/]+/g)) {
    const path = pathname.slice(0, index + part.length);
    expireCookie(key, path);
    expireCookie(key, `${path}/`);
  }
}
