import { expect, test } from 'vitest';
import { layOut, rowAt } from './rowLayout';

const heights = new Map([
  ['a', 100],
  ['c', 140],
]);
const tops = layOut(['a', 'b', 'c', 'd'], heights, 50);

test('rows lie below one another, the unknown ones at their usual height', () => {
  expect(tops).toEqual([0, 100, 150, 290, 340]);
});

test.each([
  [-20, 0],
  [99, 0],
  [100, 1],
  [289, 2],
  [10_000, 3],
])('at %i stands row %i', (place, row) => {
  expect(rowAt(tops, place)).toBe(row);
});

test('an empty list has no rows to look for', () => {
  expect(rowAt(layOut([], heights, 50), 300)).toBe(0);
});
