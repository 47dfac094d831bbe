import { expect, test } from 'vitest';
import { shownCount, withNews } from './unreadCounts';

test.each([
  [
    'overwrites what it holds',
    { l5: 1, l9: 2, qpp: 4 },
    { l5: 3 },
    [5, 9],
    { l5: 3, l9: 2, qpp: 4, qh: 5 },
  ],
  [
    'knows less of the home feed than its rooms',
    { l9: 2 },
    { l5: 3, qh: 40 },
    [5, 9],
    { l5: 3, l9: 2, qh: 5 },
  ],
  [
    'may hold what is no number',
    { l9: 2 },
    { l5: 'many' as never },
    [5, 9],
    { l5: 'many', l9: 2, qh: 2 },
  ],
  ['finds a member without home feed', { qh: 7 }, { l5: 3 }, undefined, { l5: 3, qh: 0 }],
])('news of a room %s', (_, counts, news, homefeedRoomIds, expected) => {
  expect(withNews(counts, news, homefeedRoomIds)).toEqual(expected);
});

test('badges count to 99', () => {
  expect([undefined, 99, 100].map(shownCount)).toEqual([0, 99, '99+']);
});
