/*
 * Checks that changing one right of a stored value yields the right composite value.
 */
import { expect, test } from 'vitest';
import { type Access, type Action, getCompositeSecurityValue, rightsOf } from './fieldSecurity';

// The first four rows form a chain, each starting from the previous result; the last shows an
// unknown value treated as 'all' for both rights.
test.each<[from: string | undefined, Action, Access, to: string]>([
  [undefined, 'view', 'owners_only', 'owners_only_view'],
  ['owners_only_view', 'createEdit', 'owners_only', 'owners_only'],
  ['owners_only', 'view', 'all', 'owners_only_create_edit'],
  ['owners_only_create_edit', 'createEdit', 'all', 'all'],
  ['something else', 'createEdit', 'owners_only', 'owners_only_create_edit'],
])('%s, with %s set to %s, becomes %s', (from, action, access, to) => {
  expect(getCompositeSecurityValue({ ...rightsOf(from), [action]: access })).toBe(to);
});
