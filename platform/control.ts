import { actorNamed, type Colleague, colleagueOf } from './colleague';
import { seedManyRooms } from './demo/manyRooms';
import { seedReports } from './demo/members';
import type { Engine } from './engine';
import type { Publish } from './events';
import { found } from './guards';
import type { Failure, LoggedRequest, Times } from './interceptor';
import { menuChanged } from './menu/menuChanged';
import type { Mail } from './store/mails';
import type { Language } from './store/organisation';
import { newPlugin } from './store/plugins';
import type { Room } from './store/rooms';

/**
 * Test controls for a platform running in the same process.
 * Operations are identified by GraphQL name ("GetMySettings") or as "POST /login.json".
 */
export interface PlatformControl {
  /** Delays the response to the next request, or to the next `times` requests. */
  delay(operation: string, ms: number, times?: Times): void;
  /** Blocks all responses until the returned function is called. Unlike a delay, it can't race. */
  hold(operation: string): () => void;
  /** Fails the next request, or the next `times` requests. Zero `times` ends an earlier failure. */
  fail(operation: string, failure?: Failure & Times): void;
  /** Every request since the start or the last reset, oldest first. */
  readonly requests: readonly LoggedRequest[];
  /** The logged requests for one operation. */
  calls(operation: string): LoggedRequest[];
  /** Fires a live event; the topic is the subscription field's name. */
  publish: Publish;
  /** Acts as another member, by username. */
  colleague(username: string): Colleague;
  /** Moves the clock for scheduled posts, newsletters, videos and sync jobs. Setting it back holds them. */
  advanceClock(seconds: number): void;
  /** Drops every open socket, simulating a lost connection. */
  dropSockets(): void;
  /** Mails that a real server would have sent, oldest first. */
  readonly mails: readonly Mail[];
  /** The last single-use link that was mailed to an address. Throws if there is none. */
  linkMailedTo(address: string): string;
  /** Makes all links mailed so far too old to use. */
  expireLinks(): void;
  /** Ends every session without notifying the clients. */
  expireSessions(): void;
  /** Patches the app settings served in the settings document. */
  settings(patch: Record<string, unknown>): void;
  /** The organisation's languages. The first one is for whoever has chosen none. */
  readonly languages: Language[];
  /** Patches the rich-text editor's toolbar layout and colours. */
  editorSettings(patch: Record<string, unknown>): void;
  /** Gives a form a second field like its first one. */
  copyFirstField(formId: number, name: string): void;
  /** Adds a member to `count` new rooms, which appear in their menu immediately. */
  addRooms(username: string, count: number): void;
  /** Adds `count` new members who report to this one. */
  addReports(username: string, count: number): void;
  /** A room's record, by name. Changing it notifies nobody. */
  room(name: string): Room;
  /** Activates a plugin for everybody, without notifying the clients. */
  addPlugin(type: string, options?: unknown): void;
  /** Restores the seed data and signs everybody out. */
  reset(): void;
}

export function controlOf(engine: Engine, dropSockets: () => void): PlatformControl {
  const { interceptor } = engine;
  interceptor.logging = true;
  return {
    delay: (operation, ms, times) => interceptor.delay(operation, ms, times),
    hold: (operation) => interceptor.hold(operation),
    fail: (operation, failure) => interceptor.fail(operation, failure),
    get requests() {
      return interceptor.requests;
    },
    calls: (operation) => interceptor.requests.filter((call) => call.operation === operation),
    publish: (topic, payload) => engine.events.publish(topic, payload),
    colleague: (username) => colleagueOf(engine, username),
    advanceClock: (seconds) => engine.scheduler.advance(seconds),
    dropSockets,
    get mails() {
      return engine.store.mails;
    },
    linkMailedTo: (address) =>
      found(
        engine.store.mails.findLast(({ to, values }) => to === address && values.link)?.values.link,
        `A link for ${address}`,
      ),
    expireLinks() {
      for (const link of engine.store.mailedLinks.values()) link.expires = 0;
    },
    expireSessions: () => engine.store.sessions.endAll(),
    settings: (patch) => void Object.assign(engine.store.organisation.settings, patch),
    get languages() {
      return engine.store.organisation.languages;
    },
    editorSettings: (patch) => void Object.assign(engine.store.editorSettings, patch),
    copyFirstField(formId, name) {
      const fields = engine.store.forms.get(formId)?.fields ?? [];
      if (fields[0]) fields.push({ ...fields[0], id: fields[0].id + fields.length, name });
    },
    addRooms(username, count) {
      const actor = actorNamed(engine, username);
      seedManyRooms(actor.store, actor.member, count);
      menuChanged(actor, [actor.member.id]);
    },
    addReports: (username, count) =>
      seedReports(engine.store, actorNamed(engine, username).member, count),
    room: (name) =>
      found(
        engine.store.rooms.find((room) => room.name === name),
        `Room ${name}`,
      ),
    addPlugin: (type, options = {}) =>
      void engine.store.plugins.add(newPlugin({ type, label: type, options })),
    reset() {
      engine.reset();
      dropSockets();
    },
  };
}
