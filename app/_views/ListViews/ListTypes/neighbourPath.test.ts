import { expect, test } from 'vitest';
import { neighbourPath } from './neighbourPath';

test('replaces only the post id, even if the room has the same id', () => {
  const location = { pathname: '/rooms/15/posts/15', search: '?folder=3' };
  expect(neighbourPath(location, '15', 16)).toBe('/rooms/15/posts/16?folder=3');
});
