const ATTRIBUTE = 'data-keep-clear';

/** Spread it on controls at an edge of the window, such as a save bar: no toast covers them. */
export const KEEP_CLEAR = { [ATTRIBUTE]: '' };

interface Box {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

const GAP = 8;

/**
 * How far a toast has to move up from its place at the bottom of the window, so that it covers none
 * of the controls. Those that begin in the upper half don't count: they leave no space above them.
 */
export function distancePast(toast: Box, controls: readonly Box[], height: number): number {
  let distance = 0;
  const inTheWay = controls
    .filter(({ left, right }) => left < toast.right && right > toast.left)
    .filter(({ top, bottom }) => top > height / 2 && top < height && bottom > top)
    .sort((one, other) => other.bottom - one.bottom);
  for (const { top, bottom } of inTheWay) {
    const isCovered = bottom > toast.top - distance && top < toast.bottom - distance;
    if (isCovered) distance = toast.bottom - top + GAP;
  }
  return distance;
}

/** Turns a box upside down, so that the top edge is treated like the bottom one. */
const flipped = ({ top, bottom, left, right }: Box, height: number): Box => ({
  top: height - bottom,
  bottom: height - top,
  left,
  right,
});

/**
 * Moves a toast's column away from its edge of the window, past the controls there. Those in `closing`
 * are about to go.
 */
export function keepControlsClear(
  toast: HTMLElement | null,
  edge: 'top' | 'bottom',
  closing?: HTMLElement,
) {
  const column = toast?.parentElement;
  if (!column) return;
  if (column.childElementCount === 1) column.style[edge] = '';
  const marked = document.querySelectorAll(`[${ATTRIBUTE}]`);
  const controls = [...marked, document.activeElement]
    .filter((control) => control && !control.closest('[inert]') && !column.contains(control))
    .filter((control) => !closing?.contains(control))
    .map((control) => control?.getBoundingClientRect() as Box);
  const { innerHeight } = window;
  const place = (box: Box) => (edge === 'top' ? flipped(box, innerHeight) : box);
  // As wide as the toast, but as high as all that stand in its column.
  const { left, right } = toast.getBoundingClientRect();
  const { top, bottom } = column.getBoundingClientRect();
  const distance = distancePast(
    place({ top, bottom, left, right }),
    controls.map(place),
    innerHeight,
  );
  if (!distance) return;
  const current = edge === 'top' ? top : innerHeight - bottom;
  column.style[edge] = `${current + distance}px`;
}

/**
 * Moves the toasts on screen past controls that have just appeared or can be used again, or back from
 * where those in `closing` were.
 */
export function moveToasts(closing?: HTMLElement) {
  for (const edge of ['top', 'bottom'] as const) {
    const newest = document.querySelectorAll<HTMLElement>(`[data-anchor^=${edge}] > :last-child`);
    for (const toast of newest) {
      if (toast.parentElement) toast.parentElement.style[edge] = '';
      keepControlsClear(toast, edge, closing);
    }
  }
}
