import { expect, test } from 'vitest';
import {
  type AvatarBadge,
  calculatePlotPoint,
  profileHighlightColor,
  visibleBadges,
} from './avatarBadges';

test('hidden and withdrawn badges neither show nor colour the ring', () => {
  const award = (id: number, more: Partial<AvatarBadge>): AvatarBadge => ({
    id,
    showInProfile: true,
    deleted: false,
    badge: {
      name: 'Badge',
      meta: { profileHighlight: true, profileHighlightColor: `#00000${id}` },
    },
    ...more,
  });
  const visible = visibleBadges([
    award(1, { showInProfile: false }),
    award(2, { deleted: true }),
    award(3, {}),
  ]);
  expect(visible.map(({ id }) => id)).toEqual([3]);
  expect(profileHighlightColor(visible)).toBe('#000003');
  expect(profileHighlightColor([])).toBeUndefined();
});

test.each([
  [0, 1, 42, 42],
  [1, 8, 60, 0],
  [2, 8, 42, -42],
  [5, 10, -42, -42],
])('positions badge %i of %i around the centre', (index, total, x, y) => {
  const point = calculatePlotPoint(index, total, 100);
  expect([Math.round(point.x), Math.round(point.y)]).toEqual([x, y]);
});
