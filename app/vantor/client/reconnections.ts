const listeners = new Set<() => void>();

/** Calls back whenever the live connection stands again after a cut: its events of that time are lost. */
export function onReconnection(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceReconnection() {
  for (const listener of listeners) listener();
}
