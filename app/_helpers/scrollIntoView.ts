interface ScrollOptions {
  /** Milliseconds (native smooth scrolling has no such option); 0 jumps immediately. */
  duration?: number;
  /** `top` aligns the element with the top edge; `nearest` scrolls just enough to show it. */
  align?: 'top' | 'nearest';
  /** Gap in pixels between the element and the edge. */
  offset?: number;
  /** The gap to the bottom edge, if it differs. */
  bottomOffset?: number;
}

const DURATION = 300;

export function scrollParentOf(element: Element): Element {
  for (let parent = element.parentElement; parent; parent = parent.parentElement) {
    const scrolls = /auto|scroll/.test(getComputedStyle(parent).overflowY);
    if (scrolls && parent.scrollHeight > parent.clientHeight) return parent;
  }
  return document.scrollingElement ?? document.documentElement;
}

/** Marks a bar that may lie over this end of a pane, whether it sticks in the pane or floats over it. */
export const docked = (edge: 'top' | 'bottom') => ({ 'data-docked': edge });

const boxOf = (pane: Element) =>
  pane === document.scrollingElement
    ? new DOMRect(0, 0, pane.clientWidth, pane.clientHeight)
    : pane.getBoundingClientRect();

/** How much of a pane's upper and lower end is covered. What stands in a bar isn't covered by it. */
function coveredBy(pane: Element, element: Element) {
  const { scrollPaddingTop, scrollPaddingBottom } = getComputedStyle(pane);
  const covered = {
    top: Number.parseFloat(scrollPaddingTop) || 0,
    bottom: Number.parseFloat(scrollPaddingBottom) || 0,
  };
  const box = boxOf(pane);
  for (const bar of document.querySelectorAll<HTMLElement>('[data-docked]')) {
    const { position, top: offset } = getComputedStyle(bar);
    const { height, top, left, right } = bar.getBoundingClientRect();
    const floats = position === 'absolute' && !pane.contains(bar);
    const isOver = floats
      ? left < box.right && right > box.left && top < box.bottom
      : position === 'sticky' && scrollParentOf(bar) === pane;
    if (!isOver || bar.contains(element)) continue;
    if (bar.dataset.docked === 'top')
      covered.top = Math.max(covered.top, Number.parseFloat(offset) + height);
    else covered.bottom = Math.max(covered.bottom, floats ? box.bottom - top : height);
  }
  return covered;
}

const elementOf = (target: Node | Range) => {
  const node = target instanceof Range ? target.startContainer : target;
  return node instanceof Element ? node : node.parentElement;
};

function distanceTo(target: Element | Range, pane: Element, options: ScrollOptions): number {
  const { align, offset = 0, bottomOffset = offset } = options;
  const { top, bottom } = target.getBoundingClientRect();
  const edge = boxOf(pane).top;
  const covered = coveredBy(pane, elementOf(target) ?? pane);
  const above = top - edge - covered.top - offset;
  const below = bottom - (edge + pane.clientHeight) + covered.bottom + bottomOffset;
  if (align === 'nearest' && above < 0 && below > 0) return 0;
  if (align === 'top' || above < 0) return above;
  // An element taller than the pane is aligned by its top.
  return below > 0 ? Math.min(above, below) : 0;
}

/** Scrolls the nearest scrollable ancestor until an element or a text is in view, with a fixed duration. */
export function scrollIntoView(target: Element | Range, options: ScrollOptions = {}): void {
  const element = elementOf(target);
  if (!element) return;
  const pane = scrollParentOf(element);
  const start = pane.scrollTop;
  const distance = distanceTo(target, pane, options);
  if (!distance) return;
  const prefersReducedMotion = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration = prefersReducedMotion ? 0 : (options.duration ?? DURATION);
  if (!duration) {
    pane.scrollTop = start + distance;
    return;
  }
  const since = performance.now();

  const step = (now: number) => {
    const progress = Math.min(1, Math.max(0, now - since) / duration);
    const eased = 1 - (1 - progress) ** 3;
    pane.scrollTop = start + distance * eased;
    if (progress < 1 && element.isConnected) requestAnimationFrame(step);
  };
  requestAnimationFrame(step);
}

/** Scrolls every pane around a target, just enough to show it. */
function reveal(target: Element | Range) {
  let inner = elementOf(target);
  while (inner && inner !== document.scrollingElement) {
    const pane = scrollParentOf(inner);
    pane.scrollTop += distanceTo(target, pane, { align: 'nearest' });
    inner = pane;
  }
}

/** Browsers only scroll to a caret that they have moved themselves. */
export function showCaret() {
  const { focusNode: node, focusOffset: offset = 0 } = document.getSelection() ?? {};
  if (!node) return;
  const caret = document.createRange();
  caret.setStart(node, offset);
  let beside = node.childNodes[offset];
  while (beside?.firstChild) beside = beside.firstChild;
  if (beside) caret.selectNode(beside);
  // In an empty line, only its line feed has a place.
  else if (node instanceof Text && !caret.getClientRects().length && offset < node.length)
    caret.setEnd(node, offset + 1);
  if (caret.getClientRects().length) reveal(caret);
}

/** Shows what has the focus, which browsers may have left behind a bar. */
export function showFocus() {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && activeElement.isContentEditable) showCaret();
  else if (activeElement && activeElement !== document.body) reveal(activeElement);
}
