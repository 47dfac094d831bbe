import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { useEffect } from 'react';

/** Registers `refetch` as the scroll panel's pull-to-refresh handler. */
export function usePullToReload(refetch: () => Promise<unknown>) {
  const { setReload } = useScrollContext();
  useEffect(() => {
    // Deferred, because the panel clears the previous list's handler when it shows this one.
    const timer = setTimeout(() => setReload(refetch), 1);
    return () => clearTimeout(timer);
  }, [refetch, setReload]);
}
