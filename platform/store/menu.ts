/** A group of the menu, as administrators have arranged it for everybody. */
export interface MenuGroup {
  id: string;
  /** The links of a landing zone stand in its place, without a heading. */
  kind: 'Category' | 'landingZone';
  /** As typed, or the id of a phrase. */
  title: string;
  /** Ids of links and groups. Those that a member lacks are left out for that member. */
  children: string[];
  expand: boolean;
  /** What can be created from here. */
  creates?: 'chat' | 'directMessage' | 'room';
  /** Shown also without children. */
  alwaysVisible?: boolean;
  /** Belongs to every menu: it cannot be renamed, nested or removed. */
  fixed?: boolean;
}

export interface Menu {
  order: string[];
  groups: Map<string, MenuGroup>;
}

const group = (id: string, title: string, more: Partial<MenuGroup> = {}): MenuGroup => ({
  id,
  title,
  kind: 'Category',
  children: [],
  expand: true,
  fixed: true,
  ...more,
});

/** Groups that the clients know by their ids, and those where a link goes that has no place yet. */
const GROUPS = [
  group('favoritesSection', 'favorites'),
  group('startPages', '', { kind: 'landingZone' }),
  group('roomsSection', 'rooms', { creates: 'room', alwaysVisible: true }),
  group('chatsSection', 'chats', { creates: 'chat', alwaysVisible: true }),
  group('directMessagesSection', 'direct_messages', {
    creates: 'directMessage',
    alwaysVisible: true,
  }),
  group('linksSection', 'menu_links'),
  group('administrationSection', 'administration', { expand: false }),
  group('hiddenSection', 'menu_hidden'),
];

export const newMenu = (): Menu => ({
  order: GROUPS.map(({ id }) => id),
  groups: new Map(GROUPS.map((one) => [one.id, { ...one, children: [] }])),
});
