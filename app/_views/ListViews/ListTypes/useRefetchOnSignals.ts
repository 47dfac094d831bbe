import { useEffect, useState } from 'react';

/** A flag that asks for a reload when it turns on, or a record that does so whenever it is a new one. */
type Signal = boolean | object | undefined;

interface Signals {
  signals: readonly [Signal, Signal?, Signal?];
  /** An answer that is on its way may be older than the news, and a reload would only share it; it waits. */
  loading: boolean;
  /** A reload would now take away what the member has scrolled to; it waits. */
  isHeld: boolean;
  refetch: () => unknown;
}

/** Loads a list again when something in it has changed. */
export function useRefetchOnSignals({ signals, loading, isHeld, refetch }: Signals) {
  const [first, second, third] = signals;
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
    if (!isDue || loading || isHeld) return;
    // In the moment of its answer a request still counts as running, and would be shared as well.
    const timer = setTimeout(() => {
      setDue(false);
      refetch();
    });
    return () => clearTimeout(timer);
  }, [isDue, loading, isHeld, refetch]);
}
