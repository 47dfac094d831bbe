import { expect, test } from 'vitest';
import { readPaneUrl } from './readPaneUrl';

test.each([
  ['/home/posts/12-caf%C3%A9', '/home/posts', '/'],
  ['/notifications/posts/3', '/notifications', '/notifications'],
  ['/rooms/12/posts/12?folder=5', '/rooms/12/posts?folder=5', '/rooms/12'],
  ['/rooms/12/members/7', '/rooms/12/members', '/rooms/12'],
  ['/rooms/12?folder=5&page=calendar', '/rooms/12?folder=5', '/rooms/12'],
  ['/bookmarks/0/posts/12/more', '/bookmarks/0/posts', '/bookmarks/0/posts'],
  ['/search/posts/12?q=a b', '/search?q=a b', '/search?q=c'],
  ['/search/members/7', '/search', '/search'],
])('%s is opened from %s', (url, listUrl, otherUrl) => {
  expect(readPaneUrl(url).listUrl).toBe(listUrl);
  expect(readPaneUrl(otherUrl)).toEqual({ list: readPaneUrl(url).list, listUrl: null });
});

test.each(['/', '/rooms/12', '/members/7/profile', '/posts?status=draft', '/unknown'])(
  '%s opens nothing beside a list',
  (url) => expect(readPaneUrl(url).listUrl).toBeNull(),
);

test('the lists of different rooms are told apart', () => {
  expect(readPaneUrl('/rooms/1').list).not.toBe(readPaneUrl('/rooms/2').list);
});
