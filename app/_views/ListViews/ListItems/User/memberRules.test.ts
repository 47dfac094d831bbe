import { expect, test } from 'vitest';
import { badgeOf, groupRoles, memberPath } from './memberRules';

test.each([
  [{ disabled: true, isRoomAdmin: true }, 'Disabled'],
  [{ isRoomAdmin: true, external: true }, 'Owner'],
  [{ external: true }, 'External'],
  [{}, ''],
])('the badge of %o is "%s"', (flags, badge) => {
  expect(badgeOf({ id: 9, ...flags })).toBe(badge);
});

test.each([
  ['/rooms/5/members', '/rooms/5/members/9'],
  ['/rooms/5/chat', '/members/9/profile'],
  ['/search', '/search/members/9'],
  ['/home', '/members/9/profile'],
])('on %s a member leads to %s', (pathname, path) => {
  expect(memberPath(9, pathname, 5)).toBe(path);
});

test.each([
  ['an unlinked group', 3, false, false],
  ['a group that owns another room', 1, true, false],
  ['a group that owns this room', 2, true, true],
])('the roles from %s', (_, groupId, isInRoomGroup, isInOwnerGroup) => {
  const linked = [
    { id: 1, ownerRooms: [6] },
    { id: 2, ownerRooms: [5] },
  ];
  expect(groupRoles({ id: 9, groups: [{ id: groupId }] }, 5, linked)).toEqual({
    isInRoomGroup,
    isInOwnerGroup,
  });
});
