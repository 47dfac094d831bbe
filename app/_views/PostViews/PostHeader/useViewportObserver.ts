import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback } from 'react';

/** Returns a callback ref that reports when its element enters or leaves the viewport. */
export function useViewportObserver(report: (isInViewport: boolean) => void) {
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
