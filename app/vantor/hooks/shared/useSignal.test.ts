// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useSignal } from './useSignal';

test('a burst of events keeps the flag true until two seconds after the last one', () => {
  vi.useFakeTimers();
  const { result } = renderHook(useSignal);
  const flags: [time: number, isRaised: boolean][] = [];
  for (let time = 0; time <= 5500; time += 500) {
    if ([0, 1500, 3000].includes(time)) act(() => result.current[1]());
    flags.push([time, result.current[0]]);
    act(() => vi.advanceTimersByTime(500));
  }
  expect(flags.filter(([, isRaised]) => !isRaised).map(([time]) => time)).toEqual([5000, 5500]);
  vi.useRealTimers();
});
