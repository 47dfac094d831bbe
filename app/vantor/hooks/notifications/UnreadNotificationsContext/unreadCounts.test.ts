import { expect, test } from 'vitest';
import { mergeCounts, shownCount } from './unreadCounts';

test.each([
  [
    'overwrites only its own keys',
    { l5: 1, l9: 2, qpp: 4 },
    { l5: 3 },
    [5, 9],
    { l5: 3, l9: 2, qpp: 4, qh: 5 },
  ],
  [
    'recomputes the home feed total from its rooms',
    { l9: 2 },
    { l5: 3, qh: 40 },
    [5, 9],
    { l5: 3, l9: 2, qh: 5 },
  ],
  [
    'leaves non-numeric values out of the total',
    { l9: 2 },
    { l5: 'many' as never },
    [5, 9],
    { l5: 'many', l9: 2, qh: 2 },
  ],
  ['totals 0 without home feed rooms', { qh: 7 }, { l5: 3 }, undefined, { l5: 3, qh: 0 }],
])('a room update %s', (_, counts, update, homefeedRoomIds, expected) => {
  expect(mergeCounts(counts, update, homefeedRoomIds)).toEqual(expected);
});

test('badges count to 99', () => {
  expect([undefined, 99, 100].map(shownCount)).toEqual([0, 99, '99+']);
});
