import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { afterPaint } from 'app/_helpers/afterPaint';
import { type RefObject, startTransition, useCallback, useEffect, useState } from 'react';

/** The scroll offset is rounded down to a multiple of this many pixels. */
const STEP = 200;
/** Pixels rendered beyond the panel's edges, so that fast scrolling shows no gaps. */
const OVERSCAN = 800;

const topOf = (element: Element) => element.getBoundingClientRect().top;

/** The pixel range of a list that is visible in its scroll panel, plus overscan at both ends. */
export function useVisibleRange(list: RefObject<HTMLElement | null>) {
  const { panel } = useScrollContext();
  /** How far the list is scrolled, in whole steps, so that small scrolls don't re-render. */
  const [offset, setOffset] = useState(0);
  const [height, setHeight] = useState(window.innerHeight);
  /** No overscan on the first render, for a faster first paint. */
  const [overscan, setOverscan] = useState(0);
  useEffect(() => afterPaint(() => startTransition(() => setOverscan(OVERSCAN))), []);

  const measure = useCallback(() => {
    if (!panel?.current || !list.current) return;
    const distance = topOf(panel.current) - topOf(list.current);
    setOffset(Math.floor(distance / STEP) * STEP);
    setHeight(panel.current.clientHeight);
  }, [panel, list]);

  useEffect(() => {
    const element = panel?.current;
    // A transition keeps scrolling responsive; the overscan covers the delay.
    const onScroll = () => startTransition(measure);
    element?.addEventListener('scroll', onScroll, { passive: true });
    return () => element?.removeEventListener('scroll', onScroll);
  }, [panel, measure]);

  // Without a panel the whole list counts as visible.
  const range = panel
    ? { from: offset - overscan, to: offset + height + overscan }
    : { from: 0, to: Number.POSITIVE_INFINITY };
  return { ...range, measure };
}
