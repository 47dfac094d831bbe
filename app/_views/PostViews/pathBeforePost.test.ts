import { expect, it } from 'vitest';
import { pathBeforePost } from './pathBeforePost';

it.each([
  ['/featured_posts/abc', '?x=1', 'abc', '/featured_posts?x=1'],
  ['/bookmarks/0/posts/12/more', '', '12', '/bookmarks/0/posts'],
  ['/rooms/12/posts/12', '', '12', '/rooms/12/posts'],
  ['/home/posts/12-caf%C3%A9', '', '12-café', '/home/posts'],
  ['/private_posts', '?a', '12', '/private_posts?a'],
])('strips the post from %s%s', (pathname, search, postId, expected) => {
  expect(pathBeforePost({ pathname, search }, postId)).toBe(expected);
});
