import { forgetStoredResponses } from 'app/sw/responseStore';
import { sessionStore } from 'lib/session/storage';
import { clearStaleSession, getCookie, isLoggedIn, ORIGINAL_KEYS, setCookie } from './utils';

export interface SessionKeys {
  shared_key: string;
  session_key: string;
}

type Cleanup = () => unknown;

/** What the browser stored for the last member goes at every change, whoever else registers. */
const cleanups = new Set<Cleanup>([forgetStoredResponses]);

/**
 * Registers what must not outlive a session: a cache, a socket, a waiting timer. It runs at every
 * change of member, after the keys have changed and before anybody draws for the next one.
 */
export function onSessionChange(cleanup: Cleanup) {
  cleanups.add(cleanup);
  return () => void cleanups.delete(cleanup);
}

/**
 * The one step that every sign-in, sign-out and switch of member takes: the keys change, and with
 * them everything the last session left behind. Without keys the session ends; what another tab has
 * signed in since stays.
 */
export async function sessionChanged(keys: SessionKeys | null) {
  if (keys) {
    setCookie('session_key', keys.session_key);
    setCookie('shared_key', keys.shared_key);
  } else {
    clearStaleSession();
  }
  await Promise.allSettled([...cleanups].map(async (cleanup) => cleanup()));
}

/**
 * Whether a member is signed in when the client starts. From here on this tab keeps to that session,
 * even when another tab changes the member that both of them read.
 */
export function resumeSession() {
  if (!isLoggedIn()) return false;
  for (const key of ['shared_key', 'session_key', ...ORIGINAL_KEYS]) {
    const value = getCookie(key);
    if (value) sessionStore()?.setItem(key, value);
  }
  return true;
}
