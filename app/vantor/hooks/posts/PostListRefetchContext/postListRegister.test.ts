import { expect, test } from 'vitest';
import { withCounts, withEntries } from './postListRegister';

const loaded = (key: string, timestamp = 1) => ({ key, shouldRefetch: false, timestamp });

const lists = {
  home: loaded('home'),
  'rooms-42': loaded('rooms-42'),
  bookmarks: loaded('bookmarks'),
};

test.each([
  [
    'a loaded list is recorded with its timestamp',
    {},
    [{ key: 'home', shouldRefetch: false }],
    { home: loaded('home', 9) },
  ],
  ['a list that was never loaded is not flagged', {}, [{ key: 'home', shouldRefetch: true }], {}],
  [
    'a flagged list has no timestamp until it is loaded again',
    lists,
    [
      { key: 'bookmarks', shouldRefetch: true },
      { key: 'home', shouldRefetch: true },
      { key: 'home', shouldRefetch: false },
    ],
    { ...lists, home: loaded('home', 9), bookmarks: { key: 'bookmarks', shouldRefetch: true } },
  ],
])('%s', (_, register, entries, expected) => {
  expect(withEntries(register, entries, 9)).toEqual(expected);
});

test.each([
  ['a room', { l42: 3 }, { l42: 4 }, ['rooms-42']],
  ['the home feed beside the inbox', { qh: 1, qnf: 1 }, { qh: 0, qnf: 2 }, ['home']],
  ['a list not loaded yet', { qpp: 1, l7: 1 }, { qpp: 2, l7: 2 }, []],
  ['a room that is new to the counts, or gone from them', { qh: 1 }, { l42: 1 }, []],
])('changed counts of %s flag only the matching loaded lists', (_, before, counts, flagged) => {
  const register = withCounts(lists, before, counts);
  const changed = Object.values(register).filter(({ shouldRefetch }) => shouldRefetch);
  expect(changed).toEqual(flagged.map((key) => ({ ...loaded(key), shouldRefetch: true })));
});
