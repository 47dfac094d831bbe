import { expect, test } from 'vitest';
import { postPath } from './postPath';

test.each([
  ['/', {}, '/home/posts/12?unread=1'],
  ['/home/posts/3', {}, '/home/posts/12?unread=1'],
  ['/posts/3', {}, '/posts/12?unread=1'],
  ['/notifications', {}, '/posts/12?unread=1'],
  ['/bookmarks/0/posts/3', {}, '/bookmarks/0/posts/12?unread=1'],
  ['/private_posts', {}, '/private_posts/12?unread=1'],
  ['/search/posts/3', {}, '/search/posts/12?unread=1#tag'],
  ['/rooms/7/posts/3', { roomId: '7' }, '/rooms/7/posts/12?unread=1'],
  ['/rooms/7/archived', { roomId: '7' }, '/rooms/7/archived/12'],
  // A dialog has no route params.
  ['/rooms/7/archived', {}, '/posts/12?unread=1'],
  ['/prerequisites/FIRE-1', { altPostId: 'FIRE-1' }, '/prerequisites/FIRE-1/posts/12'],
  [
    '/prerequisites/archived%2F1',
    { altPostId: 'archived/1' },
    '/prerequisites/archived%2F1/posts/12',
  ],
  ['/scheduled/3', {}, '/scheduled/12'],
])('from %s post 12 opens beside its list', (pathname, params, path) => {
  expect(postPath(12, { pathname, search: '?unread=1', hash: '#tag', params })).toBe(path);
});
