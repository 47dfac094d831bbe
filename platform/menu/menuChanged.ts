import type { Actor } from '../context';
import { appIdOf } from '../store/organisation';

/** Stands for every member in live events of the menu. */
export const EVERYBODY = 0;

/** Has these members' clients load the menu anew. */
export function menuChanged(
  { store, publish }: Pick<Actor, 'store' | 'publish'>,
  memberIds: Iterable<number>,
): void {
  for (const userId of memberIds) publish('menuUpdates', { appId: appIdOf(store), userId });
}
