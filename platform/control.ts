import { actorNamed, type Colleague, colleagueOf } from './colleague';
import { seedManyRooms } from './demo/manyRooms';
import type { Engine } from './engine';
import { menuChanged } from './menu/menuChanged';
import type { Mail } from './store';
import type { Failure, LoggedRequest, Times } from './switches';

/**
 * What tests may do to a running platform, in the same process.
 * Operations are named as GraphQL names them ("GetMySettings") or as "POST /login.json".
 */
export interface PlatformControl {
  /** Holds back the answers of the next call, or of as many as told. */
  delay(operation: string, ms: number, times?: Times): void;
  /** Holds back every answer until the function that it gives is called: no clock to race against. */
  hold(operation: string): () => void;
  /** Lets the next call fail, or as many as told. */
  fail(operation: string, failure?: Failure & Times): void;
  /** Every call since the start or the last reset, oldest first. */
  readonly requests: readonly LoggedRequest[];
  /** The calls of one operation among them. */
  calls(operation: string): LoggedRequest[];
  /** Fires a live event; the topic is the subscription field's name. */
  publish(topic: string, payload: unknown): void;
  /** Somebody else at work at the same time, by user name. */
  colleague(username: string): Colleague;
  /** Cuts every open socket, as a lost connection would. */
  dropSockets(): void;
  /** Mails that a real server would have sent, oldest first. */
  readonly mails: readonly Mail[];
  /** Ends every session without a word to the clients. */
  expireSessions(): void;
  /** Changes app settings of the settings document. */
  settings(patch: Record<string, unknown>): void;
  /** Puts a member into so many new rooms, which all appear in the menu at once. */
  addRooms(username: string, count: number): void;
  /** Starts afresh, with the seed's data and nobody signed in. */
  reset(): void;
}

export function controlOf(engine: Engine, dropSockets: () => void): PlatformControl {
  const { switches } = engine;
  switches.logging = true;
  return {
    delay: (operation, ms, times) => switches.delay(operation, ms, times),
    hold: (operation) => switches.hold(operation),
    fail: (operation, failure) => switches.fail(operation, failure),
    get requests() {
      return switches.requests;
    },
    calls: (operation) => switches.requests.filter((call) => call.operation === operation),
    publish: (topic, payload) => engine.events.publish(topic, payload),
    colleague: (username) => colleagueOf(engine, username),
    dropSockets,
    get mails() {
      return engine.store.mails;
    },
    expireSessions: () => engine.store.sessions.endAll(),
    settings: (patch) => void Object.assign(engine.store.organisation.settings, patch),
    addRooms(username, count) {
      const actor = actorNamed(engine, username);
      seedManyRooms(actor.store, actor.member, count);
      menuChanged(actor, [actor.member.id]);
    },
    reset() {
      engine.reset();
      dropSockets();
    },
  };
}
