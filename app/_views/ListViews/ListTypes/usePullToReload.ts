import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeaderIndex';
import { useEffect } from 'react';

/** Makes a list's reload what pulling its panel down does. */
export function usePullToReload(refetch: () => Promise<unknown>) {
  const { setReload } = useScrollContext();
  useEffect(() => {
    // The panel drops the last list's reload when it shows this one.
    const timer = setTimeout(() => setReload(refetch), 1);
    return () => clearTimeout(timer);
  }, [refetch, setReload]);
}
