import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { animateRows } from './animateRows';
import { layOut, type RowId } from './rowLayout';

interface RenderedRows {
  list: RefObject<HTMLElement | null>;
  ids: readonly RowId[];
  /** Index of the first rendered row. */
  start: number;
  /** Mutated: receives the measured heights of the rendered rows. */
  heights: Map<RowId, number>;
  estimatedHeight: number;
  /** Called after this hook has adjusted the panel's scroll position. */
  onScroll: () => void;
}

const topOf = (element: Element) => element.getBoundingClientRect().top;

const isSame = (ids: readonly RowId[], others: readonly RowId[]) =>
  ids === others || (ids.length === others.length && ids.every((id, at) => id === others[at]));

/**
 * Keeps the first visible row in place when content changes in or above the list. At the very top
 * there is no anchoring: new rows push the others down.
 */
export function useScrollAnchoring(rendered: RenderedRows) {
  const { list, ids, start, heights, estimatedHeight, onScroll } = rendered;
  const { panel } = useScrollContext();
  /** The rendered rows' offsets in the panel's content at the last measurement. */
  const last = useRef<{ ids: readonly RowId[]; tops: Map<RowId, number> }>(undefined);

  const restoreAnchor = useEffectEvent(() => {
    const [pane, box] = [panel?.current, list.current];
    if (!pane || !box) return;
    const { scrollTop } = pane;
    const begin = topOf(box) - topOf(pane) + scrollTop;
    const rows = ([...box.children] as HTMLElement[]).map((element, index) => {
      const id = ids[start + index] as RowId;
      if (element.offsetHeight) heights.set(id, element.offsetHeight);
      return { element, id, top: begin + element.offsetTop };
    });
    const tops = new Map(rows.map(({ id, top }) => [id, top]));
    const before = last.current;
    last.current = { ids, tops };
    if (!before) return;

    const isVisible = ([id, top]: [RowId, number]) =>
      top + (heights.get(id) ?? 0) > scrollTop && ids.includes(id);
    const anchor = scrollTop > 0 ? [...before.tops].find(isVisible) : undefined;
    if (anchor) {
      const [id, top] = anchor;
      const topInList = () => layOut(ids, heights, estimatedHeight)[ids.indexOf(id)] ?? 0;
      const drift = (tops.get(id) ?? begin + topInList()) - top;
      if (drift) {
        pane.scrollTop += drift;
        onScroll();
      }
    }
    if (isSame(before.ids, ids)) return;
    const scrolled = pane.scrollTop - scrollTop;
    animateRows(
      rows.map(({ element, id, top }) => {
        const from = before.tops.get(id);
        return { element, offset: from && top - from - scrolled };
      }),
    );
  });

  useLayoutEffect(restoreAnchor);
  useEffect(() => {
    // Font loading, resizing and content above the list change heights without a re-render.
    const observer = new ResizeObserver(() => restoreAnchor());
    for (let box = list.current; box && box !== panel?.current; box = box.parentElement) {
      observer.observe(box);
    }
    return () => observer.disconnect();
  }, [list, panel]);
}
