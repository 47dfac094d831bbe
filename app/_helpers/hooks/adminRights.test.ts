/*
 * Checks that a higher admin level includes the rights of the lower ones, and that support staff
 * are recognized by alias alone.
 */
import { expect, test } from 'vitest';
import { adminRights } from './adminRights';

test.each([
  ['none', []],
  ['team', ['isTeamAdmin']],
  ['app', ['isAppAdmin', 'isTeamAdmin']],
  ['super', ['isSuperAdmin', 'isAppAdmin', 'isTeamAdmin']],
] as const)('level %s', (adminLevel, rights) => {
  // The result also holds the level as text, so only values that are exactly true count.
  const granted = Object.entries(adminRights({ adminLevel })).filter(([, right]) => right === true);
  expect(granted.map(([name]) => name)).toEqual(rights);
});

test.each([
  [{ adminLevel: 'none', alias: 'AppSupport' } as const, true],
  [{ adminLevel: 'super', alias: 'app support' } as const, false],
  [undefined, false],
])('support staff: %o', (member, isAppSupport) => {
  expect(adminRights(member).isAppSupport).toBe(isAppSupport);
});
