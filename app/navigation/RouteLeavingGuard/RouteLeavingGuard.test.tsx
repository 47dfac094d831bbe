import { act, cleanup, render } from '@testing-library/react';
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
  const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  await settled();
  return {
    questions: () => [...open.keys()],
    go: async (step: (to: typeof history) => unknown) => {
      void step(history);
      await settled();
    },
    answer: async (message: string, leave: boolean) => {
      await vi.waitFor(() => expect([...open.keys()]).toContain(message));
      open.get(message)?.(leave);
      open.delete(message);
      await settled();
    },
    /** The router's address and, in a browser, the one in its address bar. */
    at: () => [history.location.pathname, ...(isPhone ? [] : [window.location.pathname])],
  };
}

test.each([
  ['browser', false],
  ['phone', true],
])('in the %s, a screen is left only when every question is answered', async (_, isPhone) => {
  const { questions, go, answer, at } = await start(isPhone);
  const isAt = (path: string) => vi.waitFor(() => expect([...new Set(at())]).toEqual([path]));
  const leave = async () => {
    await answer('Leave?', true);
    await answer('Really?', true);
  };
  for (const path of ['/a', '/b']) {
    await go((history) => history.push(path));
    await leave();
    await isAt(path);
  }

  await go((history) => history.back());
  await answer('Leave?', true);
  await vi.waitFor(() => expect(questions()).toEqual(['Really?']));
  await answer('Really?', false);
  await isAt('/b');

  // Another address during the question takes its place.
  await go((history) => history.back());
  await go((history) => history.push('/c'));
  await vi.waitFor(() => expect(questions()).toEqual(['Leave?']));
  await leave();
  await isAt('/c');

  // The screen rewrites its own address.
  await go((history) => history.replace('/c?tab=1#top'));
  expect(questions()).toEqual([]);

  await go((history) => history.back());
  await leave();
  await isAt('/b');
});
