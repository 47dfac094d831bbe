import type { Store } from '../store';
import { PLACES } from './people';

const COLOURS = ['#0B6E75', '#6A7B3A', '#B5532A', '#8A4766', '#4B5A8C', '#C28A2B'];
const EVERYBODY = 'All members';

/** One group for everybody and one for each place of work. */
export function seedGroups(store: Store): void {
  store.groups.add({
    name: EVERYBODY,
    description: 'Everybody at Tarn & Thistle',
    backgroundColor: '#575878',
    status: 'active',
    type: 'system',
    roomRoles: new Map(),
  });
  PLACES.forEach((name, index) => {
    store.groups.add({
      name,
      description: `Everybody who works at: ${name}`,
      backgroundColor: COLOURS[index] ?? '',
      status: 'active',
      type: 'local',
      roomRoles: new Map(),
    });
  });
}

export function groupIdsOf(store: Store, place: string): number[] {
  return store.groups
    .filter(({ name }) => name === EVERYBODY || name === place)
    .map(({ id }) => id);
}

/** Links groups to rooms in which their members already have that role. */
export function seedRoomGroups(store: Store): void {
  const leads = store.groups.add({
    name: 'Route planners',
    description: 'They decide which van goes where',
    backgroundColor: '#C28A2B',
    status: 'active',
    type: 'local',
    roomRoles: new Map(),
  });
  for (const { username, groupIds } of store.members.all()) {
    if (username === 'fatou' || username === 'samuel') groupIds.push(leads.id);
  }

  const links = [
    [EVERYBODY, 'Lakeside news', 'member'],
    ['Glassworks', 'Glassworks', 'member'],
    ['Dispatch', 'Dispatch', 'member'],
    [leads.name, 'Dispatch', 'owner'],
  ] as const;
  for (const [groupName, roomName, role] of links) {
    const room = store.rooms.find(({ name }) => name === roomName);
    if (room) store.groups.find(({ name }) => name === groupName)?.roomRoles.set(room.id, role);
  }
}
