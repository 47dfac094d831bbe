/*
 * Tables of cases pin down three pure functions: how a saved plugin is compared with the edited
 * one, how one option is set, and which access lists a request carries.
 */
import type { PluginACL } from 'app/vantor/hooks/plugins/query/PluginACL';
import { expect, test } from 'vitest';
import { changesOf, DEFAULT_ACL, requestOf, withOption } from './workingCopy';

const working = { options: { a: 1, b: 2 }, acl: DEFAULT_ACL, label: '' };

test.each([
  ['nothing', {}, false, false],
  ['a missing label', { label: null }, true, false],
  ['a missing rule', { acl: undefined }, true, true],
  ['the order of keys', { options: { b: 2, a: 1 } }, true, false],
])('what differs: %s', (_, saved, hasChanged, hasACLChanged) => {
  // The case's fields overlay the working copy, so an empty overlay is a saved plugin equal to it.
  // The order of keys counts because options are compared as JSON text.
  expect(changesOf({ ...working, ...saved }, working)).toEqual({ hasChanged, hasACLChanged });
});

test.each([
  [{ name: 'a', value: 3 }, '{"a":3,"b":2}'],
  [{ value: ['list'] }, '["list"]'],
])('setting %j gives %s', (change, expected) => {
  expect(JSON.stringify(withOption(working.options, change))).toBe(expected);
});

test.each([
  ['update', 'custom', 1],
  ['update', 'all', 0],
  ['create', 'all', 1],
] as const)('%s with "%s" sends %i entries', (mode, security, count) => {
  const acl: PluginACL = {
    ...DEFAULT_ACL,
    security,
    includeUserGroupIds: [{ id: 1, type: 'user' }],
  };
  const request = requestOf({ ...working, acl, hasACLChanged: true }, mode);
  // The rule has one user, so a count of 0 expects an emptied list and 1 the list as it was.
  expect(request.acl).toEqual({
    ...acl,
    includeUserGroupIds: acl.includeUserGroupIds.slice(0, count),
  });
});
