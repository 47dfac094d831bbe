// @vitest-environment jsdom
import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useRefetchOnSignals } from './useRefetchOnSignals';

test('news that comes during a reload gets a reload of its own, and a failed one is not repeated', () => {
  const refetch = vi.fn();
  const { rerender } = renderHook(
    ({ flag, loading }) =>
      useRefetchOnSignals({ signals: [flag], loading, isHeld: false, refetch }),
    { initialProps: { flag: {}, loading: false } },
  );
  const flag = {};
  rerender({ flag, loading: true });
  expect(refetch).toHaveBeenCalledTimes(1);
  rerender({ flag, loading: false });
  expect(refetch).toHaveBeenCalledTimes(2);

  rerender({ flag, loading: true });
  rerender({ flag, loading: false });
  expect(refetch).toHaveBeenCalledTimes(2);
});
