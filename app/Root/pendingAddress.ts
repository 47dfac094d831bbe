import { isOwnServer } from 'app/_helpers/auth/isOwnServer';
import {
  appendParamToUrl,
  clearCookies,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
} from 'app/_helpers/auth/utils';
import { parseAddress } from 'lib/address';

const WITH_KEYS = 'tmp-oauth2-redirect';
const WITHOUT_KEYS = 'tmp-oauth2-redirect-wo-keys';

/** An address that runs a script must not get hold of the session. */
const isPage = (address: string) =>
  /^https?:$/.test(parseAddress(address, window.location.href)?.protocol ?? '');

/** Reads what a page of the server left, once. */
function take(key: string) {
  const address = getCookie(key);
  if (!address) return '';
  clearCookies([key]);
  return isPage(address) ? address : '';
}

/** The keys join the query, which ends where the fragment begins. */
function withSessionKeys(address: string) {
  const end = address.search(/#|$/);
  const keys = { shared_key: getSharedKey() || '', session_key: getSessionKey() || '' };
  return appendParamToUrl(address.slice(0, end), keys) + address.slice(end);
}

/**
 * Where the server's own sign-in or authorisation page wants the member to go on, or nothing. The
 * session goes along to the organisation's servers only.
 */
export function takePendingAddress() {
  const withKeys = isLoggedIn() ? take(WITH_KEYS) : '';
  const unchanged = take(WITHOUT_KEYS);
  if (unchanged || !withKeys) return unchanged;
  return isOwnServer(withKeys) ? withSessionKeys(withKeys) : withKeys;
}
