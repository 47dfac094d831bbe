// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { type RightDrawerRequest, useRightDrawer } from './useRightDrawer';

const close = { open: false };

test.each<[string, RightDrawerRequest[], unknown[]]>([
  [
    'opens and closes by the same request',
    [{ type: 'addPost' }, { type: 'addPost' }],
    [false, 'addPost'],
  ],
  ['stays open for another content', [{ type: 'addPost' }, { type: 'addUser' }], [true, 'addUser']],
  ['keeps what it held', [{ type: 'addPost' }, close, {}], [true, 'addPost']],
])('%s', (_case, requests, outcome) => {
  const { result } = renderHook(useRightDrawer);
  // In one action, as a click that closes and opens does.
  act(() => {
    for (const request of requests) result.current.requestRightDrawer(request);
  });
  expect([result.current.isRightDrawerOpen, result.current.rightDrawerType]).toEqual(outcome);
});

test('a veto is asked once, and the newest of one asker counts', () => {
  const { result } = renderHook(useRightDrawer);
  const drawer = result.current;
  const [outdated, refuse] = [vi.fn(), vi.fn()];
  act(() => drawer.requestRightDrawer({ type: 'addPost' }));
  drawer.addOnCloseCallback('post', outdated, true);
  drawer.addOnCloseCallback('post', refuse, false);
  act(() => drawer.requestRightDrawer(close));
  expect(result.current.isRightDrawerOpen).toBe(true);
  act(() => drawer.requestRightDrawer(close));
  expect(result.current.isRightDrawerOpen).toBe(false);
  expect([outdated.mock.calls.length, refuse.mock.calls.length]).toEqual([0, 1]);
});

test('an asker may close the drawer by itself', () => {
  const { result } = renderHook(useRightDrawer);
  act(() => result.current.requestRightDrawer({ type: 'addPost' }));
  result.current.addOnCloseCallback(
    'post',
    () => void result.current.requestRightDrawer(close),
    false,
  );
  act(() => result.current.requestRightDrawer(close));
  expect(result.current.isRightDrawerOpen).toBe(false);
});
