import { actorNamed, colleagueOf } from './colleague';
import { Engine } from './engine';
import { runOperation } from './graphql/operation';
import type { Payload, Topic } from './resolvers/types';

/** A platform without an HTTP server, for testing a single domain. */
export function inProcess() {
  const engine = new Engine('http://127.0.0.1', 'http://localhost');
  const { store, events } = engine;
  const published: { topic: Topic; payload: unknown }[] = [];
  const publish = events.publish.bind(events);
  events.publish = (topic, payload) => {
    published.push({ topic, payload });
    publish(topic, payload);
  };

  const run = (username: string, query: string, variables: Record<string, unknown> = {}) => {
    const { sessionKey, sharedKey } = store.sessions.start(actorNamed(engine, username).member.id);
    const headers = { 'x-ostel-session-key': sessionKey, 'x-ostel-shared-key': sharedKey };
    return runOperation(engine, { query, variables }, headers);
  };

  return {
    store,
    actor: (username: string) => actorNamed(engine, username),
    colleague: (username: string) => colleagueOf(engine, username),
    advanceClock: (seconds: number) => engine.scheduler.advance(seconds),
    /** Runs an operation as this member and returns its first field. Rejects on errors. */
    async request(username: string, query: string, variables?: Record<string, unknown>) {
      const result = await run(username, query, variables);
      if (Symbol.asyncIterator in result) throw new Error('A subscription has no single result');
      if (result.errors?.[0]) throw result.errors[0];
      const [value] = Object.values(result.data ?? {});
      return typeof value === 'string' ? JSON.parse(value) : value;
    },
    /** Subscribes as this member. The returned array fills up as events arrive. */
    async subscribe(username: string, query: string) {
      const received: unknown[] = [];
      const result = await run(username, query);
      if (!(Symbol.asyncIterator in result)) throw result.errors?.[0];
      void (async () => {
        for await (const { data } of result) received.push(data);
      })();
      return received;
    },
    /** The payloads published on a topic so far. */
    publishedOn: <T extends Topic>(topic: T) =>
      published
        .filter((event) => event.topic === topic)
        .map(({ payload }) => payload as Payload<T>),
  };
}
