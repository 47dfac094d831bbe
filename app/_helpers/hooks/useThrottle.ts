import { useState } from 'react';
import { type Edges, throttle } from './rateLimit';
import { useLatest } from './useLatest';

/** One throttled function for the component's life; it reaches the callback of the latest render. */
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
