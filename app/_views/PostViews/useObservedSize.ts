import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

/** Gives a ref whose element reports its size, at first and whenever it changes. */
export function useObservedSize(report: (size: { width: number; height: number }) => void) {
  const latest = useLatest(report);
  return useCallback(
    (element: Element | null) => {
      if (!element) return;
      const observer = new ResizeObserver(([entry]) => {
        if (entry) latest.current(entry.contentRect);
      });
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}
