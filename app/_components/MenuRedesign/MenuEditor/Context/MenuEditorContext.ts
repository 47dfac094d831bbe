import { createContext, type RefObject, useContext } from 'react';
import type { CategoryParents } from '../model/categoryParents';
import type { PlacedItems } from '../model/displayMenu';
import type { MenuItemUpdate } from '../model/editMenu';

interface MenuEditorContextValue {
  /** True only until the first response, not during refetches. */
  loading: boolean;
  /** False if the menu failed to load. Saving then would replace the stored menu with nothing. */
  hasMenu: boolean;
  /** Top-level ids: the matches while the filter is active, else the working copy's. */
  menuRoot: string[];
  menuItems: PlacedItems;
  categoryParents: CategoryParents;

  filterActive: boolean;
  /** Sets the search text; debounced. */
  onFilterChange: (text: string) => void;
  inputFilterRef: RefObject<HTMLInputElement | null>;
  onFilterFocus: () => void;
  onFilterClear: () => void;

  onUpdateMenuItem: (update: MenuItemUpdate) => void;
  onRemoveCategoryItem: (update: MenuItemUpdate) => void;
  /** True from the first edit on, also after saving. */
  menuHasChanged: boolean;
  /**
   * Resolves to false if a colleague has just changed the same: the member hears of it, and the next
   * call saves.
   */
  onSaveChanges: () => Promise<boolean>;
  savingChanges: boolean;
}

export const MenuEditorContext = createContext<MenuEditorContextValue | null>(null);

/** The menu editor's working copy, its search and its operations. */
export function useMenuEditorContext() {
  const value = useContext(MenuEditorContext);
  if (!value) throw new Error('MenuEditorProvider is missing above this component');
  return value;
}
