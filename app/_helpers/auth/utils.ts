/** Helpers for session keys, the main domain and request headers. */

export { getAuthHeaders } from 'lib/session/headers';
export {
  clearAllAuthCookies,
  clearCookies,
  clearSignedOutSession,
  dropHeaderCache,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
  keepSessionInTab,
  ORIGINAL_KEYS,
  setCookie,
  syncCookiesToLocalStorage,
} from 'lib/session/keys';
export {
  clearMainDomain,
  getMainDomain,
  isGenericNativeApp,
  setMainDomain,
} from 'lib/session/mainDomain';
export { reload } from 'lib/session/reload';

export { appendParamToUrl, isOnServer } from 'lib/url';
