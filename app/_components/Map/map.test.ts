import { expect, test } from 'vitest';
import { maxIntensity } from './heat';
import { unwrapRing } from './unwrapRing';

test.each([
  [[2, 10, 4], 5],
  [[0, -3], 0],
])('the weights %j reach the last colour at %d', (weights, expected) => {
  const rows = weights.map((deviations) => ({ latitude: 0, longitude: 0, deviations }));
  expect(maxIntensity(rows)).toBe(expected);
});

test.each([
  { ring: [170, -175, 175], unwrapped: [170, 185, 175] },
  { ring: [-170, 175, -175], unwrapped: [-170, -185, -175] },
  { ring: [-80, 80], unwrapped: [-80, 80] },
])('the longitudes $ring become $unwrapped', ({ ring, unwrapped }) => {
  expect(unwrapRing(ring.map((x) => [x, 60])).map(([x]) => x)).toEqual(unwrapped);
});
