import { MEMBER_ID } from 'lib/session/keys';
import { sessionStore, store } from 'lib/session/storage';
import { createPath } from 'react-router-dom';
import { history } from '../history';
import { parseJSON } from '../parseJSON';

const KEY = 'interrupted-path';

/** Call it when a session ends without the member's doing: their next sign-in leads back here. */
export function noteInterruptedPath() {
  const member = sessionStore()?.getItem(MEMBER_ID);
  store(sessionStore(), KEY, JSON.stringify([member, createPath(history.location)]));
}

export const wasInterrupted = () => Boolean(sessionStore()?.getItem(KEY));

/**
 * Leads back to where the session ended, unless the sign-in led elsewhere. On a shared device nobody
 * else learns what the member was reading.
 */
export function resumeInterruptedPath(memberId: number) {
  const noted = parseJSON(sessionStore()?.getItem(KEY));
  sessionStore()?.removeItem(KEY);
  const [member, path]: unknown[] = Array.isArray(noted) ? noted : [];
  const isTheirs = member === String(memberId) && typeof path === 'string';
  if (isTheirs && history.location.pathname === '/') void history.replace(path);
}
