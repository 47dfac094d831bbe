import { useEffect, useState } from 'react';

interface Signals {
  /** Each of them asks for a reload when it turns on. */
  signals: readonly [boolean, boolean?, boolean?];
  /** A reload would now take away what the member has scrolled to; it waits. */
  isHeld: boolean;
  refetch: () => unknown;
}

/** Loads a list again when something in it has changed. */
export function useRefetchOnSignals({ signals, isHeld, refetch }: Signals) {
  const [first, second = false, third = false] = signals;
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (first) setDue(true);
  }, [first]);
  useEffect(() => {
    if (second) setDue(true);
  }, [second]);
  useEffect(() => {
    if (third) setDue(true);
  }, [third]);

  useEffect(() => {
    if (!isDue || isHeld) return;
    setDue(false);
    refetch();
  }, [isDue, isHeld, refetch]);
}
