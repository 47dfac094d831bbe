import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useRef, useState } from 'react';

/** How far the content follows at most, and from where on letting go refreshes. */
const FARTHEST = 96;
const FAR_ENOUGH = 64;

/** The content follows ever less, the farther the finger has gone. */
const resisted = (distance: number) => FARTHEST * (1 - Math.exp(-distance / (2 * FARTHEST)));

/** Whether something between the touched element and the page could still scroll up. */
function isScrolled(element: Element | null): boolean {
  return element !== null && (element.scrollTop > 0 || isScrolled(element.parentElement));
}

interface Pull {
  isPullable: boolean;
  onRefresh: () => Promise<unknown>;
}

/** Follows a finger that pulls an element down, and refreshes when it lets go far enough. */
export function usePull<T extends HTMLElement>({ isPullable, onRefresh }: Pull) {
  const area = useRef<T>(null);
  const [distance, setDistance] = useState(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = useLatest(onRefresh);

  useEffect(() => {
    const element = area.current;
    if (!element || !isPullable || isRefreshing) return;
    let start: number | undefined;
    let pulled = 0;
    const pullTo = (next: number) => {
      pulled = next;
      setDistance(next);
    };

    const begin = ({ touches, target }: TouchEvent) => {
      const isAtTop = touches.length === 1 && !isScrolled(target as Element);
      start = isAtTop ? touches[0]?.clientY : undefined;
    };
    const move = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (start === undefined || !finger || !event.cancelable) return;
      const moved = finger.clientY - start;
      // A finger that goes up first is scrolling.
      if (moved < 0 && pulled === 0) {
        start = undefined;
        return;
      }
      event.preventDefault();
      pullTo(resisted(Math.max(moved, 0)));
    };
    const letGo = () => {
      if (pulled < FAR_ENOUGH) return pullTo(0);
      setIsRefreshing(true);
      const settle = () => setIsRefreshing(false);
      refresh.current().then(settle, settle);
    };

    const listeners = new AbortController();
    const { signal } = listeners;
    element.addEventListener('touchstart', begin, { signal, passive: true });
    element.addEventListener('touchmove', move, { signal, passive: false });
    element.addEventListener('touchend', letGo, { signal });
    element.addEventListener('touchcancel', () => pullTo(0), { signal });
    return () => {
      listeners.abort();
      setDistance(0);
    };
  }, [isPullable, isRefreshing, refresh]);

  return { area, distance: isRefreshing ? FAR_ENOUGH : distance, isRefreshing };
}
