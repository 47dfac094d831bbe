import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { styled } from 'lib/styling';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { layOut, type RowId, rowAt } from './rowLayout';
import { useScrollAnchoring } from './useScrollAnchoring';
import { useVisibleRange } from './useVisibleRange';

export interface LongListHandle {
  /** Scrolls just enough to show a row, and focuses it if the focus is already in the list. */
  reveal: (id: RowId) => void;
}

interface LongListProps<T> {
  ref?: Ref<LongListHandle>;
  items: readonly T[];
  /** Renders one row. It may have any height, and includes its own margins. */
  renderItem: (item: T) => ReactNode;
  /** Height in pixels assumed for rows that have not been measured yet. */
  estimatedHeight: number;
  /** The pager's; missing while all items are current. */
  refreshRows: ((rowsOnScreen: readonly T[]) => void) | undefined;
}

/**
 * A virtualized list inside a scrolling panel: only rows near the viewport are rendered, and
 * padding takes up the space of the others.
 */
export function LongList<T extends { id: RowId }>({
  ref,
  items,
  renderItem,
  estimatedHeight,
  refreshRows,
}: LongListProps<T>) {
  const { panel } = useScrollContext();
  const ids = useMemo(() => items.map(({ id }) => id), [items]);
  const [heights] = useState(() => new Map<RowId, number>());
  const list = useRef<HTMLDivElement>(null);
  const { from, to, measure } = useVisibleRange(list);

  const tops = layOut(ids, heights, estimatedHeight);
  const start = rowAt(tops, from);
  const end = Math.min(ids.length, rowAt(tops, to) + 1);
  useEffect(() => refreshRows?.(items.slice(start, end)), [refreshRows, items, start, end]);
  useScrollAnchoring({ list, ids, start, heights, estimatedHeight, onScroll: measure });

  useImperativeHandle(ref, () => ({
    reveal(id) {
      const row = list.current?.children[ids.indexOf(id) - start];
      if (!row || !panel?.current) return;
      const { top, bottom } = row.getBoundingClientRect();
      const edge = panel.current.getBoundingClientRect();
      panel.current.scrollTop += Math.min(0, top - edge.top) + Math.max(0, bottom - edge.bottom);
      if (list.current?.contains(document.activeElement)) {
        row.querySelector('a')?.focus({ preventScroll: true });
      }
    },
  }));

  const totalHeight = tops.at(-1) ?? 0;
  const padding = {
    paddingTop: tops[start],
    paddingBottom: totalHeight - (tops[end] ?? totalHeight),
  };
  return (
    <Rows ref={list} role="list" style={padding}>
      {items.slice(start, end).map((item) => (
        <Row key={item.id} role="listitem">
          {renderItem(item)}
        </Row>
      ))}
    </Rows>
  );
}

/** The list does its own scroll anchoring, so the browser's is turned off. */
const Rows = styled.div`
  position: relative;
  overflow-anchor: none;
`;

/** Contains the row's margins, so that they count towards its measured height. */
const Row = styled.div`
  display: flow-root;
`;
