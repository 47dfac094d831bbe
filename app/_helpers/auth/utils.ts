/** Helpers for session keys, the main domain and request headers. */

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
export { appendParamToUrl, isOnServer } from 'lib/url';
export { getPreferredPluginServer } from './getPreferredPluginServer';
