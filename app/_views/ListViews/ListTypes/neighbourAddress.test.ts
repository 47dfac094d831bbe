import { expect, test } from 'vitest';
import { neighbourAddress } from './neighbourAddress';

test('only the post changes, even in a room of the same number', () => {
  const address = { pathname: '/rooms/15/posts/15', search: '?folder=3' };
  expect(neighbourAddress(address, '15', 16)).toBe('/rooms/15/posts/16?folder=3');
});
