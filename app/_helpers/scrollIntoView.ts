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

/** Marks a bar that may lie over the lower end of what scrolls below it. */
export const DOCKED = { 'data-docked': '' };

/** How much of a pane's upper and lower end is covered. */
function coveredBy(pane: Element) {
  const { scrollPaddingTop, scrollPaddingBottom } = getComputedStyle(pane);
  const bar = pane.querySelector('[data-docked]');
  const isOver = bar && getComputedStyle(bar).position === 'sticky';
  return {
    top: Number.parseFloat(scrollPaddingTop) || 0,
    // It may be higher than the padding, with a message above its buttons.
    bottom: Math.max(
      Number.parseFloat(scrollPaddingBottom) || 0,
      isOver ? bar.getBoundingClientRect().height : 0,
    ),
  };
}

function distanceTo(target: Element | Range, pane: Element, options: ScrollOptions): number {
  const { align, offset = 0, bottomOffset = offset } = options;
  const { top, bottom } = target.getBoundingClientRect();
  const edge = pane === document.scrollingElement ? 0 : pane.getBoundingClientRect().top;
  const covered = coveredBy(pane);
  const above = top - edge - covered.top - offset;
  const below = bottom - (edge + pane.clientHeight) + covered.bottom + bottomOffset;
  if (align === 'top' || above < 0) return above;
  // An element taller than the pane is aligned by its top.
  return below > 0 ? Math.min(above, below) : 0;
}

const elementOf = (target: Element | Range) => {
  const node = target instanceof Range ? target.startContainer : target;
  return node instanceof Element ? node : node.parentElement;
};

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
