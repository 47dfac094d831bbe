/** Session keys, main domain, request headers and the small functions around them. */

export { isDesktopApp } from 'lib/bridge';
export { getAuthHeaders } from 'lib/session/headers';
export {
  clearAllAuthCookies,
  clearCookies,
  dropHeaderCache,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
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
export { supportsLocalStorage, supportsSessionStorage } from 'lib/session/storage';
