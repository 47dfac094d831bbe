import { clearAllAuthCookies, clearStaleSession, setCookie } from './utils';

export interface SessionKeys {
  shared_key: string;
  session_key: string;
}

type Cleanup = () => unknown;

const cleanups = new Set<Cleanup>();

/**
 * Registers what must not outlive a session: a cache, a socket, a waiting timer. It runs at every
 * change of member, after the keys have changed and before anybody draws for the next one.
 */
export function onSessionChange(cleanup: Cleanup) {
  cleanups.add(cleanup);
  return () => void cleanups.delete(cleanup);
}

const cleanUp = () => Promise.allSettled([...cleanups].map(async (cleanup) => cleanup()));

/**
 * The one step that every sign-in, sign-out and switch of member takes: the keys change, and with
 * them everything the last session left behind. Without keys the session ends.
 */
export async function sessionChanged(keys: SessionKeys | null) {
  if (keys) {
    setCookie('session_key', keys.session_key);
    setCookie('shared_key', keys.shared_key);
  } else {
    clearAllAuthCookies();
  }
  await cleanUp();
}

/** Ends a session that the server no longer knows. What another tab has signed in since stays. */
export async function sessionExpired() {
  clearStaleSession();
  await cleanUp();
}
