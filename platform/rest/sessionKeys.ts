import type { Session } from '../store/sessions';

/** A session's keys in the response format. */
export function keysFor({ sessionKey, sharedKey }: Session) {
  return { session_key: sessionKey, shared_key: sharedKey };
}
