import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { useRef } from 'react';
import type { ListRef } from './ScrollKeeper';

/** Pixels from the top within which scrolling up loads an older page. */
const TRIGGER_ZONE = 50;
const SCROLL_THROTTLE = 1000;

interface Options {
  ref: ListRef;
  /** False while a page is loading. */
  hasMore: boolean;
  fetchMore: () => Promise<unknown>;
}

/** Loads older pages on request, and when the reader scrolls up to the top. */
export function useOlderPages({ ref, hasMore, fetchMore }: Options) {
  const prevScrollTop = useRef(0);
  const isMovingUp = useRef(false);

  function loadOlder() {
    isMovingUp.current = false;
    // After a failure the button comes back.
    if (hasMore) fetchMore().catch(() => {});
  }
  const throttledScrollHandle = useThrottle(
    () => {
      if (ref.current && ref.current.scrollTop < TRIGGER_ZONE && isMovingUp.current) loadOlder();
    },
    SCROLL_THROTTLE,
    { trailing: true },
  );
  function onScroll() {
    const scrollTop = ref.current?.scrollTop ?? 0;
    isMovingUp.current = scrollTop < prevScrollTop.current;
    prevScrollTop.current = scrollTop;
    throttledScrollHandle();
  }
  return { loadOlder, onScroll };
}
