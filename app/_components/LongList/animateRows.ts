const DURATION = 250;

interface Move {
  element: Element;
  /** How many pixels the row has moved down; undefined for a new row. */
  offset?: number;
}

/** Animates moved rows to their new positions and fades new ones in. */
export function animateRows(moves: readonly Move[]) {
  if (window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  for (const { element, offset } of moves) {
    if (offset === 0) continue;
    const start = offset === undefined ? { opacity: 0 } : { transform: `translateY(${-offset}px)` };
    element.animate([start, {}], { duration: DURATION, easing: 'ease-out' });
  }
}
