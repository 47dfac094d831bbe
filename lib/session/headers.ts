import { isNative } from 'lib/bridge';
import { getSessionKey, getSharedKey, HEADER_CACHE } from './keys';
import { sessionStore } from './storage';

export type HeaderSet = Record<string, string>;

const CLIENT_INTERFACE = '4';

/** Headers for every request: API version, phone app flag, and the session keys if signed in. */
export function getAuthHeaders(): HeaderSet {
  const cached = sessionStore()?.getItem(HEADER_CACHE);
  if (cached) return JSON.parse(cached);

  const headers: HeaderSet = { qv: CLIENT_INTERFACE };
  if (isNative()) headers['x-brivell-native'] = 'yes';
  const sessionKey = getSessionKey();
  const sharedKey = getSharedKey();
  if (sessionKey && sharedKey) {
    headers['x-ostel-session-key'] = sessionKey;
    headers['x-ostel-shared-key'] = sharedKey;
  }
  sessionStore()?.setItem(HEADER_CACHE, JSON.stringify(headers));
  return headers;
}
