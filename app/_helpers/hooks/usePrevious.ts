import { useEffect, useRef } from 'react';

/** What the previous render was given; null at the first. */
export function usePrevious<T>(value: T) {
  const previous = useRef<T | null>(null);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
