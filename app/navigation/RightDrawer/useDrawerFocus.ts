import { type FocusEvent, useEffect, useRef } from 'react';

/** Moves focus into the drawer when it opens, and restores it when it closes. */
export function useDrawerFocus(isOpen: boolean) {
  const panel = useRef<HTMLDivElement>(null);
  const cameFrom = useRef<Element | null>(null);
  const onFocus = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!currentTarget.contains(relatedTarget)) cameFrom.current = relatedTarget;
  };

  useEffect(() => {
    const element = panel.current;
    if (!isOpen || !element) return;
    const holdsFocus = () => element.contains(document.activeElement);
    // A form may have taken the focus for its first field already.
    if (!holdsFocus()) element.focus({ preventScroll: true });
    return () => {
      const isLost = document.activeElement === document.body || holdsFocus();
      if (isLost && cameFrom.current instanceof HTMLElement) cameFrom.current.focus();
    };
  }, [isOpen]);
  return { panel, onFocus };
}
