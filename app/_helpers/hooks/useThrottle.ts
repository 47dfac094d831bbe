import { useState } from 'react';
import { type Edges, throttle } from './rateLimit';
import { useLatest } from './useLatest';

/** A stable throttled function that always calls the latest render's callback. */
export function useThrottle<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options?: Edges,
) {
  const latest = useLatest(callback);
  const [throttled] = useState(() =>
    throttle((...args: Args) => latest.current(...args), wait, options),
  );
  return throttled;
}
