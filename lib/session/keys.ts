import { isInAppBrowser } from 'lib/bridge';
import { ostel } from 'lib/ostel';
import { expireCookie, expireNarrowCookies, readCookies, writeCookie } from './cookies';
import { anyLocalStore, localStore, sessionStore, store } from './storage';

/** The two texts that a session consists of. */
export interface SessionKeys {
  shared_key: string;
  session_key: string;
}

export const HEADER_CACHE = '_HEADERS';
/** Session storage only: the id of this tab's member. */
export const MEMBER_ID = 'tab_member_id';
const SESSION_KEYS = ['shared_key', 'session_key'];

/** An administrator's own session and member id, saved while impersonating another member. */
export const ORIGINAL_KEYS = ['original_shared_key', 'original_session_key', 'original_user_id'];

/** What belongs to one session, and is never mixed with another's. */
const OF_SESSION = [...SESSION_KEYS, ...ORIGINAL_KEYS];
const isOfSession = (key: string) => OF_SESSION.includes(key);

/** Other cookies that the server's pages leave for the next start of the client. */
const HANDED_OVER = [
  'tmp-sso-redirect',
  'tmp-oauth2-redirect',
  'tmp-oauth2-redirect-wo-keys',
  'tmp-info_message',
];

/** Keys to clear when a session ends, in order of removal. */
const ALL_AUTH_KEYS = [
  ...OF_SESSION,
  'store',
  'tmpnativebackloadurl',
  'main_domain',
  'tmp-redirect',
  'tmp-info_message',
  MEMBER_ID,
];

/** The cached headers contain the session keys, so call this whenever a key changes. */
export const dropHeaderCache = () => sessionStore()?.removeItem(HEADER_CACHE);

/** The oldest of that name, if there are several. */
const cookieOf = (key: string) => readCookies().find(([name]) => name === key)?.[1];

type Read = (key: string) => string | null | undefined;

const inTab: Read = (key) => sessionStore()?.getItem(key);
const inBrowser: Read = (key) => localStore()?.getItem(key);
const inAnyBrowser: Read = (key) => anyLocalStore()?.getItem(key);

/**
 * Reads a value from session storage, then local storage, then cookies. All keys of a session come
 * from the same place.
 */
export function getCookie(key: string): string | false {
  const places = [inTab, inBrowser, cookieOf];
  const home = isOfSession(key) && places.find((read) => read('session_key'));
  if (home) return home(key) || false;
  return inTab(key) || inBrowser(key) || (cookieOf(key) ?? false);
}

export function setCookie(key: string, value: string) {
  dropHeaderCache();
  store(localStore(), key, value);
  store(sessionStore(), key, value);
  expireCookie(key);
  writeCookie(key, value);
}

export function storeSession({ session_key, shared_key }: SessionKeys) {
  setCookie('session_key', session_key);
  setCookie('shared_key', shared_key);
}

export function clearCookies(keys: string[]) {
  dropHeaderCache();
  for (const key of keys) {
    try {
      anyLocalStore()?.removeItem(key);
      sessionStore()?.removeItem(key);
      expireCookie(key);
    } catch (error) {
      console.log(`error while removing cookie [${key}] [${(error as Error).message}]`);
    }
  }
}

export const clearAllAuthCookies = () => clearCookies(ALL_AUTH_KEYS);

/**
 * Clears the tab's session. Another tab may have signed in since, so local storage and cookies are
 * cleared only if the session in them has the same `name`.
 */
function clearSession(name: (read: Read | typeof getCookie) => unknown) {
  const shared = [inAnyBrowser, cookieOf].find((read) => read('session_key'));
  if (!shared || name(shared) === name(getCookie)) return clearAllAuthCookies();
  dropHeaderCache();
  for (const key of ALL_AUTH_KEYS) sessionStore()?.removeItem(key);
}

/** Clears a session that the server no longer accepts. */
export const clearStaleSession = () => clearSession((read) => read('session_key'));

/** Clears a session after a sign-out, together with those in which its member acts as another. */
export const clearSignedOutSession = () =>
  clearSession((read) => read('original_session_key') || read('session_key'));

/**
 * Copies what server pages have left in cookies into storage. A session that is stored already
 * stays, and so does the older one of two in cookies: see `arrivedSession`.
 */
export function syncCookiesToLocalStorage() {
  const isReplaced = isInAppBrowser();
  const hasSession = SESSION_KEYS.every(inBrowser) && !isReplaced;
  for (const key of OF_SESSION) expireNarrowCookies(key);
  const cookies = readCookies();
  // Of two with one name, the last one stays.
  for (const [key, value] of isReplaced ? cookies : cookies.reverse()) {
    const isCopied = HANDED_OVER.includes(key) || (!hasSession && isOfSession(key));
    if (isCopied) store(localStore() ?? sessionStore(), key, value);
  }
}

/**
 * The session that a sign-in page has left in cookies while another is in use. Any site below the
 * same domain can leave one too, so the member decides.
 */
export function arrivedSession(): SessionKeys | undefined {
  // Of two cookies with one name, the browser lists the newer one last.
  const { session_key, shared_key } = Object.fromEntries(readCookies());
  const isUsed = (key: string, value: string) => value === (inBrowser(key) || cookieOf(key));
  if (!session_key || !shared_key) return undefined;
  if (isUsed('session_key', session_key) || isUsed('shared_key', shared_key)) return undefined;
  return { session_key, shared_key };
}

/** Replaces an arrived session's cookies by those of the session that all tabs share. */
export function refuseArrivedSession() {
  for (const key of SESSION_KEYS) {
    const value = inBrowser(key) || cookieOf(key);
    expireCookie(key);
    if (value) writeCookie(key, value);
  }
}

/** Copies the session to session storage: this tab stays on it, even if another one switches. */
export function keepSessionInTab() {
  const values = OF_SESSION.map((key) => [key, getCookie(key)] as const);
  for (const [key, value] of values) if (value) store(sessionStore(), key, value);
}

/**
 * Moves the session keys from local storage to session storage. Needed because startup copies
 * cookies to local storage before the settings say whether sessions are per tab.
 */
export function keepSessionPerTab() {
  keepSessionInTab();
  for (const key of OF_SESSION) anyLocalStore()?.removeItem(key);
  dropHeaderCache();
}

export const getSharedKey = () => getCookie('shared_key');
export const getSessionKey = () => getCookie('session_key');

/** Who uses this tab, also while they act as another member. */
export const memberOfTab = () => getCookie('original_user_id') || inTab(MEMBER_ID);

/** The sessions that end with a sign-out: first the one that the member signed in with. */
export function sessionsOfTab(): SessionKeys[] {
  const keysOf = (prefix: string) => ({
    shared_key: getCookie(`${prefix}shared_key`) || '',
    session_key: getCookie(`${prefix}session_key`) || '',
  });
  return [keysOf('original_'), keysOf('')].filter(({ session_key }) => session_key);
}

/** Signed in means that both keys are known. */
export const isLoggedIn = () => Boolean(getSharedKey() && getSessionKey());

ostel().getCookie = getCookie;
