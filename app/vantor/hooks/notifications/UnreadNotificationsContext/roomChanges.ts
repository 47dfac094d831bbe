const listeners = new Set<(roomId: number) => void>();

/**
 * Calls back after an event of a room that didn't raise the member's unread count: a post may have
 * been deleted, archived or moved. The id is 0 for private posts. Returns a function that ends this.
 */
export function onPostsRemoved(listener: (roomId: number) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announcePostsRemoved(roomId: number) {
  for (const listener of listeners) listener(roomId);
}
