import { expect, test } from 'vitest';
import { splitAtKeyword } from './splitAtKeyword';

test.each([
  ['Plans and Analysis', 'an', ['Pl', 'an', 's ', 'an', 'd ', 'An', 'alysis']],
  ['Plans', '', ['Plans']],
  ['a.b axb', 'a.b', ['', 'a.b', ' axb']],
  ['Tins (*new)', '(*', ['Tins ', '(*', 'new)']],
  ['Tins', '[\\', ['Tins']],
])('splits %j at %j', (title, keyword, parts) => {
  expect(splitAtKeyword(title, keyword)).toEqual(parts);
});
