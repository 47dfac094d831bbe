import { useState } from 'react';
import { debounce, type Edges } from './rateLimit';
import { useLatest } from './useLatest';

/**
 * A stable debounced function that always calls the latest render's callback.
 * A call pending at unmount still runs, so that no input is lost.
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
