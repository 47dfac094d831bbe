import { isOwnServer } from 'app/_helpers/auth/isOwnServer';
import {
  appendParamToUrl,
  clearCookies,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
} from 'app/_helpers/auth/utils';
import { leadsToSignOut } from 'app/_helpers/inAppPath';
import { parseUrl } from 'lib/url';

export const WITH_KEYS = 'tmp-oauth2-redirect';
const WITHOUT_KEYS = 'tmp-oauth2-redirect-wo-keys';

/** Only http(s): a `javascript:` URL could steal the session. */
const isAllowed = (url: string) =>
  /^https?:$/.test(parseUrl(url, window.location.href)?.protocol ?? '') && !leadsToSignOut(url);

/** Reads and clears a redirect cookie set by a server-rendered page. */
function take(key: string) {
  const url = getCookie(key);
  if (!url) return '';
  clearCookies([key]);
  return isAllowed(url) ? url : '';
}

/** Appends the session keys to the query string, before any hash. */
function withSessionKeys(url: string) {
  const end = url.search(/#|$/);
  const keys = { shared_key: getSharedKey() || '', session_key: getSessionKey() || '' };
  return appendParamToUrl(url.slice(0, end), keys) + url.slice(end);
}

/**
 * The redirect URL left by the server's sign-in or authorisation page, or ''. Session keys are
 * only appended for the organisation's own servers.
 */
export function takePendingRedirect() {
  const withKeys = isLoggedIn() ? take(WITH_KEYS) : '';
  const unchanged = take(WITHOUT_KEYS);
  if (unchanged || !withKeys) return unchanged;
  return isOwnServer(withKeys) ? withSessionKeys(withKeys) : withKeys;
}
