interface Scrolled {
  scrollTop: number;
  previousScrollTop?: number;
  clientHeight: number;
  scrollHeight: number;
  parentHeight: number;
}

const NEAR_THE_END = 0.9;

/** Classifies a list's scroll position. "fetchMore" means near the end and scrolling down. */
export function getPosition(list: Scrolled) {
  const { scrollTop, previousScrollTop, clientHeight, scrollHeight, parentHeight } = list;
  const distance = scrollHeight - clientHeight;
  if (scrollTop <= 0 && distance > parentHeight - clientHeight) return 'top';
  const isGoingDown = Boolean(previousScrollTop) && scrollTop > Number(previousScrollTop);
  if (isGoingDown && scrollTop >= NEAR_THE_END * distance) return 'fetchMore';
  // On a zoomed page, scrollTop can be fractional.
  return Math.ceil(scrollTop) >= distance ? 'bottom' : 'inTransit';
}
