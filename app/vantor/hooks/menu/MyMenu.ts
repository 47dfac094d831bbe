import type { GetRoomsQuery } from 'app/vantor/gql/generated/operations';

/** A menu entry. Callers supply their own defaults for missing fields. */
export interface MenuItem {
  id: string;
  /** A landing zone isn't rendered itself; its children are rendered instead. */
  __typename: 'Category' | 'Link' | 'landingZone' | (string & {});
  /** The label. */
  value?: string;
  children?: string[];
  /** Whether a category starts open. */
  expand?: boolean;
  href?: string;
  iconUrl?: string | null;
  /** The name of an icon, on older entries. */
  iconName?: string;
  svgIcon?: GetRoomsQuery['getRooms'][number]['svgIcon'];
  /** What kind of room or page a link leads to. */
  linkFormType?: string;
  /** Whether the category offers a create action; `creationType` says what it creates. */
  allowCreate?: boolean;
  creationType?: 'chat' | 'directMessage' | 'room';
  /** A category that is shown even when empty. */
  alwaysVisible?: boolean;
  /** Left out inside the phone app. */
  desktopOnly?: boolean;
  /** A category that cannot be renamed or removed. */
  immutable?: boolean;
  /** A category that can be nested in another one. */
  nestable?: boolean;
  visible?: boolean;
}

/** The member's menu: the ids at the top level, and every entry by its id. */
export interface MyMenu {
  order: string[];
  menuItems: Record<string, MenuItem>;
}

/** Ids of the built-in categories. */
export const MenuSection = {
  favorites: 'favoritesSection',
  hidden: 'hiddenSection',
  chats: 'chatsSection',
  directMessages: 'directMessagesSection',
} as const;

/** The built-in categories fill themselves, so nothing can be put into them. */
export const categoriesToIgnore: readonly string[] = Object.values(MenuSection);
