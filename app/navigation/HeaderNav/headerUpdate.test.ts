import { expect, test } from 'vitest';
import { initialParts, updateParts } from './headerUpdate';

const logo = { selector: '#rightLogo', html: '<img alt="">' };

test.each([
  ['nothing', {}, {}],
  ['lists of something else', { hide: 'all', show: [null, 'logo', { selector: 1 }] }, {}],
  [
    'the search hidden for a logo',
    { hide: [{ selector: '#searchIcon' }], show: [logo] },
    { '#searchIcon': false, '#rightLogo': true },
  ],
  ['both hidden and shown', { hide: [logo], show: [logo] }, { '#rightLogo': true }],
])('a page asks for %s', (_, wish, changes) => {
  const parts = updateParts(initialParts, wish);
  expect(parts.isShown).toEqual({ ...initialParts.isShown, ...changes });
  expect(parts.rightLogo).toBe('#rightLogo' in changes ? logo.html : '');
});
