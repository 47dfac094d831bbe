import type { GetRoomsQuery } from 'app/vantor/gql/generated/operations';

/** An entry of the menu. Whatever is missing has the default of whoever reads it. */
export interface MenuItem {
  id: string;
  /** The children of a landing zone stand in its place. */
  __typename: 'Category' | 'Link' | 'landingZone' | (string & {});
  /** The label. */
  value?: string;
  children?: string[];
  /** Whether a category starts open. */
  expand?: boolean;
  href?: string;
  iconUrl?: string | null;
  svgIcon?: GetRoomsQuery['getRooms'][number]['svgIcon'];
  /** What kind of room or page a link leads to. */
  linkFormType?: string;
  /** A category from which something can be created, and what. */
  allowCreate?: boolean;
  creationType?: 'chat' | 'directMessage' | 'room';
  /** A category that is shown also without children. */
  alwaysVisible?: boolean;
  /** Left out inside the phone app. */
  desktopOnly?: boolean;
  /** A category that keeps its name and cannot be removed. */
  immutable?: boolean;
  /** A category that may stand in another one. */
  nestable?: boolean;
  visible?: boolean;
}

/** The member's menu: the ids at the top level, and every entry by its id. */
export interface MyMenu {
  order: string[];
  menuItems: Record<string, MenuItem>;
}

/** Categories that the app knows by their ids. */
export const MenuSection = {
  favorites: 'favoritesSection',
  hidden: 'hiddenSection',
  chats: 'chatsSection',
  directMessages: 'directMessagesSection',
} as const;
