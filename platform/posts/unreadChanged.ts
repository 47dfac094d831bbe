import type { Actor } from '../context';
import { appIdOf } from '../store/organisation';

/**
 * Notifies members that their unread count for a room has changed.
 * Room 0 means private posts, or several rooms at once.
 */
export function unreadChanged(
  { store, publish }: Pick<Actor, 'store' | 'publish'>,
  memberIds: Iterable<number>,
  roomId: number,
  action: string,
): void {
  const appId = appIdOf(store);
  const signal = { appId, roomId, action };
  for (const userId of memberIds) publish('unreadPostCountUpdate', { ...signal, userId });
}
