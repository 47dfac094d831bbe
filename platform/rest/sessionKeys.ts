import type { Session } from '../store/sessions';

/** A session's keys as clients are given them. */
export function keysFor({ sessionKey, sharedKey }: Session) {
  return { session_key: sessionKey, shared_key: sharedKey };
}
