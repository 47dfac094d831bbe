import { expect, test } from 'vitest';
import { resolveRoute } from './resolveRoute';

const cases: [url: string, ...destination: unknown[]][] = [
  // Legacy URLs; the more specific pattern wins.
  ['/loops/12/posts/34', '/rooms/12/posts/34'],
  ['/loops/12/members', '/rooms/12/members'],
  ['/loops/12/search', '/search'],
  ['/loops/12/anything', '/rooms/12'],
  ['/folders/7/posts', '/'],
  ['/archived/5', '/rooms/5/archived'],
  ['/members/9/profiles', '/members/9/profile'],
  ['/platform', '/miniappmanagement'],
  ['/notifications/posts', '/notifications'],
  ['/search/posts', '/search'],
  ['/rooms', '/rooms/new'],

  ['/', 'HomeView'],
  ['/notifications/posts/3', 'HomeView', { postId: '3' }, { selectedTab: 1 }],
  ['/rooms/new', 'RoomViews', { roomId: 'new' }],
  ['/rooms/5/edit', 'RoomViews', { roomId: '5' }],
  ['/rooms/5/archived/8', 'RoomViews', { roomId: '5', postId: '8' }],
  ['/rooms/5/chat', 'ChatView', { roomId: '5' }],
  ['/rooms/5/chat/old', 'RoomViews', { roomId: '5' }],
  ['/private_posts/4/more', 'PostViews', { postId: '4' }, { type: 'privatePosts' }],
  ['/private_postscript', 'DefaultPrivateRoute'],

  // Upper case, trailing slash and percent-encoding.
  ['/MenuEditor/', 'MenuEditor'],
  ['/collection/R%26D%2Fnews%20', 'CollectionView', { collectionName: 'R&D/news ' }],
  ['/collection/100%', 'CollectionView', { collectionName: '100%' }],
  ['/archived/a%2Fb', '/rooms/a%2Fb/archived'],

  // No prefix matching by default.
  ['/calendar/2026', 'DefaultPrivateRoute'],
  ['/created/intranet', 'DefaultPrivateRoute'],
];

test.each(cases)('%s leads to %s', (url, target, params = {}, props = undefined) => {
  const found = resolveRoute(url);
  if ('redirectTo' in found) return expect(found.redirectTo).toBe(target);
  const { route } = found;
  expect([route.screen, found.params, route.props]).toEqual([target, params, props]);
});
