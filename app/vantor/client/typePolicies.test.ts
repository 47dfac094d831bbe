/*
 * Writes answers into a real cache that has the app's type policies and checks what a query then
 * reads. The cases within a test share one cache, so each write builds on those before it and
 * their order matters.
 */
import { gql, InMemoryCache } from '@apollo/client';
import { expect, test, vi } from 'vitest';
import { typePolicies } from './typePolicies';

const writer = (query: ReturnType<typeof gql>) => {
  const cache = new InMemoryCache({ typePolicies });
  return {
    write: (data: object) => cache.writeQuery({ query, data: data as never }),
    read: () => cache.readQuery<{ room: { typeSpecificProps: object } }>({ query }),
  };
};

test('a JSON string is parsed into a stable, frozen object', () => {
  const { write, read } = writer(gql`{ room { id name typeSpecificProps } }`);
  const room = (name: string, typeSpecificProps: unknown) => ({
    room: { __typename: 'Room', id: 1, name, typeSpecificProps },
  });
  const props = () => read()?.room.typeSpecificProps;

  write(room('Kitchen', '{"colors":["red"]}'));
  const first = props();
  expect(first).toEqual({ colors: ['red'] });
  write(room('Canteen', '{"colors":["red"]}'));
  // The name has changed but the JSON string hasn't, so it must be the very same object, not just
  // an equal one.
  expect(props()).toBe(first);
  expect(() => (first as { colors: string[] }).colors.push('blue')).toThrow();

  // Text that isn't JSON comes back as it is. Null items go only from lists that hold nothing but
  // objects and nulls: `options` loses two, while `[null,1]` keeps its null because of the number.
  for (const [stored, expected] of [
    ['{"colors":[]}', { colors: [] }],
    ['no JSON {', 'no JSON {'],
    ['', ''],
    [{ colors: ['green'] }, { colors: ['green'] }],
    ['{"options":[null,{"a":[null,1]},null]}', { options: [{ a: [null, 1] }] }],
    [null, null],
  ]) {
    write(room('Canteen', stored));
    expect(props()).toEqual(expected);
  }
  // A value nested 20,000 levels deep must not keep the rest from being read.
  write(room('Canteen', `{"colors":["red"],"deep":${'['.repeat(20_000)}${']'.repeat(20_000)}}`));
  expect(props()).toMatchObject({ colors: ['red'] });
});

test('lists are replaced, and a dashboard keeps the sections that a response omits', () => {
  const rooms = writer(gql`{ room { id admins { id } } }`);
  const owners = (...ids: number[]) => ({
    room: { __typename: 'Room', id: 1, admins: ids.map((id) => ({ __typename: 'User', id })) },
  });
  rooms.write(owners(1, 2, 3));
  rooms.write(owners(2));
  expect(rooms.read()).toEqual(owners(2));

  const cache = new InMemoryCache({ typePolicies });
  const write = (query: ReturnType<typeof gql>, getTrainingDashboard: object) =>
    cache.writeQuery({ query, data: { getTrainingDashboard } });
  write(gql`{ getTrainingDashboard { a b } }`, { a: 'old', b: 'old' });
  // `a` is missing here and keeps its old value, `b` is overwritten and `c` is added.
  write(gql`{ getTrainingDashboard { b c } }`, { b: 'new', c: 'new' });
  expect(cache.readQuery({ query: gql`{ getTrainingDashboard { a b c } }` })).toEqual({
    getTrainingDashboard: { a: 'old', b: 'new', c: 'new' },
  });
});

test('only an answer to a later request brings a deleted record back', () => {
  // The clock stands at 1000, so that is when the deletion is written, although its request dates
  // from 900. An answer requested at 999 is therefore too old to undo it, even with `overwrite`,
  // as is one without a time. One from 1001 brings the record back.
  vi.useFakeTimers({ now: 1000 });
  const query = gql`{ post { id deleted } }`;
  const cache = new InMemoryCache({ typePolicies });
  const isDeletedAfter = (deleted: boolean, requestedAt?: number, overwrite = false) => {
    const data = { post: { __typename: 'Post', id: 1, deleted } };
    cache.writeQuery({ query, data, overwrite, extensions: { requestedAt } });
    return cache.readQuery<typeof data>({ query })?.post.deleted;
  };
  expect(isDeletedAfter(false, 900)).toBe(false);
  expect(isDeletedAfter(true, 900)).toBe(true);
  expect(isDeletedAfter(false, 999)).toBe(true);
  expect(isDeletedAfter(false, 999, true)).toBe(true);
  expect(isDeletedAfter(false)).toBe(true);
  expect(isDeletedAfter(false, 1001)).toBe(false);
});
