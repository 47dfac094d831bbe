import { type SyntheticEvent, type TouchEvent, useRef } from 'react';

const THRESHOLD_MS = 200;
/** A finger that moves further than this many pixels is scrolling. */
const MOVE_TOLERANCE = 10;

/** Handlers that call back when a long press by mouse or touch ends. */
export function useLongPress(onLongPress: (element: HTMLElement) => void) {
  const press = useRef<{ startedAt: number; touchY?: number }>(undefined);
  const cancel = () => {
    press.current = undefined;
  };
  const end = (event: SyntheticEvent<HTMLElement>) => {
    const isLong = press.current && event.timeStamp - press.current.startedAt >= THRESHOLD_MS;
    cancel();
    if (!isLong) return;
    // Otherwise the click that follows a touch would land on whatever the callback opens.
    if (event.cancelable) event.preventDefault();
    onLongPress(event.currentTarget);
  };
  return {
    onMouseDown: ({ timeStamp }: SyntheticEvent) => {
      press.current = { startedAt: timeStamp };
    },
    onMouseUp: end,
    onMouseLeave: end,
    onTouchStart: ({ timeStamp, touches }: TouchEvent) => {
      press.current = { startedAt: timeStamp, touchY: touches[0]?.clientY };
    },
    onTouchMove: ({ touches }: TouchEvent) => {
      const distance = (touches[0]?.clientY ?? 0) - (press.current?.touchY ?? 0);
      if (Math.abs(distance) > MOVE_TOLERANCE) cancel();
    },
    onTouchEnd: end,
    onTouchCancel: cancel,
    onContextMenu: (event: SyntheticEvent) => {
      // The browser's own long-press menu would cancel the touch.
      if (press.current?.touchY === undefined) cancel();
      else event.preventDefault();
    },
  };
}
