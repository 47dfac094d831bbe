/*
 * Checks the icon search against the real icon set, for empty, matching and unmatched input.
 */
import { expect, it } from 'vitest';
import { kebabCase, searchIconKeys } from './iconKeys';

it('suggests icons without the digits, and finds a name as it is typed or shown', () => {
  expect(searchIconKeys('')).toHaveLength(88);
  expect(searchIconKeys('').filter((key) => /^\d/.test(key))).toEqual([]);
  expect(searchIconKeys('').slice(0, 20)).toContain('AlignCenter');
  expect(searchIconKeys('STAR')).toEqual(expect.arrayContaining(['Star', 'RankingStar']));
  // Searches for "sort-alpha-down", which matches because the search drops hyphens and compares in
  // lower case.
  expect(searchIconKeys(kebabCase('SortAlphaDown'))).toContain('SortAlphaDown');
  expect(searchIconKeys('no such icon')).toEqual([]);
});
