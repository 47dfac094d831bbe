import { afterPaint } from 'app/_helpers/afterPaint';
import { type RefObject, startTransition, useCallback, useEffect, useState } from 'react';

/** The scroll offset is rounded down to a multiple of this many pixels. */
const STEP = 200;
/** Pixels rendered beyond the window's edges, so that fast scrolling shows no gaps. */
const OVERSCAN = 800;

/**
 * The pixel range of a list that is in the window, plus overscan at both ends. A panel that scrolls
 * the list may show less of it.
 */
export function useVisibleRange(list: RefObject<HTMLElement | null>) {
  /** How far the list is scrolled, in whole steps, so that small scrolls don't re-render. */
  const [offset, setOffset] = useState(0);
  const [height, setHeight] = useState(window.innerHeight);
  /** No overscan on the first render, for a faster first paint. */
  const [overscan, setOverscan] = useState(0);
  useEffect(() => afterPaint(() => startTransition(() => setOverscan(OVERSCAN))), []);

  const measure = useCallback(() => {
    // Hidden, it has no place.
    if (!list.current?.offsetHeight) return;
    setOffset(Math.floor(-list.current.getBoundingClientRect().top / STEP) * STEP);
    setHeight(window.innerHeight);
  }, [list]);

  useEffect(() => {
    const onScroll = ({ target }: Event) => {
      // A transition keeps scrolling responsive; the overscan covers the delay.
      if (target instanceof Node && target.contains(list.current)) startTransition(measure);
    };
    // Captured, since scroll events don't bubble.
    const options = { capture: true, passive: true };
    document.addEventListener('scroll', onScroll, options);
    return () => document.removeEventListener('scroll', onScroll, options);
  }, [list, measure]);

  return { from: offset - overscan, to: offset + height + overscan, measure };
}
