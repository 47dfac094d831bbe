import { expect, test } from 'vitest';
import { ALL_TYPES, toggleType } from './groupFilter';

test.each([
  [ALL_TYPES, 'sync', ['local', 'user_attributes', 'system']],
  [['system'], 'local', ['local', 'system']],
  [['local'], 'all', ALL_TYPES],
  [ALL_TYPES, 'all', []],
] as const)('%j with %s toggled', (ticked, toggled, expected) => {
  expect(toggleType(ticked, toggled)).toEqual(expected);
});
