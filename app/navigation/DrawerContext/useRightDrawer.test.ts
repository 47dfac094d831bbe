/*
 * Sends each list of requests to the hook and checks whether the drawer ends up open, and with
 * which content.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test } from 'vitest';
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
  // The drawer's state lives outside the hook, so a case starts where the previous one ended: the
  // third begins open on addUser.
  const { result } = renderHook(useRightDrawer);
  // Batched in one act, like a click that both closes and opens.
  act(() => {
    for (const request of requests) result.current.requestRightDrawer(request);
  });
  expect([result.current.isRightDrawerOpen, result.current.rightDrawerType]).toEqual(outcome);
});
