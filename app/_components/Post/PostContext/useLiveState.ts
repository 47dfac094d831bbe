import { type RefObject, useCallback, useRef, useState } from 'react';

/** State plus a ref to its latest value, readable before the next render and after unmount. */
export function useLiveState<T>(initial: () => T) {
  const [value, setValue] = useState(initial);
  const live = useRef(value);
  const set = useCallback((next: T) => {
    live.current = next;
    setValue(() => next);
  }, []);
  return [value, set, live as Readonly<RefObject<T>>] as const;
}
