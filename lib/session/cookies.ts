/** Decodes a cookie. The server encodes spaces as "+"; malformed escapes are left as they are. */
function deCookie(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** The page's cookies as decoded pairs. */
export function readCookies(source = document.cookie): [key: string, value: string][] {
  const pairs: [string, string][] = [];
  for (const entry of source.split('; ')) {
    if (!entry) break;
    const split = entry.indexOf('=');
    const name = split < 0 ? entry : entry.slice(0, split);
    pairs.push([deCookie(name), split < 0 ? '' : deCookie(entry.slice(split + 1))]);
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

/** Expires both the client's domain cookie and the server's host-only cookie of that name. */
export function expireCookie(key: string, domain = cookieScope().domain) {
  const expired = `${key}=; path=/ ; expires=Thu, 01 Jan 1970 00:00:01 GMT;`;
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in web views
  document.cookie = `${expired} domain=${domain} ; ${cookieScope().marker}`;
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in web views
  document.cookie = expired;
}

/** Also expires the cookies of that name that other sites have set for a domain above this host. */
export function expireCookieEverywhere(key: string) {
  const labels = window.location.hostname.split('.');
  for (const index of labels.keys()) expireCookie(key, labels.slice(index).join('.'));
}
