import { useEffect } from 'react';
import { useLatest } from './useLatest';

/** Calls back every `delay` milliseconds while the component is mounted; null pauses. */
export function useInterval(callback: () => void, delay: number | null) {
  const latest = useLatest(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer);
  }, [delay, latest]);
}
