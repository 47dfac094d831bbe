const DURATION = 250;

interface Move {
  element: Element;
  /** How far above its place the row stood before; unknown for a new row. */
  way?: number;
}

/** Lets rows glide to their new places, and new ones appear. */
export function moveRows(moves: readonly Move[]) {
  if (window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  for (const { element, way } of moves) {
    if (way === 0) continue;
    const start = way === undefined ? { opacity: 0 } : { transform: `translateY(${-way}px)` };
    element.animate([start, {}], { duration: DURATION, easing: 'ease-out' });
  }
}
