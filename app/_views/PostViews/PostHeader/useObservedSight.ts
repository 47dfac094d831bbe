import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

/** Gives a ref whose element reports when it scrolls out of view and back. */
export function useObservedSight(report: (isInSight: boolean) => void) {
  const latest = useLatest(report);
  return useCallback(
    (element: Element | null) => {
      if (!element) return;
      const observer = new IntersectionObserver((entries) => {
        const last = entries.at(-1);
        if (last) latest.current(last.isIntersecting);
      });
      observer.observe(element);
      return () => observer.disconnect();
    },
    [latest],
  );
}
