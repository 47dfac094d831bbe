import { useRef } from 'react';
import { type MenuRow, ROW_HEIGHT } from '../model/walkMenu';
import { useTreeFocus } from './useTreeFocus';
import { useVisibleRows } from './useVisibleRows';

/** Picks the rows to render: those near the viewport of `list`, and the one that takes the focus. */
export function useVirtualTree<Row extends MenuRow>(rows: Row[], selectedKey?: string) {
  const list = useRef<HTMLDivElement>(null);
  const activeRow = useRef<HTMLDivElement>(null);
  const { isInRange, reveal } = useVisibleRows(list);
  const { activeKey, ...focusEvents } = useTreeFocus({ rows, selectedKey, activeRow, reveal });

  const nodes = rows.flatMap((row, index) => {
    const isActive = row.key === activeKey;
    if (!isActive && !isInRange(index)) return [];
    return { row, isActive, top: index * ROW_HEIGHT, ref: isActive ? activeRow : null };
  });
  const style = { position: 'relative', height: rows.length * ROW_HEIGHT } as const;
  return { list, activeRow, reveal, nodes, treeProps: { style, ...focusEvents } };
}
