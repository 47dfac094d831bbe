import { useInsertionEffect, useRef } from 'react';

/** A ref to the latest render's value, for callbacks that are created once and called later. */
export function useLatest<T>(value: T) {
  const latest = useRef(value);
  // Insertion effects run first, so other effects of the same render already see the new value.
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
