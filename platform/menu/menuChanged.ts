import type { Actor } from '../context';
import { appIdOf } from '../store/organisation';

/** The user id that addresses a menu event to all members. */
export const EVERYBODY = 0;

/** Makes these members' clients refetch the menu. */
export function menuChanged(
  { store, publish }: Pick<Actor, 'store' | 'publish'>,
  memberIds: Iterable<number>,
): void {
  for (const userId of memberIds) publish('menuUpdates', { appId: appIdOf(store), userId });
}

/** Menus list a direct message under the other member's name and picture. */
export function nameOrPictureChanged(actor: Actor, memberId: number): void {
  const chats = actor.store.rooms.filter(
    ({ type, memberIds }) => type === 'directMessage' && memberIds.has(memberId),
  );
  menuChanged(actor, new Set(chats.flatMap(({ memberIds }) => [...memberIds])));
}
