import { clearCachedResponses } from 'app/sw/responseStore';
import { MEMBER_ID, type SessionKeys, storeSession } from 'lib/session/keys';
import { sessionStore } from 'lib/session/storage';
import { clearSignedOutSession, isLoggedIn, keepSessionInTab } from './utils';

export type { SessionKeys };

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
    storeSession(keys);
  } else {
    clearSignedOutSession();
  }
  await Promise.allSettled([...cleanups].map(async (cleanup) => cleanup()));
}

/** Returns whether a member is signed in at startup, and ties this tab to their session. */
export function resumeSession() {
  if (!isLoggedIn()) return false;
  keepSessionInTab();
  return true;
}
