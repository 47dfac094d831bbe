import { useDebounce } from 'app/_helpers/hooks';
import { useLayoutEffect, useRef, useState } from 'react';

const DEBOUNCE_MS = 100;

/** The width of an element, with debounced updates. */
export function useDebouncedWidth<Shown extends HTMLElement>() {
  const ref = useRef<Shown>(null);
  const [width, setWidth] = useState(0);
  const setWidthDebounced = useDebounce(setWidth, DEBOUNCE_MS);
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
