import { actorNamed, colleagueOf } from './colleague';
import { Engine } from './engine';
import { runOperation } from './graphql/operation';

/** A platform without a port, for tests of single domains. */
export function inProcess() {
  const engine = new Engine('http://127.0.0.1');
  const { store, events } = engine;
  const published: { topic: string; payload: unknown }[] = [];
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
    /** What one field answers to this member; a refusal rejects. */
    async ask(username: string, query: string, variables?: Record<string, unknown>) {
      const result = await run(username, query, variables);
      if (Symbol.asyncIterator in result) throw new Error('A subscription has no single answer');
      if (result.errors?.[0]) throw result.errors[0];
      const [value] = Object.values(result.data ?? {});
      return typeof value === 'string' ? JSON.parse(value) : value;
    },
    /** All that a subscription of this member brings from now on. */
    async hear(username: string, query: string) {
      const heard: unknown[] = [];
      const result = await run(username, query);
      if (!(Symbol.asyncIterator in result)) throw result.errors?.[0];
      void (async () => {
        for await (const { data } of result) heard.push(data);
      })();
      return heard;
    },
    /** The live events of a topic so far. */
    told: (topic: string) =>
      published.filter((event) => event.topic === topic).map(({ payload }) => payload),
  };
}
