type Listener = (roomId: number, change: number) => void;

const listeners = new Set<Listener>();

/**
 * Calls back after each event of a room, with the change of the member's unread count there. If it rose, a
 * post may have been published or restored; else, one read, deleted, archived or moved. The id is 0 for
 * private posts. Returns a function that ends this.
 */
export function onRoomEvent(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceRoomEvent(...event: Parameters<Listener>) {
  for (const listener of listeners) listener(...event);
}
