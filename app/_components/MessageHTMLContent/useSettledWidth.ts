import { useDebounce } from 'app/_helpers/hooks';
import { useLayoutEffect, useRef, useState } from 'react';

const SETTLED_AFTER_MS = 100;

/** The width of an element, told anew once it has stopped changing. */
export function useSettledWidth<Shown extends HTMLElement>() {
  const ref = useRef<Shown>(null);
  const [width, setWidth] = useState(0);
  const setSettled = useDebounce(setWidth, SETTLED_AFTER_MS);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const measured = () => element.clientWidth;
    setWidth(measured());
    const observer = new ResizeObserver(() => setSettled(measured()));
    observer.observe(element);
    return () => observer.disconnect();
  }, [setSettled]);
  return { ref, width };
}
