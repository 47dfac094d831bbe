/** Session keys, main domain, request headers and the small functions around them. */

export { appendParamToUrl, isOnServer } from 'lib/address';
export { isDesktopApp } from 'lib/bridge';
export { getDevice } from 'lib/device';
export { getAuthHeaders } from 'lib/session/headers';
export {
  clearAllAuthCookies,
  clearCookies,
  clearStaleSession,
  dropHeaderCache,
  getCookie,
  getSessionKey,
  getSharedKey,
  isLoggedIn,
  ORIGINAL_KEYS,
  setCookie,
  syncCookiesToLocalStorage,
} from 'lib/session/keys';
export {
  adjustDomainForBranchTesting,
  clearMainDomain,
  getMainDomain,
  isGenericNativeApp,
  setMainDomain,
} from 'lib/session/mainDomain';
export { reload } from 'lib/session/reload';
export { supportsLocalStorage, supportsSessionStorage } from 'lib/session/storage';
export { getPreferredPluginServer } from './getPreferredPluginServer';
