const listeners = new Set<() => void>();

/** Calls `listener` after each WebSocket reconnect. Events sent during the outage are lost. */
export function onReconnection(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceReconnection() {
  for (const listener of listeners) listener();
}
