import { useEffect, useState } from 'react';

/** A flag triggers a refetch when it becomes true, an object whenever its identity changes. */
type Signal = boolean | object | undefined;

interface Signals {
  signals: readonly [Signal, Signal?, Signal?];
  /** Defers the refetch, which would be deduplicated with a request that may predate the change. */
  loading: boolean;
  /** Defers the refetch while it would discard the pages that the member has scrolled to. */
  isPaused: boolean;
  refetch: () => unknown;
}

/** Refetches a list when one of the signals reports a change. */
export function useRefetchOnSignals({ signals, loading, isPaused, refetch }: Signals) {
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
    if (!isDue || loading || isPaused) return;
    // Wait a tick: a request that has just resolved still counts as in flight for deduplication.
    const timer = setTimeout(() => {
      setDue(false);
      refetch();
    });
    return () => clearTimeout(timer);
  }, [isDue, loading, isPaused, refetch]);
}
