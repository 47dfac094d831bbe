import { type RefObject, useCallback, useRef, useState } from 'react';

/** State whose newest value can be read at once, before the next drawing and after the last one. */
export function useLiveState<T>(initial: () => T) {
  const [value, setValue] = useState(initial);
  const live = useRef(value);
  const set = useCallback((next: T) => {
    live.current = next;
    setValue(() => next);
  }, []);
  return [value, set, live as Readonly<RefObject<T>>] as const;
}
