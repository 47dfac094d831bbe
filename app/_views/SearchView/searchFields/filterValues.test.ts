import { expect, test } from 'vitest';
import { readRange, writeRange } from './filterValues';

test.each([
  ['', { to: '7' }, '[* TO 7]'],
  ['[1 TO 5]', { to: '7' }, '[1 TO 7]'],
  ['[1 TO *]', { from: '' }, '[* TO *]'],
  ['[* TO 5]', { to: ' ' }, '[* TO *]'],
  ['%5B2026-01-31+TO+*%5D', { to: '2026-02-01' }, '[2026-01-31 TO 2026-02-01]'],
])('the range "%s" changed by %o is %s', (value, change, expected) => {
  expect(writeRange({ ...readRange(value), ...change })).toBe(expected);
});
