import { expect, test } from 'vitest';
import { locationQuery } from './query';

test.each([
  ['/rooms/7', '?q=two+words&page&folder=', { q: 'two words', page: null, folder: '' }],
  ['/rooms/7', '?tag=a&tag=b', { tag: ['a', 'b'] }],
  ['/rooms/7?page=3#top', '', { page: '3' }],
  ['/rooms/7', '', {}],
])('query of %s%s', (pathname, search, query) => {
  expect(locationQuery({ pathname, search })).toEqual(query);
});
