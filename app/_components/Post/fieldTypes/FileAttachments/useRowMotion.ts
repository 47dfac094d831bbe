import { animateRows } from 'app/_components/LongList/animateRows';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { useCallback, useLayoutEffect, useRef } from 'react';

const rowsOf = (box: HTMLElement | null) => [
  ...(box?.querySelectorAll<HTMLElement>('[data-file-id]') ?? []),
];

/**
 * Call `beforeChange` when a button is about to change the list: rows then slide to their new
 * places, and if the button is gone, focus goes to what replaces it.
 */
export function useRowMotion() {
  const box = useRef<HTMLDivElement>(null);
  const before = useRef<{ id: unknown; tops: Map<Element, number> }>(undefined);
  const beforeChange = useCallback((id: number | string) => {
    before.current = { id, tops: new Map(rowsOf(box.current).map((row) => [row, row.offsetTop])) };
  }, []);

  useLayoutEffect(() => {
    if (!before.current) return;
    const { id, tops } = before.current;
    before.current = undefined;
    const rows = rowsOf(box.current);
    animateRows(
      rows.map((row) => ({
        element: row,
        offset: row.offsetTop - (tops.get(row) ?? row.offsetTop),
      })),
    );
    if (!isFocusLost()) return;
    const row = rows.find(({ dataset }) => dataset.fileId === String(id)) ?? box.current;
    row?.querySelector<HTMLElement>('[data-takes-focus]')?.focus();
  });
  return { box, beforeChange };
}
