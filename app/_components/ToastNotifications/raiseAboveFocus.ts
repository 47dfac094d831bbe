const GAP = 8;

/**
 * Ref for a toast at the bottom. If it would cover the focused control, such as a chat's input on a
 * phone, its column moves above that.
 */
export function raiseAboveFocus(toast: HTMLElement | null) {
  const column = toast?.parentElement;
  const control = document.activeElement?.getBoundingClientRect();
  if (!column || !control) return;
  if (column.childElementCount === 1) column.style.bottom = '';
  const { top } = column.getBoundingClientRect();
  const { left, right } = toast.getBoundingClientRect();
  const isCovered = control.bottom > top && control.right > left && control.left < right;
  // Something taller, such as the whole page, leaves no space above it.
  const isLow = control.top > window.innerHeight / 2;
  if (isCovered && isLow) column.style.bottom = `${window.innerHeight - control.top + GAP}px`;
}
