/*
 * Checks that a hashtag keeps its leading "#" while the characters after it are encoded.
 */
import { expect, test } from 'vitest';
import { searchUrl } from './searchUrl';

test.each([
  [undefined, '/search?q='],
  ['R&D at 100%', '/search?q=R%26D%20at%20100%25'],
  ['#tag', '/search?q=#tag'],
  ['#R&D', '/search?q=#R%26D'],
])('%s', (query, url) => {
  expect(searchUrl(query)).toBe(url);
});
