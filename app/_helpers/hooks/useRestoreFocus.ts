import { useEffect, useRef } from 'react';

const CONTROLS = 'button:not([tabindex="-1"]), input:not([hidden])';

/** Ref for a row of controls: restores focus to the row when the focused control is replaced. */
export function useRestoreFocus(shown: unknown) {
  const row = useRef<HTMLDivElement>(null);
  const last = useRef(shown);
  useEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    if (document.activeElement === document.body)
      row.current?.querySelector<HTMLElement>(CONTROLS)?.focus();
  }, [shown]);
  return row;
}
