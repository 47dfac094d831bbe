import { ostel } from 'lib/ostel';
import { expireCookie, readCookies, writeCookie } from './cookies';
import { anyLocalStore, localStore, sessionStore } from './storage';

export const HEADER_CACHE = '_HEADERS';
/** Session storage only: the id of this tab's member. */
export const MEMBER_ID = 'tab_member_id';
const SESSION_KEYS = ['shared_key', 'session_key'];

/** An administrator's own session and member id, saved while impersonating another member. */
export const ORIGINAL_KEYS = ['original_shared_key', 'original_session_key', 'original_user_id'];

/** Keys to clear when a session ends, in order of removal. */
const ALL_AUTH_KEYS = [
  ...SESSION_KEYS,
  ...ORIGINAL_KEYS,
  'store',
  'tmpnativebackloadurl',
  'main_domain',
  'tmp-redirect',
  'tmp-info_message',
  MEMBER_ID,
];

/** The cached headers contain the session keys, so call this whenever a key changes. */
export const dropHeaderCache = () => sessionStore()?.removeItem(HEADER_CACHE);

const cookieOf = (key: string) => readCookies().find(([name]) => name === key)?.[1];

/** Reads a value from session storage, then local storage, then cookies. */
export const getCookie = (key: string): string | false =>
  sessionStore()?.getItem(key) || localStore()?.getItem(key) || (cookieOf(key) ?? false);

export function setCookie(key: string, value: string) {
  dropHeaderCache();
  localStore()?.setItem(key, value);
  sessionStore()?.setItem(key, value);
  writeCookie(key, value);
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
 * Clears a session that the server no longer accepts. Another tab may have signed in since, so
 * local storage and cookies are cleared only if they still hold the stale keys.
 */
export function clearStaleSession() {
  // Of two cookies with one name, the browser lists the newer one last.
  const cookies = new Map(readCookies());
  const isNewer = (key: string) => {
    const shared = anyLocalStore()?.getItem(key) || cookies.get(key);
    return Boolean(shared) && shared !== getCookie(key);
  };
  if (!SESSION_KEYS.some(isNewer)) return clearAllAuthCookies();
  dropHeaderCache();
  for (const key of ALL_AUTH_KEYS) sessionStore()?.removeItem(key);
}

/** Copies cookies set by server pages into storage. */
export function syncCookiesToLocalStorage() {
  const store = localStore() ?? sessionStore();
  for (const [key, value] of readCookies()) store?.setItem(key, value);
}

/**
 * Moves the session keys from local storage to session storage. Needed because startup copies
 * cookies to local storage before the settings say whether sessions are per tab.
 */
export function keepSessionPerTab() {
  for (const key of [...SESSION_KEYS, ...ORIGINAL_KEYS]) {
    const value = sessionStore()?.getItem(key) || cookieOf(key);
    if (value) sessionStore()?.setItem(key, value);
    anyLocalStore()?.removeItem(key);
  }
  dropHeaderCache();
}

export const getSharedKey = () => getCookie('shared_key');
export const getSessionKey = () => getCookie('session_key');

/** Signed in means that both keys are known. */
export const isLoggedIn = () => Boolean(getSharedKey() && getSessionKey());

ostel().getCookie = getCookie;
