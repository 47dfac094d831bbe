import { useEffect, useRef } from 'react';

/** Ref for a row of buttons: restores focus to the row when the focused button is replaced. */
export function useRestoreFocus(shown: unknown) {
  const row = useRef<HTMLDivElement>(null);
  const last = useRef(shown);
  useEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    if (document.activeElement === document.body) row.current?.querySelector('button')?.focus();
  }, [shown]);
  return row;
}
