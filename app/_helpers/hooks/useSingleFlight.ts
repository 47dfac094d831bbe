import { useRef } from 'react';

/** Wraps an async action so that calls are ignored while an earlier one is in flight. */
export function useSingleFlight<Args extends unknown[]>(action: (...args: Args) => Promise<void>) {
  const isBusy = useRef(false);
  return async (...args: Args) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await action(...args);
    } finally {
      isBusy.current = false;
    }
  };
}
