import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { createContext, type RefObject, useContext } from 'react';

export interface MenuContextValue {
  /** Top-level ids: the matching links while the filter is active, else the whole menu's. */
  menuRoot: string[];
  menuItems: MyMenu['menuItems'];
  itemsInFavorites: string[];
  openCategories: Readonly<Record<string, boolean>>;
  setCategoryOpen: (id: string, isOpen: boolean) => void;

  filterActive: boolean;
  filteredItems: string[];
  /** Sets the search text; debounced. */
  onFilterChange: (text: string) => void;
  /** The search field. */
  inputRef: RefObject<HTMLInputElement | null>;
  onFocus: () => void;
  onClear: () => void;

  /** Set to true to scroll the selected link into view once. */
  shouldScrollIntoViewRef: RefObject<boolean>;
}

const ignore = () => {};

/** Lets the sidebar render around a menu that has crashed. */
export const emptyMenu: MenuContextValue = {
  menuRoot: [],
  menuItems: {},
  itemsInFavorites: [],
  openCategories: {},
  setCategoryOpen: ignore,
  filterActive: false,
  filteredItems: [],
  onFilterChange: ignore,
  inputRef: { current: null },
  onFocus: ignore,
  onClear: ignore,
  shouldScrollIntoViewRef: { current: false },
};

export const MenuContext = createContext<MenuContextValue | null>(null);

/** The member's menu and its search. */
export function useMenuContext() {
  const value = useContext(MenuContext);
  if (!value) throw new Error('MenuProvider is missing above this component');
  return value;
}
