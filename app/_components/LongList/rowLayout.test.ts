import { expect, test } from 'vitest';
import { layOut, rowAt } from './rowLayout';

const heights = new Map([
  ['a', 100],
  ['c', 140],
]);
const tops = layOut(['a', 'b', 'c', 'd'], heights, 50);

test('stacks the rows, using the estimated height for unmeasured ones', () => {
  expect(tops).toEqual([0, 100, 150, 290, 340]);
});

test.each([
  [-20, 0],
  [99, 0],
  [100, 1],
  [289, 2],
  [10_000, 3],
])('offset %i is in row %i', (offset, row) => {
  expect(rowAt(tops, offset)).toBe(row);
});

test('an empty list gives index 0', () => {
  expect(rowAt(layOut([], heights, 50), 300)).toBe(0);
});
