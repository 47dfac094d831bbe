// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useRefetchOnSignals } from './useRefetchOnSignals';

afterEach(() => void vi.useRealTimers());

test('a signal during a refetch triggers another one, and a failed refetch is not repeated', () => {
  vi.useFakeTimers();
  const refetch = vi.fn();
  const { rerender } = renderHook(
    ({ flag, loading }) =>
      useRefetchOnSignals({ signals: [flag], loading, isPaused: false, refetch }),
    { initialProps: { flag: {}, loading: false } },
  );
  const reloads = () => {
    act(() => void vi.runAllTimers());
    return refetch.mock.calls.length;
  };
  expect(reloads()).toBe(1);

  const flag = {};
  rerender({ flag, loading: true });
  expect(reloads()).toBe(1);
  rerender({ flag, loading: false });
  // Not in the same tick as the response, when the request would still be deduplicated.
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(reloads()).toBe(2);

  rerender({ flag, loading: true });
  rerender({ flag, loading: false });
  expect(reloads()).toBe(2);
});
