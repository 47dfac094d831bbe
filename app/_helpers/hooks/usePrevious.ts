import { useEffect, useRef } from 'react';

/** The value from the previous render; null on the first. */
export function usePrevious<T>(value: T) {
  const previous = useRef<T | null>(null);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
