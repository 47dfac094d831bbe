import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useRef, useState } from 'react';

/** In pixels: the longest pull, and the distance from which releasing refreshes. */
const MAX_PULL = 96;
const THRESHOLD = 64;

/** Rubber-band effect: the longer the pull, the less the content moves. */
const resisted = (distance: number) => MAX_PULL * (1 - Math.exp(-distance / (2 * MAX_PULL)));

/** Whether something between the touched element and the page could still scroll up. */
function isScrolled(element: Element | null): boolean {
  return element !== null && (element.scrollTop > 0 || isScrolled(element.parentElement));
}

interface Pull {
  isPullable: boolean;
  onRefresh: () => Promise<unknown>;
}

/** Tracks a downward drag on an element, and refreshes when it is released past the threshold. */
export function usePull<T extends HTMLElement>({ isPullable, onRefresh }: Pull) {
  const area = useRef<T>(null);
  const [distance, setDistance] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = useLatest(onRefresh);

  useEffect(() => {
    const element = area.current;
    if (!element || !isPullable || isRefreshing) return;
    let start: Touch | undefined;
    let pulled = 0;
    const pullTo = (next: number) => {
      pulled = next;
      setDistance(next);
    };

    const begin = ({ touches, target }: TouchEvent) => {
      const isAtTop = touches.length === 1 && !isScrolled(target as Element);
      start = isAtTop ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (!start || !finger || !event.cancelable) return;
      const moved = finger.clientY - start.clientY;
      const aside = Math.abs(finger.clientX - start.clientX);
      if (pulled === 0 && (moved || aside)) {
        // What starts upwards or sideways is a scroll. What is cancelled already drags something else.
        if (moved <= aside || event.defaultPrevented) {
          start = undefined;
          return;
        }
      }
      event.preventDefault();
      pullTo(resisted(Math.max(moved, 0)));
    };
    const release = () => {
      if (pulled < THRESHOLD) return pullTo(0);
      setIsRefreshing(true);
      const settle = () => setIsRefreshing(false);
      refresh.current().then(settle, settle);
    };

    const listeners = new AbortController();
    const { signal } = listeners;
    element.addEventListener('touchstart', begin, { signal, passive: true });
    element.addEventListener('touchmove', move, { signal, passive: false });
    element.addEventListener('touchend', release, { signal });
    element.addEventListener('touchcancel', () => pullTo(0), { signal });
    return () => {
      listeners.abort();
      setDistance(0);
    };
  }, [isPullable, isRefreshing, refresh]);

  return { area, distance: isRefreshing ? THRESHOLD : distance, isRefreshing };
}
