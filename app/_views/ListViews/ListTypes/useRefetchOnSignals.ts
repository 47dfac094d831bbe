import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useEffect } from 'react';

/** Triggers a refetch whenever it changes to a truthy value: an event count, a flag or an object. */
type Signal = number | boolean | object | undefined;

interface Signals {
  signals: readonly [Signal, Signal?, Signal?];
  loading: boolean;
  refetch: () => Promise<unknown>;
}

function useOnSignal(signal: Signal, onSignal: () => void) {
  useEffect(() => {
    if (signal) onSignal();
  }, [signal, onSignal]);
}

/** `useLiveRefetch` for a list that gets its events as props or from a context. */
export function useRefetchOnSignals({ signals, loading, refetch }: Signals) {
  const markStale = useLiveRefetch(refetch, { isPaused: loading });
  useOnSignal(signals[0], markStale);
  useOnSignal(signals[1], markStale);
  useOnSignal(signals[2], markStale);
}
