/** A group of the menu, as administrators have arranged it for everybody. */
export interface MenuGroup {
  id: string;
  /** A landing zone's links are rendered inline, without a heading. */
  kind: 'Category' | 'landingZone';
  /** Literal text or a phrase id. */
  title: string;
  /** Ids of links and groups. Members only get the ones they have access to. */
  children: string[];
  expand: boolean;
  /** What can be created from here. */
  creates?: 'chat' | 'directMessage' | 'room';
  /** Shown even when empty. */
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

/** Built-in groups: those that clients know by id, and the default groups for new links. */
const GROUPS = [
  group('favoritesSection', 'favorites'),
  group('startPages', 'menu_start_pages', { kind: 'landingZone' }),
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
