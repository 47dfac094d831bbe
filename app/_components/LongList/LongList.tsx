import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { styled } from 'lib/styling';
import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { layOut, type RowId, rowAt } from './rowLayout';
import { useSight } from './useSight';
import { useSteadyRows } from './useSteadyRows';

export interface LongListHandle {
  /** Scrolls no further than it takes to see a row. The focus, if it is in the list, goes along. */
  reveal: (id: RowId) => void;
}

interface LongListProps<T> {
  ref?: Ref<LongListHandle>;
  items: readonly T[];
  /** Draws an entry's row. It may be of any height, and brings its margins along. */
  renderItem: (item: T) => ReactNode;
  /** Pixels, for rows that were not drawn yet. */
  usualHeight: number;
}

/**
 * A list of any length inside a scrolling panel: only the rows in sight are drawn, and the others are room
 * above and below them.
 */
export function LongList<T extends { id: RowId }>({
  ref,
  items,
  renderItem,
  usualHeight,
}: LongListProps<T>) {
  const { panel } = useScrollContext();
  const ids = useMemo(() => items.map(({ id }) => id), [items]);
  const [heights] = useState(() => new Map<RowId, number>());
  const list = useRef<HTMLDivElement>(null);
  const { from, to, look } = useSight(list);

  const tops = layOut(ids, heights, usualHeight);
  const start = rowAt(tops, from);
  const end = Math.min(ids.length, rowAt(tops, to) + 1);
  useSteadyRows({ list, ids, start, heights, usualHeight, onScroll: look });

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

  const whole = tops.at(-1) ?? 0;
  const room = { paddingTop: tops[start], paddingBottom: whole - (tops[end] ?? whole) };
  return (
    <Rows ref={list} role="list" style={room}>
      {items.slice(start, end).map((item) => (
        <Row key={item.id} role="listitem">
          {renderItem(item)}
        </Row>
      ))}
    </Rows>
  );
}

/** What is held in place here, the browser must not hold as well. */
const Rows = styled.div`
  position: relative;
  overflow-anchor: none;
`;

/** Keeps the row's margins inside, so that its height is all the room it takes. */
const Row = styled.div`
  display: flow-root;
`;
