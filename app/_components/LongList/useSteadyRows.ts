import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { moveRows } from './moveRows';
import { layOut, type RowId } from './rowLayout';

interface DrawnRows {
  list: RefObject<HTMLElement | null>;
  ids: readonly RowId[];
  /** Position of the first drawn row. */
  start: number;
  /** Learns the heights of the drawn rows. */
  heights: Map<RowId, number>;
  usualHeight: number;
  /** Called when the panel was scrolled from here. */
  onScroll: () => void;
}

const topOf = (element: Element) => element.getBoundingClientRect().top;

const isSame = (ids: readonly RowId[], others: readonly RowId[]) =>
  ids === others || (ids.length === others.length && ids.every((id, at) => id === others[at]));

/**
 * Whatever changes in a list or above it, what the member has scrolled to stays where it is. At the very top
 * nothing is held: there new rows push the others down.
 */
export function useSteadyRows(drawn: DrawnRows) {
  const { list, ids, start, heights, usualHeight, onScroll } = drawn;
  const { panel } = useScrollContext();
  /** Where the drawn rows stood in the panel's content. */
  const last = useRef<{ ids: readonly RowId[]; places: Map<RowId, number> }>(undefined);

  const settle = useEffectEvent(() => {
    const [pane, box] = [panel?.current, list.current];
    if (!pane || !box) return;
    const { scrollTop } = pane;
    const begin = topOf(box) - topOf(pane) + scrollTop;
    const rows = ([...box.children] as HTMLElement[]).map((element, index) => {
      const id = ids[start + index] as RowId;
      if (element.offsetHeight) heights.set(id, element.offsetHeight);
      return { element, id, place: begin + element.offsetTop };
    });
    const places = new Map(rows.map(({ id, place }) => [id, place]));
    const before = last.current;
    last.current = { ids, places };
    if (!before) return;

    const isInSight = ([id, place]: [RowId, number]) =>
      place + (heights.get(id) ?? 0) > scrollTop && ids.includes(id);
    const held = scrollTop > 0 ? [...before.places].find(isInSight) : undefined;
    if (held) {
      const [id, place] = held;
      const placeInList = () => layOut(ids, heights, usualHeight)[ids.indexOf(id)] ?? 0;
      const drift = (places.get(id) ?? begin + placeInList()) - place;
      if (drift) {
        pane.scrollTop += drift;
        onScroll();
      }
    }
    if (isSame(before.ids, ids)) return;
    const scrolled = pane.scrollTop - scrollTop;
    moveRows(
      rows.map(({ element, id, place }) => {
        const from = before.places.get(id);
        return { element, way: from && place - from - scrolled };
      }),
    );
  });

  useLayoutEffect(settle);
  useEffect(() => {
    // Fonts, wider panes and what stands above the list change heights without drawing the list again.
    const observer = new ResizeObserver(() => settle());
    for (let box = list.current; box && box !== panel?.current; box = box.parentElement) {
      observer.observe(box);
    }
    return () => observer.disconnect();
  }, [list, panel]);
}
