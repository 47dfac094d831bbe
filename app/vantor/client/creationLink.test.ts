/*
 * Runs real Apollo clients over links that stand in for the server, to check what a member ends up
 * with when a request or its answer gets lost. For creations, `setUp` keeps the rooms in an array
 * and the faults in mutable flags, so a test sets the flags, calls `create`, and then counts the
 * rooms to see whether anything was made twice. The later tests build their own clients for
 * deletions, repeated changes and time limits, where the order of the links matters.
 */
import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type TypedDocumentNode,
} from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { sessionChanged } from 'app/_helpers/auth/sessionChanged';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { defer } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { creationLink, lookUp } from './creationLink';
import { deletion, deletionLink } from './deletionLink';
import { setting } from './queueLink';
import { repeatLink } from './repeatLink';
import { timeLimitLink } from './timeLimitLink';

interface Room {
  __typename: 'Room';
  id: number;
  name: string;
}

const GET_ROOMS: TypedDocumentNode<{ getRooms: Room[] }> =
  gql`query GetRooms { getRooms { id name } }`;
/**
 * The selection of fields makes creationLink rebuild a lost answer as the whole record instead of
 * a bare id, so `create` can read `id` from it.
 */
const CREATE_ROOM = gql`mutation CreateRoom { createRoom { id name } }`;

/** An organisation with one room, and a line that can lose what is sent over it. */
function setUp(respond?: (room: { id: number }) => unknown) {
  const rooms: Room[] = [{ __typename: 'Room', id: 1, name: 'Tea' }];
  const line = { losesRequest: false, losesAnswer: false, staysDown: false, isDown: false };
  const server = new ApolloLink(({ operationName }) =>
    defer(async () => {
      // A copy, so that rooms pushed later don't change a list that was already answered.
      if (operationName === 'GetRooms' && !line.isDown) return { data: { getRooms: [...rooms] } };
      // Takes effect only after the list query that precedes a creation has succeeded. With
      // `staysDown`, the creation itself cuts the line, so the lookup that follows it fails too.
      line.isDown = line.staysDown;
      if (operationName === 'GetRooms' || line.losesRequest) throw new TypeError('Failed to fetch');
      const createRoom: Room = { __typename: 'Room', id: rooms.length + 1, name: 'Tea' };
      rooms.push(createRoom);
      // The room is stored by now, unlike with `losesRequest`, which throws before the push.
      if (line.losesAnswer) throw new TypeError('Failed to fetch');
      return { data: { createRoom } };
    }),
  );
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([creationLink, server]),
  });
  const context = lookUp({
    query: GET_ROOMS,
    variables: {},
    // Matches every room, so only the ids known before the creation can tell the new one apart.
    find: ({ getRooms }) => getRooms,
    respond,
  });
  const create = async (sent?: { guest: string; form?: string; staysOpen?: boolean }) => {
    // What remains, such as `guest`, is sent as variables and so counts as content. Without a
    // `form`, the content itself identifies the attempt.
    const { form, staysOpen = false, ...variables } = sent ?? {};
    const lookup = { ...context.lookup, staysOpen };
    const { data } = await client.mutate<{ createRoom: Room }>({
      mutation: CREATE_ROOM,
      variables,
      context: { lookup, form },
    });
    return data?.createRoom.id;
  };
  return { rooms, line, create, cache: client.cache };
}

test('a creation whose answer is lost resolves to the record that it made', async () => {
  const { rooms, line, create } = setUp();
  line.losesAnswer = true;
  expect(await create()).toBe(2);
  expect(rooms).toHaveLength(2);
});

test('what the cache expects, or has missed, is not taken for the new record', async () => {
  const { rooms, line, create, cache } = setUp();
  await create();
  rooms.push({ __typename: 'Room', id: 3, name: "A colleague's" });
  // The cached list is behind and the optimistic layer shows no rooms. The lookup before sending
  // must still note ids 1, 2 and 3 as known, so that only 4 can be the new record.
  cache.recordOptimisticTransaction(
    () => cache.writeQuery({ query: GET_ROOMS, data: { getRooms: [] } }),
    'pending',
  );
  line.losesAnswer = true;
  expect(await create()).toBe(4);
});

test('a creation may return something else than the record', async () => {
  // The lost room has id 2, so the answer made from it carries 20.
  const { line, create } = setUp(({ id }) => ({ id: 10 * id, name: 'Tea' }));
  line.losesAnswer = true;
  expect(await create()).toBe(20);
});

test('a creation that never arrived fails, and can be repeated', async () => {
  const { rooms, line, create } = setUp();
  line.losesRequest = true;
  await expect(create()).rejects.toThrow('Failed to fetch');
  line.losesRequest = false;
  expect(await create()).toBe(2);
  expect(rooms).toHaveLength(2);
});

test('after a longer outage, the next press finds the record instead of making another', async () => {
  const { rooms, line, create } = setUp();
  await create();
  // Room 3 is stored, but neither its answer nor the lookup gets through, so the attempt stays
  // unsettled. The next press has the same content, finds id 3 and returns it without sending.
  Object.assign(line, { losesAnswer: true, staysDown: true });
  await expect(create()).rejects.toThrow('Failed to fetch');
  Object.assign(line, { losesAnswer: false, staysDown: false, isDown: false });
  expect(await create()).toBe(3);
  expect(rooms).toHaveLength(3);
});

test.each([
  { means: 'the same record', staysOpen: false, left: 3 },
  { means: 'the next one in a form that stays open', staysOpen: true, left: 4 },
])('after a lost answer, other content means $means', async ({ staysOpen, left }) => {
  const { rooms, line, create } = setUp();
  await create();
  const form = 'new room';
  Object.assign(line, { losesAnswer: true, staysDown: true });
  const press = () => create({ form, staysOpen, guest: 'jun' });
  const failure = await create({ form, staysOpen, guest: 'ada' }).catch((error: Error) => error);
  // The line is still down, so looking for the first attempt fails before anything is sent, and
  // that attempt is kept for the next press.
  await expect(press(), 'sends nothing').rejects.toThrow('Failed to fetch');
  Object.assign(line, { losesAnswer: false, staysDown: false, isDown: false });
  const saved = await press().catch((error: FirstVersionSaved) => error);
  expect(saved).toBeInstanceOf(FirstVersionSaved);
  expect(saved).toHaveProperty('failure', failure);
  expect(rooms).toHaveLength(3);
  // A form that closes keeps its attempt, so this press finds room 3 again and the count stays at
  // 3. With `staysOpen` the attempt was dropped by the previous press, so this one is sent and
  // makes room 4.
  await press().catch(() => {});
  expect(rooms).toHaveLength(left);
  await create({ form: 'another new room', guest: 'jun' });
  expect(rooms).toHaveLength(left + 1);
});

test('nothing is created in the next session', async () => {
  const { rooms, create } = setUp();
  // Not awaited, so that the session changes while the creation is under way. That clears the set
  // of created ids it holds on to, which it checks just before sending.
  const creation = create();
  await sessionChanged(null);
  await expect(creation).rejects.toThrow('The session has ended');
  expect(rooms).toHaveLength(1);
});

test.each([
  { code: 'NOT_FOUND', succeeds: true },
  { code: 'FORBIDDEN', succeeds: false },
  { code: 'NOT_FOUND', mayBeHidden: true, succeeds: false },
  { code: 'NOT_FOUND', mayBeHidden: true, losesAnswer: true, succeeds: true },
])('whether a deletion counts as done: %o', async ({ code, succeeds, ...given }) => {
  let { losesAnswer = false } = given;
  const server = new ApolloLink(() =>
    defer(async () => {
      // Only the first attempt is lost; the repeated one gets the error code.
      if (losesAnswer) {
        losesAnswer = false;
        throw new TypeError('Failed to fetch');
      }
      return { errors: [{ message: 'No', path: ['deleteRoom'], extensions: { code } }] };
    }),
  );
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([deletionLink, repeatLink, server]),
  });
  const mutation = gql`mutation DeleteRoom { deleteRoom }`;
  // The answer has to be truthy, because deletionLink passes the operation on untouched without
  // one.
  const result = client.mutate({ mutation, context: deletion(true, given) });
  if (succeeds) expect((await result).data).toEqual({ deleteRoom: true });
  else await expect(result).rejects.toThrow('No');
});

test.each([
  ['a setting', setting('plugin:1'), 1],
  ['a message', { isRepeatable: true }, 2],
])(
  'after a night asleep, the device has sent %s the right number of times',
  async (_, context, times) => {
    // Only the date is faked, so real timers and promises still run.
    vi.useFakeTimers({ toFake: ['Date'] });
    let requests = 0;
    const server = new ApolloLink(() =>
      defer(async () => {
        requests += 1;
        if (requests > 1) return { data: { save: true } };
        // The clock jumps eight hours before the failure is reported, so the link sees a long gap
        // between sending and failing.
        vi.setSystemTime(Date.now() + 8 * 60 * 60 * 1000);
        throw new TypeError('Failed to fetch');
      }),
    );
    const client = new ApolloClient({
      cache: new InMemoryCache(),
      link: repeatLink.concat(server),
    });
    await client.mutate({ mutation: gql`mutation Save { save }`, context }).catch(() => {});
    expect(requests).toBe(times);
  },
);

test('a request that timed out reaches the server the next time', async () => {
  const fetch = vi.fn(async (_url: unknown, { signal }: RequestInit = {}) => {
    // Fails the repeated request if it carries the signal that the time limit has already aborted.
    signal?.throwIfAborted();
    // The first request never settles by itself, so only the time limit can end it.
    if (fetch.mock.calls.length === 1) await new Promise(() => {});
    return Response.json({ data: { save: true } });
  });
  // timeLimitLink comes after repeatLink, so a repeated request passes through the time limit
  // again.
  const link = ApolloLink.from([repeatLink, timeLimitLink, new BaseHttpLink({ uri: '/', fetch })]);
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const context = { ...setting('plugin:1'), timeLimit: 1 };
  const { data } = await client.mutate({ mutation: gql`mutation Save { save }`, context });
  expect(data).toEqual({ save: true });
});
