import { randomBytes } from 'node:crypto';
import { secondsNow } from '../clock';

export interface Session {
  sessionKey: string;
  sharedKey: string;
  memberId: number;
  /** The administrator's own session, when this one acts as another member. */
  original?: Session;
}

const KEY_BYTES = 24;
const newKey = () => randomBytes(KEY_BYTES).toString('hex');

/** Who is signed in, by session key. */
export class Sessions {
  readonly bySessionKey = new Map<string, Session>();
  /** Each member's first and latest sign-in in Unix seconds, by member id. */
  readonly activity = new Map<number, { first: number; last: number }>();

  start(memberId: number, original?: Session): Session {
    if (!original) {
      const last = secondsNow();
      this.activity.set(memberId, { first: this.activity.get(memberId)?.first ?? last, last });
    }
    const session = { sessionKey: newKey(), sharedKey: newKey(), memberId, original };
    this.bySessionKey.set(session.sessionKey, session);
    return session;
  }

  /** The active session for a key pair. Both keys must match. */
  find(sessionKey?: string | null, sharedKey?: string | null): Session | undefined {
    const session = sessionKey ? this.bySessionKey.get(sessionKey) : undefined;
    return session?.sharedKey === sharedKey ? session : undefined;
  }

  /** For plugin servers, which identify a visitor by the shared key alone. */
  findByShared(sharedKey: string | null): Session | undefined {
    return [...this.bySessionKey.values()].find((session) => session.sharedKey === sharedKey);
  }

  isLive({ sessionKey }: Session): boolean {
    return this.bySessionKey.has(sessionKey);
  }

  /** Also ends the sessions in which its member acts as somebody else. */
  end(session: Session): void {
    this.bySessionKey.delete(session.sessionKey);
    for (const acting of this.bySessionKey.values()) {
      if (acting.original === session) this.bySessionKey.delete(acting.sessionKey);
    }
  }

  endAllOf(memberId: number, { except }: { except?: Session } = {}): void {
    for (const session of this.bySessionKey.values()) {
      // Also ends the sessions in which this member acts as somebody else.
      const isTheirs = session.memberId === memberId || session.original?.memberId === memberId;
      if (isTheirs && session !== except && session !== except?.original) this.end(session);
    }
  }

  /** Ends the sessions in which this member acts as somebody else. */
  endActingOf(memberId: number): void {
    for (const session of this.bySessionKey.values()) {
      if (session.original?.memberId === memberId) this.end(session);
    }
  }

  endAll(): void {
    this.bySessionKey.clear();
  }
}
