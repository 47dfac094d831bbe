import { useEffect, useRef } from 'react';

/** Keeps the focus in a row of buttons when the one that was pressed gives way to others. */
export function useKeptFocus(shown: unknown) {
  const row = useRef<HTMLDivElement>(null);
  const last = useRef(shown);
  useEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    if (document.activeElement === document.body) row.current?.querySelector('button')?.focus();
  }, [shown]);
  return row;
}
