import { expect, test } from 'vitest';
import { hasConflict, mergeEdits } from './mergeEdits';

const ada = { id: 1, name: 'Ada', role: 'member' };
const jun = { id: 2, name: 'Jun', role: 'member' };
const noor = { id: 3, name: 'Noor', role: 'member' };

test.each<
  [string, { base: unknown; edited: unknown; stored: unknown; merged: unknown; wins?: true }]
>([
  [
    "a colleague's change of another field stays",
    {
      base: { day: 'Monday', time: '9:00', options: { color: 'red', size: 1 } },
      edited: { day: 'Monday', time: '8:00', options: { color: 'red', size: 2 } },
      stored: { day: 'Friday', time: '9:00', options: { color: 'blue', size: 1 } },
      merged: { day: 'Friday', time: '8:00', options: { color: 'blue', size: 2 } },
    },
  ],
  [
    'the edit wins over a change of the same field',
    { base: { day: 1 }, edited: { day: 2 }, stored: { day: 3 }, merged: { day: 2 }, wins: true },
  ],
  [
    'lists keep what either side added, removed or changed, in the edited order',
    {
      base: [ada, jun],
      edited: [noor, jun, { ...ada, role: 'owner' }],
      stored: [{ ...ada, name: 'Ada L.' }, { id: 4 }],
      merged: [noor, { id: 1, name: 'Ada L.', role: 'owner' }, { id: 4 }],
    },
  ],
  [
    'the edit wins over a change of the same item',
    {
      base: [ada],
      edited: [{ ...ada, role: 'owner' }],
      stored: [{ ...ada, role: 'guest' }, jun],
      merged: [{ ...ada, role: 'owner' }, jun],
      wins: true,
    },
  ],
  [
    'an edited item stays, although a colleague has removed it',
    {
      base: [ada, jun],
      edited: [{ ...ada, role: 'owner' }, jun],
      stored: [jun],
      merged: [{ ...ada, role: 'owner' }, jun],
      wins: true,
    },
  ],
  [
    'a removed item stays away, although a colleague has changed it',
    {
      base: [ada, jun],
      edited: [jun],
      stored: [{ ...ada, role: 'guest' }, jun],
      merged: [jun],
      wins: true,
    },
  ],
  [
    'a member and a group are two items, even under one id',
    {
      base: [{ type: 'user', id: 5 }],
      edited: [{ type: 'group', id: 5 }],
      stored: [
        { type: 'user', id: 5 },
        { type: 'user', id: 6 },
      ],
      merged: [
        { type: 'group', id: 5 },
        { type: 'user', id: 6 },
      ],
    },
  ],
  [
    'lists of ids merge too',
    { base: [1, 2, 3], edited: [1, 3], stored: [2, 3, 4], merged: [3, 4] },
  ],
  [
    'a list without ids is one value',
    { base: [[0]], edited: [[1]], stored: [[2]], merged: [[1]], wins: true },
  ],
  [
    'a value that is only stored in another form has not changed',
    {
      base: { name: 'Tea', text: null, tags: [], place: 'Bar' },
      edited: { name: 'Coffee', text: 'Hot', tags: ['a'], place: 'Bar ' },
      stored: { name: 'Tea ', text: '', tags: null, place: 'Shop' },
      merged: { name: 'Coffee', text: 'Hot', tags: ['a'], place: 'Shop' },
    },
  ],
  [
    'keys come and go, unless the other side has changed them',
    {
      base: { a: 1, b: 1, c: 1 },
      edited: { b: 2, c: 1, mine: 1 },
      stored: { a: 1, theirs: 1 },
      merged: { b: 2, mine: 1, theirs: 1 },
      wins: true,
    },
  ],
])('%s', (_, { base, edited, stored, merged, wins = false }) => {
  expect(mergeEdits(base, edited, stored)).toEqual(merged);
  expect(hasConflict(base, edited, stored)).toBe(wins);
});
