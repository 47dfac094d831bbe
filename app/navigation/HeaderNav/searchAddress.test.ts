/*
 * Checks the address for a missing query, a plain one and a hashtag.
 */
import { expect, test } from 'vitest';
import { searchAddress } from './searchAddress';

test.each([
  [undefined, '/search?q='],
  ['R&D at 100%', '/search?q=R%26D%20at%20100%25'],
  ['#tag', '/search?q=#tag'],
])('%s', (query, address) => {
  expect(searchAddress(query)).toBe(address);
});
