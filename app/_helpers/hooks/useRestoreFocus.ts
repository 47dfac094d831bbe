import { isFocusLost } from 'app/_helpers/isFocusLost';
import { useEffect, useRef } from 'react';

const CONTROLS = 'button:not([tabindex="-1"]), input:not([hidden])';

/**
 * Ref for a row of controls: restores focus to the row when the focused control is replaced. If
 * nothing had the focus, a colleague may have caused the change, and the next key isn't meant for it.
 */
export function useRestoreFocus(shown: unknown) {
  const row = useRef<HTMLDivElement>(null);
  const last = useRef(shown);
  const focused = useRef<Element>(null);
  useEffect(() => {
    const noteFocus = () => {
      focused.current = document.activeElement;
    };
    noteFocus();
    document.addEventListener('focusin', noteFocus);
    return () => document.removeEventListener('focusin', noteFocus);
  }, []);
  useEffect(() => {
    if (last.current === shown) return;
    last.current = shown;
    const isLost = focused.current?.isConnected === false;
    if (isLost && isFocusLost()) row.current?.querySelector<HTMLElement>(CONTROLS)?.focus();
  }, [shown]);
  return row;
}
