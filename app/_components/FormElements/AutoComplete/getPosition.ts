interface Scrolled {
  scrollTop: number;
  previousScrollTop?: number;
  clientHeight: number;
  scrollHeight: number;
  parentHeight: number;
}

const NEAR_THE_END = 0.9;

/** Where a list stands. Only scrolling down towards its end asks for more, or resting right there. */
export function getPosition(list: Scrolled) {
  const { scrollTop, previousScrollTop, clientHeight, scrollHeight, parentHeight } = list;
  const distance = scrollHeight - clientHeight;
  if (scrollTop <= 0 && distance > parentHeight - clientHeight) return 'top';
  const isGoingDown = Boolean(previousScrollTop) && scrollTop > Number(previousScrollTop);
  if (isGoingDown && scrollTop >= NEAR_THE_END * distance) return 'fetchMore';
  // Enlarged pages rest at fractions of a pixel.
  return Math.ceil(scrollTop) >= distance ? 'bottom' : 'inTransit';
}
