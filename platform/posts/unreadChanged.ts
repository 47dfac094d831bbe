import type { Actor } from '../context';
import { appIdOf } from '../store/organisation';

/**
 * Tells members that what they have not read yet has changed in a room.
 * Room 0 stands for the private posts, and for several rooms at once.
 */
export function unreadChanged(
  { store, publish }: Pick<Actor, 'store' | 'publish'>,
  memberIds: Iterable<number>,
  roomId: number,
  action: string,
): void {
  const appId = appIdOf(store);
  // Clients pass over what repeats a signal of the same second, so no two are alike.
  const signal = { appId, roomId, action: `${action}:${Date.now()}` };
  for (const userId of memberIds) publish('unreadPostCountUpdate', { ...signal, userId });
}
