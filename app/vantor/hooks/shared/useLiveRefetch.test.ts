/*
 * Checks when `useLiveRefetch` starts its refetches, on a fake clock. Each row maps times in
 * milliseconds to steps, which timers carry out on a single mounted hook. The start times recorded
 * by `refetch` are then compared with the expected ones.
 */
import { renderHook } from '@testing-library/react';
import { announceReconnection } from 'app/vantor/client/reconnections';
import { expect, test, vi } from 'vitest';
import { useLiveRefetch } from './useLiveRefetch';

type Step = 'event' | 'reconnect' | 'pause' | 'resume' | 'unmount';

// Each refetch takes 200 ms and fails, which must neither repeat it nor block the next one.
test.each<[string, Record<number, Step>, number[]]>([
  ['a burst', { 0: 'event', 100: 'event', 300: 'event', 400: 'event' }, [0, 700]],
  ['separate events', { 0: 'event', 1500: 'event' }, [0, 1500]],
  ['an event during the first load', { 0: 'pause', 100: 'event', 900: 'resume' }, [900]],
  ['an event after a reconnect', { 0: 'reconnect', 100: 'event' }, [0, 700]],
  ['an unmount', { 0: 'event', 100: 'event', 300: 'unmount' }, [0]],
])('refetch times for %s', async (_, steps, expected) => {
  // In the burst, the first refetch runs from 0 to 200, and the 500 ms cooldown puts the second at
  // 700, which covers the events at 100, 300 and 400.
  vi.useFakeTimers({ now: 0 });
  const starts: number[] = [];
  const refetch = () => {
    starts.push(Date.now());
    return new Promise((_resolve, reject) => setTimeout(reject, 200));
  };
  const { result, rerender, unmount } = renderHook((options) => useLiveRefetch(refetch, options), {
    initialProps: { isPaused: false },
  });
  const run = {
    event: () => result.current(),
    reconnect: announceReconnection,
    pause: () => rerender({ isPaused: true }),
    resume: () => rerender({ isPaused: false }),
    unmount,
  };
  for (const [time, step] of Object.entries(steps)) setTimeout(run[step], Number(time));
  await vi.runAllTimersAsync();
  // Rounding to 100 ms hides small timer offsets.
  expect(starts.map((time) => Math.round(time / 100) * 100)).toEqual(expected);
});
