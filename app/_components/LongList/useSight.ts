import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { type RefObject, startTransition, useCallback, useEffect, useState } from 'react';

/** Pixels between two looks. */
const STEP = 200;
/** Pixels that are drawn beyond the panel's edges, for fast scrolling. */
const AHEAD = 800;

const topOf = (element: Element) => element.getBoundingClientRect().top;

/** Which part of a list the panel around it shows, with some more at both ends. */
export function useSight(list: RefObject<HTMLElement | null>) {
  const { panel } = useScrollContext();
  /** How far the panel has gone into the list, in whole steps: within one, nothing is drawn again. */
  const [depth, setDepth] = useState(0);
  const [height, setHeight] = useState(window.innerHeight);
  /** At first nothing but what is seen, so that it is there the sooner. */
  const [ahead, setAhead] = useState(0);
  useEffect(() => setAhead(AHEAD), []);

  const look = useCallback(() => {
    if (!panel?.current || !list.current) return;
    const distance = topOf(panel.current) - topOf(list.current);
    setDepth(Math.floor(distance / STEP) * STEP);
    setHeight(panel.current.clientHeight);
  }, [panel, list]);

  useEffect(() => {
    const element = panel?.current;
    // There is time until the new rows come into sight, and scrolling must not wait for them.
    const follow = () => startTransition(look);
    element?.addEventListener('scroll', follow, { passive: true });
    return () => element?.removeEventListener('scroll', follow);
  }, [panel, look]);

  // Without a panel the whole list is in sight.
  const sight = panel
    ? { from: depth - ahead, to: depth + height + ahead }
    : { from: 0, to: Number.POSITIVE_INFINITY };
  return { ...sight, look };
}
