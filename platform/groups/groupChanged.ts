import type { Actor } from '../context';
import { menuChanged } from '../menu/menuChanged';
import { changeMembership } from '../rooms/membership';
import type { Group } from '../store/groups';
import { pluginsNaming } from '../store/plugins';

/**
 * Brings what follows from a group up to date, after these members have joined or left it: their
 * rooms, menus and plugins, and open lists of groups.
 */
export function groupChanged(actor: Actor, group: Group, memberIds: number[] = []): void {
  const { store, publish } = actor;
  for (const room of store.rooms.pick([...group.roomRoles.keys()])) {
    changeMembership(actor, room, () => {});
  }
  menuChanged(actor, memberIds);
  if (memberIds.length > 0) {
    for (const plugin of pluginsNaming(store, group.id)) publish('pluginUpdated', plugin);
  }
  publish('groupUpdated', group);
}
