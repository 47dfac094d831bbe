type Listener = (roomId: number, hasRisen: boolean) => void;

const listeners = new Set<Listener>();

/**
 * Calls back after each event of a room, with whether it raised the member's unread count there. If
 * so, a post may have been published or restored; else, one deleted, archived or moved. The id is 0
 * for private posts. Returns a function that ends this.
 */
export function onRoomEvent(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceRoomEvent(...event: Parameters<Listener>) {
  for (const listener of listeners) listener(...event);
}
