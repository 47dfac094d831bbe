import { useLayoutEffect, useRef, useState } from 'react';
import { useDebounce } from './useDebounce';

/** The width of an element, with debounced updates. */
export function useDebouncedWidth<Shown extends HTMLElement>(wait = 100) {
  const ref = useRef<Shown>(null);
  const [width, setWidth] = useState(0);
  const setWidthDebounced = useDebounce(setWidth, wait);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const measured = () => element.clientWidth;
    setWidth(measured());
    const observer = new ResizeObserver(() => setWidthDebounced(measured()));
    observer.observe(element);
    return () => observer.disconnect();
  }, [setWidthDebounced]);
  return { ref, width };
}
