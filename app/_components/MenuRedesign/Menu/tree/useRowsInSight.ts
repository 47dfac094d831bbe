import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';
import { ROW_HEIGHT } from '../model/walkMenu';

/** Rows drawn above and below the ones in sight, so that fast scrolling shows no gaps. */
const OVERSCAN_COUNT = 50;
/** Scrolling draws the list anew only once in so many rows. */
const STEP = 10;

/** Which rows of a scrolling list are worth drawing, and the way to bring one into view. */
export function useRowsInSight(list: RefObject<HTMLElement | null>) {
  const [top, setTop] = useState(0);
  const [count, setCount] = useState(0);

  useLayoutEffect(() => {
    const element = list.current;
    if (!element) return;
    const look = () => {
      setTop(Math.floor(element.scrollTop / ROW_HEIGHT / STEP) * STEP);
      setCount(Math.ceil(element.clientHeight / ROW_HEIGHT) + STEP);
    };
    const observer = new ResizeObserver(look);
    observer.observe(element);
    element.addEventListener('scroll', look, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', look);
    };
  }, [list]);

  const isInSight = (index: number) =>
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
  return { isInSight, reveal };
}
