import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';
import { ROW_HEIGHT } from '../model/walkMenu';

/** Rows rendered above and below the viewport, so that fast scrolling shows no gaps. */
const OVERSCAN_COUNT = 50;
/** Scrolling re-renders the list only once per this many rows. */
const STEP = 10;

/** Which rows of a scrolling list to render, and a function that scrolls one into view. */
export function useVisibleRows(list: RefObject<HTMLElement | null>) {
  const [top, setTop] = useState(0);
  const [count, setCount] = useState(0);

  useLayoutEffect(() => {
    const element = list.current;
    if (!element) return;
    const measure = () => {
      setTop(Math.floor(element.scrollTop / ROW_HEIGHT / STEP) * STEP);
      setCount(Math.ceil(element.clientHeight / ROW_HEIGHT) + STEP);
    };
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    element.addEventListener('scroll', measure, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', measure);
    };
  }, [list]);

  const isInRange = (index: number) =>
    index >= top - OVERSCAN_COUNT && index < top + count + OVERSCAN_COUNT;

  const reveal = useCallback(
    (index: number) => {
      const element = list.current;
      if (!element) return;
      const start = index * ROW_HEIGHT;
      const end = start + ROW_HEIGHT - element.clientHeight;
      element.scrollTop = Math.max(Math.min(element.scrollTop, start), end);
    },
    [list],
  );
  return { isInRange, reveal };
}
