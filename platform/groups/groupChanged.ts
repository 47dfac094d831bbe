import type { Actor } from '../context';
import { menuChanged } from '../menu/menuChanged';
import { changeMembership } from '../rooms/membership';
import type { Group } from '../store/groups';

/** Brings what follows from a group up to date: its members' rooms and menus, and open lists of groups. */
export function groupChanged(actor: Actor, group: Group, memberIds: Iterable<number> = []): void {
  for (const room of actor.store.rooms.pick([...group.roomRoles.keys()])) {
    changeMembership(actor, room, () => {});
  }
  menuChanged(actor, memberIds);
  actor.publish('groupUpdated', group);
}
