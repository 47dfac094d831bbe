// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useThrottleNotifications } from './useThrottleNotifications';

test('each action and room pair is throttled separately', () => {
  vi.useFakeTimers();
  const { result } = renderHook(() => useThrottleNotifications(1000));
  const passed = [
    [0, 'post', 7],
    [0, 'read', 7],
    [500, 'post', 8],
    [600, 'post', 7],
    [1200, 'post', 7],
    [1300, 'post', 8],
    [1600, 'post', 8],
  ].filter(([time, action, id], index, events) => {
    vi.advanceTimersByTime(Number(time) - Number(events[index - 1]?.[0] ?? 0));
    return result.current.throttleNotifications({ action: String(action), id: Number(id) });
  });
  expect(passed.map(([time]) => time)).toEqual([0, 0, 500, 1200, 1600]);
  vi.useRealTimers();
});
