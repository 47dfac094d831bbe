/*
 * Builds three collections of rooms and links that differ in who sees them. Small helpers turn
 * names and labels into items, and add lays each configuration over the defaults. Rooms, plugins,
 * groups and members must be seeded first, because everything is looked up by name.
 */
import { roomKey } from '../inbox/counts';
import { pluginKey } from '../menu/links';
import { iconFrom } from '../resolvers/svgIcon';
import type { Store } from '../store';
import { type CollectionConfig, defaultConfig } from '../store/collections';
import { idOf } from './rooms';

/** One collection for everybody, one for two groups and one for a few members. */
export function seedCollections(store: Store): void {
  // Keeps the order of the names. A name that matches no room still yields an item, with the key
  // for room 0.
  const rooms = (names: string[], hideFolders = false) =>
    names.map((name) => ({
      itemId: roomKey(store.rooms.find((room) => room.name === name)?.id ?? 0),
      type: 'room',
      hideFolders,
    }));
  // Follows the order of the plugins, not of the labels, and skips unknown labels.
  const links = (labels: string[]) =>
    store.plugins
      .filter(({ label }) => labels.includes(label))
      .map((plugin) => ({ itemId: pluginKey(plugin), type: 'link', hideFolders: null }));
  const add = (
    value: string,
    name: string,
    backgroundColor: string,
    config: Partial<CollectionConfig>,
  ) =>
    store.collections.add({
      value,
      iconUrl: null,
      svgIcon: iconFrom({ name, backgroundColor, color: '#FFFFFF' }),
      config: { ...defaultConfig(), ...config },
    });

  add('Staff handbook', 'faBook', '#0B6E75', {
    showToAll: true,
    items: [
      ...rooms(['New here? Start here', 'The tea school']),
      ...links(['Ferry times']),
      ...rooms(['Health & safety', 'People & pay', 'IT help']),
      ...rooms(['Lakeside news'], true),
      ...rooms(['Management round']),
    ],
  }).legacyKey = 'handbook';
  // The space before "shop" matters: "Town shop" would match, "Workshop" would not.
  add('Behind the counter', 'faStore', '#8A4766', {
    groupsAllowed: store.groups.filter(({ name }) => name.endsWith(' shop')).map(({ id }) => id),
    items: [...rooms(['Town shop', 'Harbour shop', 'Web shop']), ...links(['Visitors'])],
  });
  add('After work', 'faMugHot', '#A14E24', {
    usersAllowed: ['priya', 'siobhan', 'minseo'].map((username) => idOf(username)),
    globalHideFolders: true,
    items: rooms(['Kitchen table', 'Events & outings', 'Lend, swap and sell', 'Bees'], true),
  });
}
