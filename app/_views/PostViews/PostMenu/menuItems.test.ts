import { expect, test } from 'vitest';
import { headerMenuItems, hidesPrivatePosts, type MenuConditions } from './menuItems';

test.each<[MenuConditions, string]>([
  [{}, 'share bookmark createPrivateMessage'],
  [{ mayReport: true, hidePrivatePost: true, mayFeature: true }, 'share bookmark report'],
  [{ hidePrivatePost: true, hasAuthorEmail: true }, 'share bookmark sendEmailToClient'],
  [
    { isAllowedToEdit: true, hidePrivatePost: true },
    'share bookmark clone archive delete toggleEnableComments',
  ],
  [{ archived: true, isAllowedToEdit: true, mayFeature: true }, 'archive delete'],
  [{ archived: true }, ''],
])('the header menu under %j', (conditions, items) => {
  expect(
    headerMenuItems(conditions)
      .join(' ')
      .replace(/(Post)?Item/g, ''),
  ).toBe(items);
});

test('the group "all" covers every member, and an inclusion wins', () => {
  const showExclude = [{ type: 'group' as const, id: 9, name: 'all' }];
  expect(hidesPrivatePosts({ id: 1 }, { showExclude })).toBe(true);
  expect(
    hidesPrivatePosts({ id: 1 }, { showExclude, showInclude: [{ type: 'user', id: 1 }] }),
  ).toBe(false);
});
