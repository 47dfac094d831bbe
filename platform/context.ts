import type { Engine } from './engine';
import type { Publish } from './events';
import type { Store } from './store';
import type { Member } from './store/members';
import type { Session } from './store/sessions';

/** Passed to every resolver: the caller, the store and the event bus. */
export interface Context {
  store: Store;
  /** The member making the request. */
  member: Member;
  session: Session;
  userAgent?: string;
  /** Fires a live event; the topic is the subscription field's name. */
  publish: Publish;
  subscribe: Engine['events']['subscribe'];
}

/** The author of a change: the requesting member, or a simulated colleague in a test. */
export type Actor = Pick<Context, 'store' | 'member' | 'publish'>;

/** Returns undefined if the session keys are invalid or the account is disabled. */
export function contextOf(engine: Engine, keys: SessionKeys): Context | undefined {
  const { store, events } = engine;
  const session = store.sessions.find(keys.sessionKey, keys.sharedKey);
  const member = session && store.members.get(session.memberId);
  if (!session || !member || member.disabled) return undefined;
  return {
    store,
    member,
    session,
    userAgent: keys.userAgent,
    publish: (topic, payload) => events.publish(topic, payload),
    // An ended session receives no more events, even while its socket is still open.
    subscribe: (topic, wanted) =>
      events.subscribe(topic, (payload) => store.sessions.isLive(session) && wanted(payload)),
  };
}

export interface SessionKeys {
  sessionKey?: string;
  sharedKey?: string;
  userAgent?: string;
}

/** Reads the session keys and user agent from request headers or a socket's connection parameters. */
export function keysOf(headers: Record<string, unknown>): SessionKeys {
  const text = (name: string) => (typeof headers[name] === 'string' ? headers[name] : undefined);
  return {
    sessionKey: text('x-ostel-session-key'),
    sharedKey: text('x-ostel-shared-key'),
    userAgent: text('user-agent'),
  };
}
