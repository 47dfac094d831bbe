import { useLayoutEffect, useRef, useState } from 'react';

const DEBOUNCE_MS = 50;

/**
 * The smallest height that the header has had in a frame of this size. The panel below is sized by
 * it, so that it doesn't resize when the header expands again. A phone's keyboard changes the frame,
 * and a low one has a lower header.
 */
export function useHeaderHeight<T extends HTMLElement>() {
  const header = useRef<T>(null);
  const [height, setHeight] = useState(0);
  useLayoutEffect(() => {
    const element = header.current;
    if (!element) return;
    setHeight(element.offsetHeight);
    const frame = element.parentElement;
    let frameHeight = frame?.clientHeight;
    let timer: ReturnType<typeof setTimeout>;
    const measure = () => {
      const isSameFrame = frameHeight === frame?.clientHeight;
      frameHeight = frame?.clientHeight;
      const current = element.offsetHeight;
      setHeight((known) => (isSameFrame ? Math.min(known, current) : current));
    };
    const observer = new ResizeObserver(() => {
      clearTimeout(timer);
      timer = setTimeout(measure, DEBOUNCE_MS);
    });
    observer.observe(element);
    if (frame) observer.observe(frame);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, []);
  return { header, height };
}
