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
  ['remembers its content', [{ type: 'addPost' }, close, {}], [true, 'addPost']],
])('%s', (_case, requests, outcome) => {
  const { result } = renderHook(useRightDrawer);
  // Batched in one act, like a click that both closes and opens.
  act(() => {
    for (const request of requests) result.current.requestRightDrawer(request);
  });
  expect([result.current.isRightDrawerOpen, result.current.rightDrawerType]).toEqual(outcome);
});

test('a veto runs once, and replaces an earlier one with the same id', () => {
  const { result } = renderHook(useRightDrawer);
  const drawer = result.current;
  const [outdated, latest] = [vi.fn(), vi.fn()];
  act(() => drawer.requestRightDrawer({ type: 'addPost' }));
  drawer.addOnCloseCallback('post', outdated, true);
  drawer.addOnCloseCallback('post', latest, false);
  act(() => drawer.requestRightDrawer(close));
  expect(result.current.isRightDrawerOpen).toBe(true);
  act(() => drawer.requestRightDrawer(close));
  expect(result.current.isRightDrawerOpen).toBe(false);
  expect([outdated.mock.calls.length, latest.mock.calls.length]).toEqual([0, 1]);
});

test('a veto callback can close the drawer itself', () => {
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
