import { useLayoutEffect, useRef, useState } from 'react';

const DEBOUNCE_MS = 50;

/**
 * The smallest height that the header has had. The panel below is sized by it, so that it doesn't
 * resize when the header expands again.
 */
export function useHeaderHeight<T extends HTMLElement>() {
  const header = useRef<T>(null);
  const [height, setHeight] = useState(0);
  useLayoutEffect(() => {
    const element = header.current;
    if (!element) return;
    setHeight(element.offsetHeight);
    let timer: ReturnType<typeof setTimeout>;
    const observer = new ResizeObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(
        () => setHeight((known) => Math.min(known, element.offsetHeight)),
        DEBOUNCE_MS,
      );
    });
    observer.observe(element);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, []);
  return { header, height };
}
