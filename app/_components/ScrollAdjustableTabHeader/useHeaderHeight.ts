import { useLayoutEffect, useRef, useState } from 'react';

const SETTLING_TIME = 50;

/**
 * How much of the frame the header takes: its height at first, then the lowest it has folded to. The panel
 * below keeps that room when the header unfolds again, so that nothing in it moves.
 */
export function useHeaderHeight<T extends HTMLElement>() {
  const header = useRef<T>(null);
  const [height, setHeight] = useState(0);
  useLayoutEffect(() => {
    const element = header.current;
    if (!element) return;
    setHeight(element.offsetHeight);
    let settled: ReturnType<typeof setTimeout>;
    const observer = new ResizeObserver(() => {
      clearTimeout(settled);
      settled = setTimeout(
        () => setHeight((known) => Math.min(known, element.offsetHeight)),
        SETTLING_TIME,
      );
    });
    observer.observe(element);
    return () => {
      clearTimeout(settled);
      observer.disconnect();
    };
  }, []);
  return { header, height };
}
