/*
 * Checks how an iframe's message changes the header's initial parts, malformed lists included.
 * Each row gives the message and only the flags that should differ afterwards.
 */
import { expect, test } from 'vitest';
import { initialParts, updateParts } from './headerUpdate';

const logo = { selector: '#rightLogo', html: '<img alt="">' };

test.each([
  ['nothing', {}, {}],
  ['malformed lists', { hide: 'all', show: [null, 'logo', { selector: 1 }] }, {}],
  [
    'the search hidden for a logo',
    { hide: [{ selector: '#searchIcon' }], show: [logo] },
    { '#searchIcon': false, '#rightLogo': true },
  ],
  ['both hidden and shown', { hide: [logo], show: [logo] }, { '#rightLogo': true }],
])('an iframe sends %s', (_, update, changes) => {
  const parts = updateParts(initialParts, update);
  expect(parts.isShown).toEqual({ ...initialParts.isShown, ...changes });
  // Both rows that show the logo send its HTML too, so the flag's key tells which text to expect.
  expect(parts.rightLogo).toBe('#rightLogo' in changes ? logo.html : '');
});
