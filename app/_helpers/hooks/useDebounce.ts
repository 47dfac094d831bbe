import { useState } from 'react';
import { debounce, type Edges } from './rateLimit';
import { useLatest } from './useLatest';

/**
 * One debounced function for the component's life; it reaches the callback of the latest render.
 * A call that still waits when the component goes is made all the same, so that no input is lost.
 */
export function useDebounce<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options?: Edges,
) {
  const latest = useLatest(callback);
  const [debounced] = useState(() =>
    debounce((...args: Args) => latest.current(...args), wait, options),
  );
  return debounced;
}
