import { type RefObject, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { type MenuRow, ROW_HEIGHT } from '../model/walkMenu';
import { useTreeFocus } from './useTreeFocus';

/** Rows rendered above and below the viewport, so that fast scrolling shows no gaps. */
const OVERSCAN_COUNT = 50;
/** Scrolling re-renders the list only once per this many rows. */
const STEP = 10;

/**
 * Which rows of a scrolling list to render, and a function that scrolls one into view. If the
 * selected row is far down, the list starts there: its first rows would be rendered for nothing.
 */
function useVisibleRows(list: RefObject<HTMLElement | null>, selectedAt: number) {
  const [startAt] = useState(selectedAt > OVERSCAN_COUNT ? selectedAt : 0);
  const [top, setTop] = useState(startAt);
  const [count, setCount] = useState(0);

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

  useLayoutEffect(() => {
    const element = list.current;
    if (!element) return;
    const measure = () => {
      setTop(Math.floor(element.scrollTop / ROW_HEIGHT / STEP) * STEP);
      setCount(Math.ceil(element.clientHeight / ROW_HEIGHT) + STEP);
    };
    let isStarting = startAt > 0;
    const observer = new ResizeObserver(() => {
      // Here the layout is known and not yet painted, so scrolling forces no other.
      if (isStarting) reveal(startAt);
      isStarting = false;
      measure();
    });
    observer.observe(element);
    element.addEventListener('scroll', measure, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', measure);
    };
  }, [list, startAt, reveal]);

  const isInRange = (index: number) =>
    index >= top - OVERSCAN_COUNT && index < top + count + OVERSCAN_COUNT;

  return { isInRange, reveal };
}

/** Picks the rows to render: those near the viewport of `list`, and the one that takes the focus. */
export function useVirtualTree<Row extends MenuRow>(rows: Row[], selectedKey?: string) {
  const list = useRef<HTMLDivElement>(null);
  const activeRow = useRef<HTMLElement>(null);
  const setActiveRow = useCallback((row: HTMLElement | null) => {
    activeRow.current = row;
  }, []);
  const selectedAt = rows.findIndex(({ key }) => key === selectedKey);
  const { isInRange, reveal } = useVisibleRows(list, selectedAt);
  const { activeKey, ...focusEvents } = useTreeFocus({ rows, selectedKey, activeRow, reveal });

  const nodes = rows.flatMap((row, index) => {
    const isActive = row.key === activeKey;
    if (!isActive && !isInRange(index)) return [];
    return { row, isActive, top: index * ROW_HEIGHT, ref: isActive ? setActiveRow : null };
  });
  const style = { position: 'relative', height: rows.length * ROW_HEIGHT } as const;
  return { list, activeRow, reveal, nodes, treeProps: { style, ...focusEvents } };
}
