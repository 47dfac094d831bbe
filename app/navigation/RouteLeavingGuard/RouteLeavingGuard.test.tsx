/*
 * Runs the router with three guards, two active and one switched off, on the browser's history and
 * on the phone's. Instead of showing dialogs, start stores each prompt's answer callback in a map
 * under its message. The tests navigate with go, which waits for the first prompt, answer with
 * respond and compare the paths from at.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { type FakeBridge, installFakeBridge } from '../../../e2e/fakeBridge';

let phone: FakeBridge | undefined;

/** The history implementation is chosen at import time, so the modules are reloaded. */
async function start(isPhone: boolean) {
  vi.resetModules();
  // This must come before the imports below, because the history module looks for its environment
  // while it loads.
  phone = isPhone ? installFakeBridge() : undefined;
  const { history, Router } = await import('app/_helpers/history');
  const { RouteLeavingGuard } = await import('./RouteLeavingGuard');
  const open = new Map<string, (leave: boolean) => void>();
  render(
    <Router
      getUserConfirmation={(message, respond) => {
        open.set(message, respond);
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
    prompts: () => [...open.keys()],
    /** Navigates and waits for the prompt. */
    go: async (step: (to: typeof history) => unknown) => {
      const earlier = open.get('Leave?');
      void step(history);
      // Waits for a callback that is neither missing nor the one from before the step, so a prompt
      // still open from an earlier navigation doesn't count as the new one.
      await waitFor(() => expect([undefined, earlier]).not.toContain(open.get('Leave?')));
    },
    respond: async (message: string, leave: boolean) => {
      // Exactly one prompt may be open, so the guards have to ask one after the other. A question
      // from the guard with nothing to lose would fail here.
      expect([...open.keys()]).toEqual([message]);
      const respond = open.get(message);
      // Deleted before the answer is given, so that a prompt which the answer opens under the same
      // message stays in the map.
      open.delete(message);
      await act(async () => respond?.(leave));
    },
    /** The router's path and, in a browser, the window's. */
    at: () => [history.location.pathname, ...(isPhone ? [] : [window.location.pathname])],
  };
}

test.each([
  ['browser', false],
  ['phone', true],
])('in the %s, navigation proceeds only when every prompt is confirmed', async (_, isPhone) => {
  const { history, prompts, go, respond, at } = await start(isPhone);
  // The set merges equal paths: in a browser, '/b' twice becomes one entry, while a router and
  // window that disagree leave two and the wait goes on.
  const isAt = (path: string) => waitFor(() => expect([...new Set(at())]).toEqual([path]));
  const leave = async () => {
    await respond('Leave?', true);
    await respond('Really?', true);
  };
  for (const path of ['/a', '/b']) {
    await go((to) => to.push(path));
    await leave();
    await isAt(path);
  }

  await go((to) => to.back());
  await respond('Leave?', true);
  // One refusal is enough to stay, even after the other guard was confirmed.
  await respond('Really?', false);
  await isAt('/b');

  // A new navigation while the prompt is open replaces the pending one.
  await go((to) => to.back());
  await isAt('/b');
  await go((to) => to.push('/c'));
  await leave();
  await isAt('/c');

  // Changing only the query string or hash doesn't prompt.
  await act(() => history.replace('/c?tab=1#top'));
  expect([history.location.search, prompts()]).toEqual(['?tab=1', []]);

  // The query string was set with replace, so it added no entry and going back from /c leads to
  // /b.
  await go((to) => to.back());
  await leave();
  await isAt('/b');
});

test("the phone's back button goes back as far as the first screen", async () => {
  const { history, go, respond } = await start(true);
  const { useHandleBackButton } = await import('app/native/useHandleBackButton');
  // Replaced by a mock, so the test counts the calls without really navigating.
  const back = vi.spyOn(history, 'back').mockResolvedValue();
  renderHook(useHandleBackButton);
  phone?.fire('backbutton');
  expect(back).not.toHaveBeenCalled();
  await go((to) => to.push('/rooms/7'));
  await respond('Leave?', true);
  await respond('Really?', true);
  await waitFor(() => expect(history.location.pathname).toBe('/rooms/7'));
  phone?.fire('backbutton');
  expect(back).toHaveBeenCalledTimes(1);
});
