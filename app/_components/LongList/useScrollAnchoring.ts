import { scrollParentOf } from 'app/_helpers/scrollIntoView';
import {
  type RefObject,
  startTransition,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { animateRows } from './animateRows';
import { layOut, type RowId } from './rowLayout';

interface RenderedRows {
  list: RefObject<HTMLElement | null>;
  ids: readonly RowId[];
  renderedIds: readonly RowId[];
  /** Mutated: receives the measured heights of the rendered rows. */
  heights: Map<RowId, number>;
  estimatedHeight?: number;
  /** Called after the list has moved in the window without being scrolled. */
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
  const { list, ids, renderedIds, heights, estimatedHeight, onScroll } = rendered;
  /** The rendered rows' offsets in the scrolled content at the last measurement. */
  const last = useRef<{ pane: Element; ids: readonly RowId[]; tops: Map<RowId, number> }>(
    undefined,
  );

  const restoreAnchor = useEffectEvent(() => {
    const box = list.current;
    if (!box) return;
    const pane = scrollParentOf(box);
    const { scrollTop } = pane;
    // The page itself moves up in the window as it is scrolled.
    const edge = pane === document.scrollingElement ? 0 : topOf(pane);
    const begin = topOf(box) - edge + scrollTop;
    const rows = ([...box.children] as HTMLElement[]).map((element, index) => {
      const id = renderedIds[index] as RowId;
      if (element.offsetHeight) heights.set(id, element.offsetHeight);
      return { element, id, top: begin + element.offsetTop };
    });
    const tops = new Map(rows.map(({ id, top }) => [id, top]));
    const before = last.current;
    last.current = { pane, ids, tops };
    if (before?.pane !== pane) return;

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
    const observer = new ResizeObserver(() => {
      restoreAnchor();
      startTransition(onScroll);
    });
    for (let box = list.current; box; box = box.parentElement) observer.observe(box);
    return () => observer.disconnect();
  }, [list, onScroll]);
}
