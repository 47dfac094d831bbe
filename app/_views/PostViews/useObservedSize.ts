import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

/** Returns a callback ref that reports its element's size, initially and on every resize. */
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
