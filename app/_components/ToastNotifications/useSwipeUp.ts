import { type TouchEvent, useRef } from 'react';

/** Pixels; only touch counts, and the page may still scroll. */
const NOTIFICATION_SWIPE_CONFIG = { delta: 10 };

/** Touch handlers that fire once per upward swipe, as soon as it passes the threshold. */
export function useSwipeUp(onSwipe: () => void) {
  const start = useRef<{ x: number; y: number }>(null);
  return {
    onTouchStart: ({ touches }: TouchEvent) => {
      const touch = touches[0];
      start.current = touch ? { x: touch.clientX, y: touch.clientY } : null;
    },
    onTouchMove: ({ touches }: TouchEvent) => {
      const touch = touches[0];
      if (!start.current || !touch) return;
      const up = start.current.y - touch.clientY;
      if (up <= NOTIFICATION_SWIPE_CONFIG.delta || up < Math.abs(start.current.x - touch.clientX))
        return;
      start.current = null;
      onSwipe();
    },
  };
}
