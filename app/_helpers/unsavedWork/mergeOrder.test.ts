import { expect, test } from 'vitest';
import { mergeOrder } from './mergeOrder';

test.each([
  ['bcdea', 'abcde', 'bcdea'],
  ['abcde', 'edcba', 'edcba'],
  ['bcdae', 'acdeb', 'cdaeb'],
  ['abcxde', 'yeabcd', 'yeabcxd'],
  ['xabc', 'cab', 'xcab'],
])('abcde, edited as %s and stored as %s, becomes %s', (edited, stored, merged) => {
  expect(mergeOrder([...'abcde'], [...edited], [...stored]).join('')).toBe(merged);
});
