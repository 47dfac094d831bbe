import type { MenuItem, MyMenu } from 'app/vantor/hooks/menu/MyMenu';

const link = (id: string, value = id, more: Partial<MenuItem> = {}): MenuItem => ({
  id,
  __typename: 'Link',
  value,
  href: `/${id}`,
  ...more,
});
const category = (id: string, children: string[], more: Partial<MenuItem> = {}): MenuItem => ({
  id,
  __typename: 'Category',
  value: id,
  children,
  ...more,
});
const zone = (id: string, children: string[]): MenuItem => ({
  id,
  __typename: 'landingZone',
  children,
});

const items: MenuItem[] = [
  link('home', 'Home'),
  zone('startPages', ['home', 'calendar']),
  link('calendar', 'Calendar'),
  category('favoritesSection', ['l1', 'goneRoom']),
  category('roomsSection', ['l1', 'roomPages', 'l2', 'section7', 'chatsSection']),
  zone('roomPages', ['l3', 'kiosk']),
  link('l1', 'Lakeside news'),
  link('l2', 'Boathouse & lake'),
  link('l3', 'Glassworks'),
  link('kiosk', 'Kiosk', { desktopOnly: true }),
  category('section7', ['l4'], { expand: false }),
  link('l4', 'Working group for the wall below the lower terrace'),
  category('chatsSection', []),
  category('onlyFavorites', ['l1']),
  category('directMessagesSection', [], { alwaysVisible: true, creationType: 'directMessage' }),
  category('hiddenSection', ['l5'], { alwaysVisible: true }),
  link('l5', 'Weather at the lake'),
  zone('unlisted', ['home']),
];

const asMap = (all: MenuItem[]) => Object.fromEntries(all.map((item) => [item.id, item]));

/** A menu with one of everything. Frozen, like the cache's records. */
export const sampleMenu: MyMenu = {
  order: [
    'startPages',
    'favoritesSection',
    'roomsSection',
    'onlyFavorites',
    'directMessagesSection',
    'hiddenSection',
  ],
  menuItems: asMap(items),
};

for (const { children } of items) Object.freeze(children);
for (const part of [...items, sampleMenu.order, sampleMenu.menuItems]) Object.freeze(part);

/** The sample with some entries changed. */
export const sampleWith = (changes: Record<string, Partial<MenuItem>>): MyMenu => ({
  order: sampleMenu.order,
  menuItems: asMap(items.map((item) => ({ ...item, ...changes[item.id] }))),
});
