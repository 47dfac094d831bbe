/*
 * Tests the links that limit, complete, repeat or queue operations, without a network. Most tests
 * build a chain that ends in a fake server. `run` plays a prepared stream of responses through it,
 * while `openServer` leaves it to the test when each request is answered. There, a request is
 * known by its index in the order of sending, and a repeat takes the next free index, so an added
 * request shifts the later numbers.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { buildSchema, isNullableType } from 'graphql';
import { finalize, firstValueFrom, NEVER, type Observable, of, Subject, toArray } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { afterMutationsLink } from './afterMutationsLink';
import { completeDataLink, nullableRootFields } from './completeDataLink';
import { outboxLink } from './outboxLink';
import { queueLink, setting } from './queueLink';
import { timeLimitLink } from './timeLimitLink';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

/**
 * `toArray` waits until the stream completes, so the promise holds every response that got
 * through, or rejects with the error.
 */
function run(type: string, responses: Observable<ApolloLink.Result>, context = {}) {
  const link = ApolloLink.from([timeLimitLink, completeDataLink, new ApolloLink(() => responses)]);
  const request = { query: gql(`${type} { rooms }`), context };
  return firstValueFrom(ApolloLink.execute(link, request, { client }).pipe(toArray()));
}

test.each([{}, { data: null }, { data: {} }, { data: { rooms: null } }])(
  '%j fails a query or mutation, and is skipped as an event',
  async (empty) => {
    await expect(run('query', of(empty))).rejects.toThrow('no data');
    await expect(run('mutation', of(empty))).rejects.toThrow('no data');
    const event = { data: { rooms: false } };
    expect(await run('subscription', of(empty, event))).toEqual([event]);
  },
);

test('a mutation whose answer nobody reads may answer null', async () => {
  const answer = { data: { rooms: null } };
  expect(await run('mutation', of(answer), { ignoresAnswer: true })).toEqual([answer]);
});

test('empty items and piles of marks are dropped at any depth, and null fields stay', async () => {
  const name = `Te${'\u0301'.repeat(3000)}a`;
  const data = { rooms: [null, {}, { name, cover: null, members: [0, null] }] };
  expect(await run('query', of({ data }))).toEqual([
    { data: { rooms: [{ name: `Te${'\u0301'.repeat(10)}a`, cover: null, members: [0] }] } },
  ]);
});

test.each([
  ['query', {}, 20_000],
  ['mutation', {}, 60_000],
  ['query', { timeLimit: 90_000 }, 90_000],
])('a %s with context %j is cancelled after %i ms', async (type, context, limit) => {
  vi.useFakeTimers();
  const cancel = vi.fn();
  const result = run(type, NEVER.pipe(finalize(cancel)), context);
  // A subscription has no limit. It shares the spy, so the single call expected below also shows
  // that it is still open: cancelling it too would make two.
  void run('subscription', NEVER.pipe(finalize(cancel)));
  vi.advanceTimersByTime(limit - 1);
  expect(cancel).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  await expect(result).rejects.toThrow('in time');
  expect(cancel).toHaveBeenCalledOnce();
});

/** Answers requests in any order, by the order in which they were sent. */
function openServer(...links: ApolloLink[]) {
  const responses: Subject<ApolloLink.Result>[] = [];
  const server = new ApolloLink(() => {
    const response = new Subject<ApolloLink.Result>();
    responses.push(response);
    return response;
  });
  const link = ApolloLink.from([...links, server]);
  // `firstValueFrom` subscribes at once, so without a queue the request has its index as soon as
  // `send` returns. Tests with a queue must wait for it, since `answer` silently passes over an
  // index without a request.
  const send = (type: string, context = {}, variables = {}) =>
    firstValueFrom(
      ApolloLink.execute(link, { query: gql(`${type} { rooms }`), context, variables }, { client }),
    );
  const answer = (at: number, rooms: unknown[]) => {
    responses[at]?.next({ data: { rooms } });
    responses[at]?.complete();
  };
  return { responses, send, answer };
}

test('a list is requested again if a mutation ends before its response', async () => {
  const { send, answer } = openServer(afterMutationsLink);
  // The list is request 0 and the mutation 1, which ends first. So the late answer 0 is dropped,
  // and the list that arrives is from the repeat, request 2.
  const list = send('query');
  const deletion = send('mutation');
  answer(1, []);
  await deletion;
  answer(0, ['deleted']);
  answer(2, []);
  expect(await list).toEqual({ data: { rooms: [] } });

  // Steady mutations, such as autosaves, must not keep it from ever arriving.
  const overtaken = send('query');
  // The list is request 3. Mutation 4 overtakes it, so it is sent again as 5, and after mutation 6
  // as 7. Mutation 8 overtakes that one as well, but after two repeats the answer is accepted.
  for (let at = 3; at < 9; at += 2) {
    const save = send('mutation');
    answer(at + 1, []);
    await save;
    answer(at, [`request ${at}`]);
  }
  expect(await overtaken).toEqual({ data: { rooms: ['request 7'] } });

  // The query is request 9 and the mutation 10. With `isNotice`, the mutation causes no repeat, so
  // the later answer 9 still counts.
  const presence = send('query');
  const notice = send('mutation', { isNotice: true });
  answer(10, []);
  await notice;
  answer(9, ['as before']);
  expect(await presence).toEqual({ data: { rooms: ['as before'] } });
});

test('a list is requested again if it is from before an event', async () => {
  const { responses, send, answer } = openServer(afterMutationsLink);
  const room = { __typename: 'Room', id: 1 };
  const other = { __typename: 'Room', id: 2, name: 'Shop' };
  const old = { ...room, name: 'Garden' };
  const renamed = { ...room, name: 'New garden' };
  const bring = (...rooms: object[]) => {
    const event = send('subscription');
    answer(responses.length - 1, rooms);
    return event;
  };
  const list = send('query');
  await bring(renamed);
  // This event has no name. It must not hide the one before, whose new name shows that answer 0 is
  // out of date and needs a repeat, request 3.
  await bring(room);
  answer(0, [old, other]);
  // The first event says the same, and the second is about a room that isn't in the list.
  await bring(renamed);
  await bring({ ...other, id: 3 });
  answer(3, [renamed, other]);
  expect(await list).toEqual({ data: { rooms: [renamed, other] } });
  // The list, four events and one repeat. A seventh request would mean that the last two events
  // had caused another.
  expect(responses).toHaveLength(6);
});

test('changes of the same record wait for each other, whatever their key', async () => {
  const { responses, send, answer } = openServer(queueLink);
  const leave = (userId: number, groupId: number) =>
    send('mutation', setting(`group:${groupId}`), { input: { userId, groupId } });
  // The first two share `userId=4` although their keys are `group:1` and `group:2`, so the second
  // waits. The third shares nothing with them and is sent as request 1, which makes the second
  // request 2.
  const first = leave(4, 1);
  const second = leave(4, 2);
  void leave(5, 3);
  await vi.waitFor(() => expect(responses).toHaveLength(2));
  answer(0, []);
  await first;
  await vi.waitFor(() => expect(responses).toHaveLength(3));
  answer(2, []);
  await second;
});

test('a refused message lets the next one go, and one that the server keeps failing at does not', async () => {
  vi.useFakeTimers();
  const { responses, send, answer } = openServer(outboxLink);
  const write = () => send('mutation', { outbox: 'chat' });
  const refused = write();
  const next = write();
  await vi.waitFor(() => expect(responses).toHaveLength(1));
  responses[0]?.next({ errors: [{ message: 'Too long' }] });
  responses[0]?.complete();
  expect(await refused).toHaveProperty('errors');
  await vi.waitFor(() => expect(responses).toHaveLength(2));
  answer(1, ['next']);
  await next;

  // By the rules in `repeatLink.ts`, status 500 leaves open whether the work was done, but is no
  // outage: those start at 501.
  const failure = new ServerError('', {
    response: new Response('', { status: 500 }),
    bodyText: '',
  });
  const outcomes = Promise.allSettled([write(), write()]);
  // Fails the newest attempt every second. A subject that has failed ignores further errors, so no
  // attempt fails twice.
  const timer = setInterval(() => responses.at(-1)?.error(failure), 1000);
  await vi.advanceTimersByTimeAsync(90_000);
  clearInterval(timer);
  expect(await outcomes).toEqual(Array(2).fill({ status: 'rejected', reason: failure }));
});

test('all that wait for a chat that is gone fail together, so that one toast says so', async () => {
  const { responses, send } = openServer(outboxLink);
  const outcomes = Promise.allSettled([1, 2].map(() => send('mutation', { outbox: 'chat' })));
  await vi.waitFor(() => expect(responses).toHaveLength(1));
  // Only the first message gets an answer, which must settle the second one too, with an equal
  // reason.
  responses[0]?.next({ errors: [{ message: 'No chat', extensions: { code: 'NOT_FOUND' } }] });
  const [first, second] = await outcomes;
  expect(first).toMatchObject({ status: 'rejected', reason: { message: 'No chat' } });
  expect(second).toEqual(first);
});

test("nullableRootFields lists the schema's nullable root fields", () => {
  const files = readdirSync('platform/schema').filter((name) => name.endsWith('.graphql'));
  const schema = buildSchema(
    files.map((name) => readFileSync(`platform/schema/${name}`, 'utf8')).join('\n'),
  );
  const nullable = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()]
    .flatMap((root) => Object.values(root?.getFields() ?? {}))
    .filter(({ type }) => isNullableType(type));
  // Sets ignore the order, and a name that several root types share counts once. A missing name
  // fails the test, and so does a surplus one.
  expect(new Set(nullableRootFields)).toEqual(new Set(nullable.map(({ name }) => name)));
});
