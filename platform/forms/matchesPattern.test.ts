/*
 * Runs matchesPattern with and without delimiters and flags; the invalid pattern and the one that
 * backtracks for too long both count as matches.
 */
import { expect, test } from 'vitest';
import { matchesPattern } from './matchesPattern';

test.each([
  ['', 'anything', true],
  ['`(.*)`s', 'two\nlines', true],
  ['/^[a-z]{3}$/i', 'ABC', true],
  ['/^[a-z]{3}$/', 'ABC', false],
  ['^\\d+$', 'twelve', false],
  ['/(/', 'anything', true],
  ['^(\\w+\\s?)+$', `${'a'.repeat(40)}!`, true],
])('the pattern %s and "%s"', (pattern, text, isMatch) => {
  expect(matchesPattern(pattern, text)).toBe(isMatch);
});
