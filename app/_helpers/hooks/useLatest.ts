import { useInsertionEffect, useRef } from 'react';

/** Holds what the latest render was given, for functions that are made once and called later. */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  // Insertion effects run first, so the other effects of the same render already read the new value.
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
