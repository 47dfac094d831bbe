/*
 * Follows the session keys through the tab's storage, the browser's storage, cookies and the
 * cached request headers. `setCookie` plays the client, while raw cookies play the server or a
 * sibling site. `syncCookiesToLocalStorage` stands for the start of a page, and clearing session
 * storage for a new tab. All of these stores outlive a single test, so the keys are cleared before
 * each one.
 */
import { ostel } from 'lib/ostel';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { readCookies } from './cookies';
import { getAuthHeaders } from './headers';
import {
  arrivedSession,
  clearAllAuthCookies,
  clearStaleSession,
  getCookie,
  isLoggedIn,
  keepSessionPerTab,
  refuseArrivedSession,
  setCookie,
  syncCookiesToLocalStorage,
} from './keys';

/**
 * Bypasses `setCookie`, so the value reaches neither storage nor any escaping.
 */
const cookie = (text: string) => {
  // biome-ignore lint/suspicious/noDocumentCookie: simulates a cookie set by the server
  document.cookie = text;
};

function signIn(key: string) {
  setCookie('session_key', key);
  setCookie('shared_key', `${key}-shared`);
}

beforeEach(() => clearAllAuthCookies());
test('reads session storage, then local storage, then cookies, skipping empty values', () => {
  expect(getCookie('shared_key')).toBe(false);
  // Both "+" and "%20" are read as spaces.
  cookie('shared_key=from+a%20cookie');
  expect(getCookie('shared_key')).toBe('from a cookie');
  localStorage.setItem('shared_key', 'from the browser');
  sessionStorage.setItem('shared_key', '');
  expect(getCookie('shared_key')).toBe('from the browser');
  sessionStorage.setItem('shared_key', 'from the tab');
  expect(getCookie('shared_key')).toBe('from the tab');
});

test('a key survives a cookie round trip, even next to a malformed cookie', () => {
  // Each special character is a trap: "+" would be read as a space, "%20" would be decoded and ";"
  // would end the cookie. `writeCookie` sends a%2Bb%2520c%3Bd=e, and the reader splits at the
  // first "=" only.
  const key = 'a+b%20c;d=e';
  cookie('broken=%E0%A4%A');
  setCookie('shared_key', key);
  // Leaves the cookie as the only copy, so the value must come back through it.
  sessionStorage.clear();
  localStorage.clear();
  syncCookiesToLocalStorage();
  expect(localStorage.getItem('shared_key')).toBe(key);
});

test('signing out removes the keys from storage, cookies and headers', () => {
  signIn('one');
  // Without a domain, this is a second cookie beside the client's, and both have to go.
  cookie('session_key=left by the server; path=/');
  // This call also fills the header cache, so the next one shows that signing out empties that
  // too.
  expect(getAuthHeaders()).toMatchObject({ 'x-ostel-session-key': 'one' });
  clearAllAuthCookies();
  expect(getAuthHeaders()).toEqual({ qv: '4' });
  expect(localStorage.length).toBe(0);
  expect(readCookies().filter(([name]) => name.endsWith('_key'))).toEqual([]);
});

test.each([
  ['main_domain', null],
  ['testing_branch', null],
  ['dark-mode-enabled', null],
  ['tmp-info_message', 'set by a sibling'],
])('of the cookies, the start copies only those that the server hands over: %s', (name, copy) => {
  cookie(`${name}=set by a sibling`);
  syncCookiesToLocalStorage();
  expect(localStorage.getItem(name)).toBe(copy);
  cookie(`${name}=; max-age=0`);
});

test('cookies don’t replace a live session, nor add to it', () => {
  signIn('mine');
  for (const key of ['session_key', 'shared_key', 'original_user_id']) cookie(`${key}=theirs`);
  syncCookiesToLocalStorage();
  // Without the tab's copy, the key is read from local storage, which shows that the start did not
  // overwrite it.
  sessionStorage.clear();
  expect([getCookie('session_key'), getCookie('original_user_id')]).toEqual(['mine', false]);
  expect(arrivedSession()).toEqual({ session_key: 'theirs', shared_key: 'theirs' });
  refuseArrivedSession();
  expect(arrivedSession()).toBeUndefined();
  expect(Object.fromEntries(readCookies())).toMatchObject({ session_key: 'mine' });
});

test('of two sessions in cookies, the start keeps the older one and asks about the newer', () => {
  const session = (owner: string) => `session_key=${owner}; shared_key=${owner}`;
  // Browsers list the older of two cookies with equally long paths first. The mocked getter fixes
  // that order.
  vi.spyOn(document, 'cookie', 'get').mockReturnValue(`${session('mine')}; ${session('theirs')}`);
  syncCookiesToLocalStorage();
  expect(getCookie('session_key')).toBe('mine');
  expect(arrivedSession()?.session_key).toBe('theirs');
});

test('cookies of a single screen, which precede all others, replace no session', () => {
  // Cookies are visible only on matching paths, so the page has to be on this screen. "/calendar"
  // and "/calendar/" are different paths, which makes three narrow cookies for each key.
  window.history.replaceState(null, '', '/calendar/week');
  onTestFinished(() => window.history.replaceState(null, '', '/'));
  for (const key of ['session_key', 'shared_key']) {
    cookie(`${key}=mine; path=/`);
    for (const path of ['/calendar', '/calendar/', '/calendar/week']) {
      cookie(`${key}=theirs; path=${path}`);
    }
  }
  expect(getCookie('session_key')).toBe('theirs');
  syncCookiesToLocalStorage();
  expect(getCookie('session_key')).toBe('mine');
});

test('a full storage costs no session, and leaves no older one behind', () => {
  signIn('old');
  // The prototype is shared, so both storages refuse to write. The old keys are already stored by
  // then and must not win over the new cookies.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError');
  });
  signIn('new');
  syncCookiesToLocalStorage();
  expect(getAuthHeaders()).toMatchObject({ 'x-ostel-session-key': 'new' });
});

test('a cookie whose name only decodes to a key’s is none', () => {
  // "%73" is an escaped "s". Only values are decoded, so these names don't match.
  for (const name of ['%73ession_key', '%73hared_key']) cookie(`${name}=theirs`);
  expect(isLoggedIn()).toBe(false);
});

test('one key alone does not count as a session', () => {
  setCookie('shared_key', 'alone');
  expect(isLoggedIn()).toBe(false);
  expect(getAuthHeaders()).toEqual({ qv: '4' });
});

test("clearing a stale session keeps another tab's newer session", () => {
  signIn('newer');
  // Local storage keeps the newer keys while this tab holds dead ones. The first clearing drops
  // only the tab's copy; by the second, the newer session is the tab's own and goes as well.
  sessionStorage.setItem('session_key', 'dead');
  sessionStorage.setItem('shared_key', 'dead-shared');
  clearStaleSession();
  expect(getCookie('session_key')).toBe('newer');
  clearStaleSession();
  expect(isLoggedIn()).toBe(false);
});

test('with per-tab sessions enabled, the keys move out of local storage', () => {
  cookie('session_key=one');
  cookie('shared_key=two');
  // Copies the keys into local storage first, so that there is something to move.
  syncCookiesToLocalStorage();
  ostel().appSettings = { prefer_session_storage: 1 };
  keepSessionPerTab();
  expect(localStorage.getItem('session_key')).toBeNull();
  expect(sessionStorage.getItem('session_key')).toBe('one');
  expect(isLoggedIn()).toBe(true);
});
