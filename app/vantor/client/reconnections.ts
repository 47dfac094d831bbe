import { announceBackOnline } from 'lib/backOnline';

function signal() {
  const listeners = new Set<() => void>();
  return {
    on(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    announce() {
      for (const listener of listeners) listener();
    },
  };
}

/** Fires whenever events may be missing: after each WebSocket reconnect, and once a change is refused. */
export const { on: onReconnection, announce: announceMissedEvents } = signal();

export function announceReconnection() {
  announceBackOnline();
  announceMissedEvents();
}

/** Fires when the WebSocket first connects. Data fetched before that may have missed an event. */
export const { on: onFirstConnection, announce: announceFirstConnection } = signal();
