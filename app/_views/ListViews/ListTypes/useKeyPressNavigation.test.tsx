import { fireEvent, renderHook } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { RouteParamsContext } from 'app/navigation/routing/useRouteParams';
import { expect, test } from 'vitest';
import { neighbourPath } from './neighbourPath';
import { useKeyPressNavigation } from './useKeyPressNavigation';

test('replaces only the post id, even if the room has the same id', () => {
  const location = { pathname: '/rooms/15/posts/15', search: '?folder=3' };
  expect(neighbourPath(location, '15', 16)).toBe('/rooms/15/posts/16?folder=3');
});

test('each press counts, even before the post of the last one is rendered', async () => {
  await history.replace('/home/posts/1?unread=1');
  const postList = [{ id: 1 }, { id: 2 }, { id: 3 }];
  renderHook(() => useKeyPressNavigation({ list: { current: null }, postList }), {
    wrapper: ({ children }) => (
      <RouteParamsContext value={{ postId: '1' }}>{children}</RouteParamsContext>
    ),
  });
  for (const id of [2, 3]) {
    fireEvent.keyDown(window, { keyCode: 40 });
    await expect.poll(() => history.location.pathname).toBe(`/home/posts/${id}`);
  }
});
