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

const isSet = (key: string) => readCookies().some(([name]) => name === key);

/** The paths that a cookie of the current screen may have: for "/a/b", "/", "/a", "/a/" and so on. */
function cookiePaths() {
  const { pathname } = window.location;
  const ends = [...pathname.matchAll(/[^/]+/g)].map(({ index, 0: part }) => index + part.length);
  const paths = ends.map((end) => pathname.slice(0, end));
  return ['/', ...paths.flatMap((path) => [path, `${path}/`])];
}

/**
 * Expires all cookies of that name: the server's, the client's, and those that other sites have set
 * for a domain above this host. Over https, each may have a partitioned twin, which browsers keep
 * separately. In another site's frame they take only writes that say "SameSite=None". Writing cookies
 * is slow, so it stops once none is left.
 */
export function expireCookie(key: string, paths = cookiePaths()) {
  const { marker, sameSite } = cookieScope();
  const labels = window.location.hostname.split('.');
  const domains = labels.map((_, index) => `domain=${labels.slice(index).join('.')} ;`);
  const kinds = marker ? [marker, `${marker}; Partitioned`] : [''];
  const scopes = ['', ...domains].flatMap((domain) => kinds.map((kind) => `${domain} ${kind}`));
  for (const scope of paths.flatMap((path) => scopes.map((scope) => `path=${path} ; ${scope}`))) {
    if (!isSet(key)) return;
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie store interface is missing in web views
    document.cookie = `${key}=; expires=Thu, 01 Jan 1970 00:00:01 GMT; ${scope}; SameSite=${sameSite}`;
  }
}

/**
 * Of several cookies of one name, expires those for the current screen alone. Browsers list them
 * before those for the whole host, which are the only ones that the client and the server set.
 */
export function expireNarrowCookies(key: string) {
  const hasSeveral = readCookies().filter(([name]) => name === key).length > 1;
  if (hasSeveral) expireCookie(key, cookiePaths().slice(1));
}
