import type { Member } from '../store/members';
import type { Call } from './route';

/** Authenticates by the session keys in the URL, which a phone's system browser has no cookie for. */
export function memberOfQuery({ store, query }: Call): Member | undefined {
  const key = (name: string) => query.get(name) ?? undefined;
  const session = store.sessions.find(key('session_key'), key('shared_key'));
  const member = session && store.members.get(session.memberId);
  return member?.disabled ? undefined : member;
}
