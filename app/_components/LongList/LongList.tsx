import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { styled } from 'lib/styling';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { layOut, type RowId, rowAt } from './rowLayout';
import { useFocusSuccession } from './useFocusSuccession';
import { useScrollAnchoring } from './useScrollAnchoring';
import { useVisibleRange } from './useVisibleRange';

export interface LongListHandle {
  /** Scrolls just enough to show a row, and focuses it if the focus is already in the list. */
  reveal: (id: RowId) => void;
}

interface LongListProps<T> {
  ref?: Ref<LongListHandle>;
  items: readonly T[];
  /** Identifies an item, if ids alone are not unique. Must be a stable function. */
  keyOf?: (item: T) => RowId;
  /** Renders one row. It may have any height, and includes its own margins. */
  renderItem: (item: T) => ReactNode;
  /** Height in pixels assumed for rows that have not been measured yet; the others' by default. */
  estimatedHeight?: number;
  /** A list of up to so many rows is rendered whole, so that the browser's search finds them all. */
  wholeUpTo?: number;
  /** The pager's; missing while all items are current. */
  refreshRows: ((rowsOnScreen: readonly T[]) => void) | undefined;
}

/** How many of the rows that were used last stay rendered. */
const USED_ROWS = 20;

const idOf = ({ id }: { id: RowId }) => id;

/**
 * A virtualized list, in whichever element scrolls it: only rows near the viewport are rendered, and
 * margins take up the space of the others. Rows that were clicked or focused stay, with whatever was
 * typed or opened in them.
 */
export function LongList<T extends { id: RowId }>({
  ref,
  items,
  keyOf = idOf,
  renderItem,
  estimatedHeight,
  wholeUpTo = 100,
  refreshRows,
}: LongListProps<T>) {
  const ids = useMemo(() => items.map(keyOf), [items, keyOf]);
  const [heights] = useState(() => new Map<RowId, number>());
  const [used] = useState(() => new Set<RowId>());
  const list = useRef<HTMLDivElement>(null);
  const { from, to, measure } = useVisibleRange(list);

  const tops = layOut(ids, heights, estimatedHeight);
  const start = rowAt(tops, from);
  const end = Math.min(ids.length, rowAt(tops, to) + 1);
  useEffect(() => refreshRows?.(items.slice(start, end)), [refreshRows, items, start, end]);

  const isWhole = ids.length <= wholeUpTo;
  const lastUsed = ids.indexOf([...used].at(-1) ?? '');
  const isRendered = ([index, id]: [number, RowId]) =>
    isWhole ||
    (index >= start && index < end) ||
    used.has(id) ||
    // The Tab key goes there from the focused row, wherever the list is scrolled to.
    (lastUsed >= 0 && Math.abs(index - lastUsed) === 1);
  const rendered = [...ids.entries()].filter(isRendered);
  const renderedIds = rendered.map(([, id]) => id);
  useScrollAnchoring({ list, ids, renderedIds, heights, estimatedHeight, onScroll: measure });
  const focusSuccession = useFocusSuccession({ list, ids, rendered, used });

  const onUse = useCallback(
    (id: RowId) => {
      used.delete(id);
      used.add(id);
      const [oldest] = used;
      if (used.size > USED_ROWS && oldest !== undefined) used.delete(oldest);
    },
    [used],
  );
  useImperativeHandle(ref, () => ({
    reveal(id) {
      const row = list.current?.children[renderedIds.indexOf(id)];
      if (!row) return;
      scrollIntoView(row, { align: 'nearest', duration: 0 });
      if (list.current?.contains(document.activeElement)) {
        row.querySelector('a')?.focus({ preventScroll: true });
      }
    },
  }));

  let bottom = 0;
  return (
    <Rows
      ref={list}
      role="list"
      {...focusSuccession}
      style={{ paddingBottom: (tops.at(-1) ?? 0) - (tops[(rendered.at(-1)?.[0] ?? -1) + 1] ?? 0) }}
    >
      {rendered.map(([index, id]) => {
        const marginTop = (tops[index] ?? 0) - bottom;
        bottom = tops[index + 1] ?? 0;
        return (
          <Row
            key={id}
            {...{ id, renderItem, onUse, marginTop }}
            item={items[index] as T}
            position={index + 1}
            total={ids.length}
          />
        );
      })}
    </Rows>
  );
}

interface RowProps<T> {
  id: RowId;
  item: T;
  renderItem: (item: T) => ReactNode;
  marginTop: number;
  position: number;
  total: number;
  onUse: (id: RowId) => void;
}

function Row<T>({ id, item, renderItem, marginTop, position, total, onUse }: RowProps<T>) {
  // The same element again, so that scrolling doesn't render the rows that stay.
  const content = useMemo(() => renderItem(item), [renderItem, item]);
  const use = () => onUse(id);
  return (
    <Box
      role="listitem"
      aria-posinset={position}
      aria-setsize={total}
      style={{ marginTop }}
      onFocus={use}
      onPointerDown={use}
    >
      {content}
    </Box>
  );
}

/** The list does its own scroll anchoring, so the browser's is turned off. */
const Rows = styled.div`
  position: relative;
  display: flow-root;
  overflow-anchor: none;
`;

/** Contains the row's margins, so that they count towards its measured height. */
const Box = styled.div`
  display: flow-root;
`;
