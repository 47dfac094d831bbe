import { typeOf } from '../posts/status';
import type { Store } from '../store';
import { EVENT_TYPES } from '../store/forms';
import { isCurrent } from '../store/posts';

const asked = new WeakMap<Store, Promise<Set<number | null>>>();

/** Whether the room has events now. Rooms that a list asks about together share one pass over all posts. */
export async function containsEvents(store: Store, roomId: number): Promise<boolean> {
  const rooms =
    asked.get(store) ??
    Promise.resolve().then(() => {
      asked.delete(store);
      const events = store.posts.filter(
        (post) => isCurrent(post) && EVENT_TYPES.includes(typeOf(store, post)),
      );
      return new Set(events.map((post) => post.roomId));
    });
  asked.set(store, rooms);
  return (await rooms).has(roomId);
}
