import { act, cleanup, render, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../../e2e/fakeBridge';

let phone: FakeBridge | undefined;
afterEach(() => {
  cleanup();
  phone?.remove();
});

/** The client decides once, when it loads, where its addresses live. */
async function start(isPhone: boolean) {
  vi.resetModules();
  phone = isPhone ? installFakeBridge() : undefined;
  const { history, Router } = await import('app/_helpers/history');
  const { RouteLeavingGuard } = await import('./RouteLeavingGuard');
  const open = new Map<string, (leave: boolean) => void>();
  render(
    <Router
      getUserConfirmation={(message, answer) => {
        open.set(message, answer);
        return () => open.delete(message);
      }}
    >
      <RouteLeavingGuard message="Leave?" />
      <RouteLeavingGuard message="Really?" />
      <RouteLeavingGuard message="Nothing to lose" when={false} />
    </Router>,
  );
  return {
    history,
    questions: () => [...open.keys()],
    /** Until the member is asked about this step. */
    go: async (step: (to: typeof history) => unknown) => {
      const earlier = open.get('Leave?');
      void step(history);
      await waitFor(() => expect([undefined, earlier]).not.toContain(open.get('Leave?')));
    },
    answer: async (message: string, leave: boolean) => {
      expect([...open.keys()]).toEqual([message]);
      const answer = open.get(message);
      open.delete(message);
      await act(async () => answer?.(leave));
    },
    /** The router's address and, in a browser, the one in its address bar. */
    at: () => [history.location.pathname, ...(isPhone ? [] : [window.location.pathname])],
  };
}

test.each([
  ['browser', false],
  ['phone', true],
])('in the %s, a screen is left only when every question is answered', async (_, isPhone) => {
  const { history, questions, go, answer, at } = await start(isPhone);
  const isAt = (path: string) => waitFor(() => expect([...new Set(at())]).toEqual([path]));
  const leave = async () => {
    await answer('Leave?', true);
    await answer('Really?', true);
  };
  for (const path of ['/a', '/b']) {
    await go((to) => to.push(path));
    await leave();
    await isAt(path);
  }

  await go((to) => to.back());
  await answer('Leave?', true);
  await answer('Really?', false);
  await isAt('/b');

  // Another address during the question takes its place.
  await go((to) => to.back());
  await isAt('/b');
  await go((to) => to.push('/c'));
  await leave();
  await isAt('/c');

  // The screen rewrites its own address.
  await act(() => history.replace('/c?tab=1#top'));
  expect([history.location.search, questions()]).toEqual(['?tab=1', []]);

  await go((to) => to.back());
  await leave();
  await isAt('/b');
});
