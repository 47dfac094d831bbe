import { clearCachedResponses } from 'app/sw/responseStore';
import { MEMBER_ID } from 'lib/session/keys';
import { sessionStore } from 'lib/session/storage';
import { clearStaleSession, getCookie, isLoggedIn, ORIGINAL_KEYS, setCookie } from './utils';

export interface SessionKeys {
  shared_key: string;
  session_key: string;
}

type Cleanup = () => unknown;

/** The previous member's cached responses are always cleared. */
const cleanups = new Set<Cleanup>([clearCachedResponses]);

/**
 * Registers a cleanup for state that must not outlive a session: a cache, a socket, a timer. It
 * runs on every session change, after the keys are updated and before the next member's UI renders.
 */
export function onSessionChange(cleanup: Cleanup) {
  cleanups.add(cleanup);
  return () => void cleanups.delete(cleanup);
}

/**
 * Called on every sign-in, sign-out and member switch: updates the session keys and runs the
 * cleanups. `null` ends this tab's session, but not one that another tab has started since.
 */
export async function sessionChanged(keys: SessionKeys | null) {
  if (keys) {
    sessionStore()?.removeItem(MEMBER_ID);
    setCookie('session_key', keys.session_key);
    setCookie('shared_key', keys.shared_key);
  } else {
    clearStaleSession();
  }
  await Promise.allSettled([...cleanups].map(async (cleanup) => cleanup()));
}

/**
 * Returns whether a member is signed in at startup, and copies the keys to session storage so that
 * this tab stays on that session even if another tab switches members.
 */
export function resumeSession() {
  if (!isLoggedIn()) return false;
  for (const key of ['shared_key', 'session_key', ...ORIGINAL_KEYS]) {
    const value = getCookie(key);
    if (value) sessionStore()?.setItem(key, value);
  }
  return true;
}
