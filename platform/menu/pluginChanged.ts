import type { Actor } from '../context';
import { groupIdsOffered, type Plugin } from '../store/plugins';

/** Notifies all clients, since their menus may change, and open lists of groups, which count plugins. */
export function pluginChanged(
  { store, publish }: Pick<Actor, 'store' | 'publish'>,
  plugin: Plugin,
  formerGroupIds: number[] = [],
): void {
  publish('pluginUpdated', plugin);
  const groupIds = groupIdsOffered(plugin);
  const hasChanged = (id: number) => groupIds.includes(id) !== formerGroupIds.includes(id);
  const changed = new Set([...groupIds, ...formerGroupIds].filter(hasChanged));
  for (const group of store.groups.pick([...changed])) publish('groupUpdated', group);
}
