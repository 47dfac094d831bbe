import type { Member } from '../store/members';
import type { Call } from './route';

/** Authenticates by cookie, for URLs that the browser opens directly (no session headers). */
export function memberOfCookies({ store, headers: { cookie = '' } }: Call): Member | undefined {
  const { session_key, shared_key } = Object.fromEntries(
    cookie.split('; ').map((pair) => pair.split('=')),
  );
  const session = store.sessions.find(session_key, shared_key);
  const member = session && store.members.get(session.memberId);
  return member?.disabled ? undefined : member;
}
