/*
 * Checks initials and background index together, since the expected initials of each row also feed
 * the index check.
 */
import { expect, test } from 'vitest';
import { backgroundIndex, initialsOf } from './avatarInitials';

// The emoji's first UTF-16 unit gives 55357 % 12 = 1.
test.each([
  ['Mara  Ann Lindt', 'mara', 'MAL', 5],
  ['anna', null, 'a', 1],
  ['', 'bo', 'b', 2],
  [null, undefined, '', 1],
  ['😀 Smith', null, '😀S', 1],
])('initials of %s (%s)', (displayName, alias, initials, index) => {
  expect(initialsOf(displayName, alias)).toBe(initials);
  expect(backgroundIndex(initials)).toBe(index);
});
