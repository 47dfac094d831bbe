import { useLayoutEffect, useRef } from 'react';

/** Moves focus to the incoming slide, so that it isn't lost when the other becomes inert. */
export function useFocusOfShownSlide(showDetails: boolean) {
  const list = useRef<HTMLDivElement>(null);
  const details = useRef<HTMLDivElement>(null);
  const leftAt = useRef<HTMLElement | null>(null);
  useLayoutEffect(() => {
    const [shown, hidden] = showDetails ? [details, list] : [list, details];
    const active = document.activeElement;
    if (!(active instanceof HTMLElement) || !hidden.current?.contains(active)) return;
    const goal = shown.current?.contains(leftAt.current) ? leftAt.current : shown.current;
    leftAt.current = active;
    goal?.focus({ preventScroll: true });
  }, [showDetails]);
  return { list, details };
}
