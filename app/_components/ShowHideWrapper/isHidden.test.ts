/*
 * Covers the precedence of the two lists: inclusion beats exclusion, whichever of them names the
 * member directly or through a group.
 */
import type { ShowHideEntry } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { expect, test } from 'vitest';
import { isHidden } from './isHidden';

/**
 * User 4 belongs to groups 7 and 8, so user 5 and group 4 below must not match.
 */
const member = { id: 4, groupIds: [7, 8] };
/**
 * The cast allows ids stored as text as well as numbers.
 */
const user = (id: number | string) => ({ type: 'user', id }) as ShowHideEntry;
const group = (id: number | string) => ({ type: 'group', id }) as ShowHideEntry;

test.each([
  ['nothing set', {}, false],
  ['a style alone', { customCSS: 'color: red' }, false],
  ['excluded by name', { showExclude: [user(4)] }, true],
  ['excluded with a group, stored as text', { showExclude: [group('8')] }, true],
  ['a group with the same number as the member', { showExclude: [group(4)] }, false],
  [
    'excluded by group, included by name',
    { showExclude: [group(7)], showInclude: [user(4)] },
    false,
  ],
  [
    'excluded by name, included by group',
    { showExclude: [user(4)], showInclude: [group(7)] },
    false,
  ],
  ['only others are included', { showInclude: [user(5)] }, false],
])('%s', (_, setting, expected) => {
  expect(isHidden(member, setting)).toBe(expected);
});
