import { expect, test } from 'vitest';
import { pathWithoutMember } from './pathWithoutMember';

test.each([
  ['/rooms/7/members/4', '/rooms/7'],
  ['/members/4/profile', '/members/4/profile'],
  ['/rooms/7/members/42', '/rooms/7/members/42'],
])('%s without member 4 is %s', (path, expected) => {
  expect(pathWithoutMember(path, 4)).toBe(expected);
});
