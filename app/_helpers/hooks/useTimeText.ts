import { useSyncExternalStore } from 'react';

const MINUTE = 60_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function everyMinute(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const notify of listeners) notify();
  }, MINUTE);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * Keeps a text or number current that depends on the time, such as "5 minutes ago" or "Today". The
 * component only re-renders once it has changed.
 */
export const useTimeText = <Value extends string | number>(format: () => Value) =>
  useSyncExternalStore(everyMinute, format);
