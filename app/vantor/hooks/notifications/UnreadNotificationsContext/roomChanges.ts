const listeners = new Set<(roomId: number) => void>();

/**
 * Calls back after an event of a room that left the member's unread count as it was, such as the
 * deletion of a post that they had read. Returns a function that ends this.
 */
export function onUncountedChange(listener: (roomId: number) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceUncountedChange(roomId: number) {
  for (const listener of listeners) listener(roomId);
}
