import { useLayoutEffect, useRef, useState } from 'react';

/** Pixels beyond the edges of whatever scrolls, so that scrolling shows no gaps. */
const MARGIN = 800;

const onSeen = new WeakMap<Element, () => void>();
let observer: IntersectionObserver | undefined;

/** One for all elements. Created late, since tests have none while modules load. */
function getObserver() {
  observer ??= new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) if (isIntersecting) onSeen.get(target)?.();
    },
    { rootMargin: `${MARGIN}px`, scrollMargin: `${MARGIN}px` },
  );
  return observer;
}

function isInWindow(element: Element) {
  const { top, bottom } = element.getBoundingClientRect();
  return bottom > 0 && top < window.innerHeight;
}

/**
 * Whether an element is or was on screen, or close to it. For long lists whose rows hold what is
 * being typed, or are dragged: every row stands in the page with its name, so that it can be found,
 * read out and moved, and mounts its costly part only once it is seen. That part then stays. Reserve
 * its height, or after a jump the rows move away from under the pointer.
 */
export function useSeen<Seen extends Element>() {
  const ref = useRef<Seen>(null);
  const [isSeen, setIsSeen] = useState(false);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || isSeen) return;
    // The first rows are complete at the first paint.
    if (isInWindow(element)) return setIsSeen(true);
    onSeen.set(element, () => setIsSeen(true));
    getObserver().observe(element);
    return () => getObserver().unobserve(element);
  }, [isSeen]);
  return { ref, isSeen, markSeen: () => setIsSeen(true) };
}
