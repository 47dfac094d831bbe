import { expect, test } from 'vitest';
import { distancePast } from './keepClear';

const box = (top: number, bottom: number, left = 0, right = 400) => ({ top, bottom, left, right });

test.each([
  ['nothing at the edge', [], 0],
  ['a save bar', [box(750, 800)], 790 - 750 + 8],
  ['a bar with a field right above it, in any order', [box(700, 745), box(750, 800)], 98],
  ['a control beside the toast', [box(750, 800, 400, 500)], 0],
  ['a field well above', [box(600, 640)], 0],
  ['a control that fills the page', [box(0, 800)], 0],
  ['a control below the window', [box(900, 950)], 0],
])('a toast clears %s', (_name, controls, distance) => {
  expect(distancePast(box(740, 790), controls, 800)).toBe(distance);
});
