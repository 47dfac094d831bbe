import { useRef } from 'react';
import { isSecondClick } from '../isSecondClick';

/**
 * Wraps an async action so that a double click runs it once, and calls are ignored while an earlier
 * one is in flight.
 */
export function useSingleFlight<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const isBusy = useRef(false);
  return async (...args: Args) => {
    if (isBusy.current || isSecondClick()) return;
    isBusy.current = true;
    try {
      await action(...args);
    } finally {
      isBusy.current = false;
    }
  };
}
