/*
 * Adds two categories of rooms to the store's menu and gives some members favourites. A category
 * is registered in `menu.groups` under its id, and gets its place when that id is put into the
 * order or among another group's children. The menu refers to rooms by key, so the rooms have to
 * be seeded first.
 */
import { roomKey } from '../inbox/counts';
import type { Store } from '../store';
import { choicesOf } from '../store/choices';
import type { MenuGroup } from '../store/menu';
import { WEATHER_ROOM } from './roomList';
import { idOf } from './rooms';

/** Custom menu categories, with their rooms in order. */
const CATEGORIES: Record<string, string[]> = {
  'Our places': ['Upper gardens', 'Glassworks', 'Town shop', 'Harbour shop', 'Dispatch'],
  Projects: [
    'R&D <winter blends>',
    'Working group for the greenhouse heating, the rainwater tanks and the wall below the lower terrace',
  ],
};
const FAVORITES: Record<string, string[]> = {
  ada: ['Lakeside news', 'Management round'],
  jun: ['Glassworks', 'Kitchen table'],
};

/** Arranges the menu as the demo organisation has it. */
export function seedMenu(store: Store): void {
  const { menu } = store;
  // Keeps the order of the names. A name without a room gets the key for id 0 and doesn't throw.
  const keysOf = (names: string[]) =>
    names.map((name) => roomKey(store.rooms.find((room) => room.name === name)?.id ?? 0));

  // Registers the groups along the way and returns their ids, so `places` is `section1` and
  // `projects` is `section2`. A third category would be registered but placed nowhere.
  const [places = '', projects = ''] = Object.entries(CATEGORIES).map(([title, rooms], index) => {
    const group: MenuGroup = {
      id: `section${index + 1}`,
      kind: 'Category',
      title,
      children: keysOf(rooms),
      expand: true,
      creates: 'room',
    };
    menu.groups.set(group.id, group);
    return group.id;
  });
  // Goes in directly before `roomsSection`, which must already be in the order.
  menu.order.splice(menu.order.indexOf('roomsSection'), 0, places);
  menu.groups.get('roomsSection')?.children.push(projects);
  menu.groups.get('hiddenSection')?.children.push(...keysOf([WEATHER_ROOM]));

  for (const [username, rooms] of Object.entries(FAVORITES)) {
    choicesOf(store, idOf(username)).favorites = keysOf(rooms);
  }
}
