// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useRefetchOnSignals } from './useRefetchOnSignals';

afterEach(() => void vi.useRealTimers());

test('news that comes during a reload gets a reload of its own, and a failed one is not repeated', () => {
  vi.useFakeTimers();
  const refetch = vi.fn();
  const { rerender } = renderHook(
    ({ flag, loading }) =>
      useRefetchOnSignals({ signals: [flag], loading, isHeld: false, refetch }),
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
  // Not in the very turn of the answer, where the client would hand it out again.
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(reloads()).toBe(2);

  rerender({ flag, loading: true });
  rerender({ flag, loading: false });
  expect(reloads()).toBe(2);
});
