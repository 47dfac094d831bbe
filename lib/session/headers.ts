import { isNative } from 'lib/bridge';
import { getSessionKey, getSharedKey, HEADER_CACHE, type SessionKeys } from './keys';
import { sessionStore, store } from './storage';

export type HeaderSet = Record<string, string>;

const CLIENT_INTERFACE = '4';

/** The headers that name a session. */
export const sessionHeaders = ({ session_key, shared_key }: SessionKeys): HeaderSet => ({
  'x-ostel-session-key': session_key,
  'x-ostel-shared-key': shared_key,
});

/** Headers for every request: API version, phone app flag, and the session keys if signed in. */
export function getAuthHeaders(): HeaderSet {
  const cached = sessionStore()?.getItem(HEADER_CACHE);
  if (cached) return JSON.parse(cached);

  const headers: HeaderSet = { qv: CLIENT_INTERFACE };
  if (isNative()) headers['x-brivell-native'] = 'yes';
  const session_key = getSessionKey();
  const shared_key = getSharedKey();
  if (session_key && shared_key) {
    Object.assign(headers, sessionHeaders({ session_key, shared_key }));
  }
  store(sessionStore(), HEADER_CACHE, JSON.stringify(headers));
  return headers;
}
