import { MenuSection } from 'app/vantor/hooks/menu/MyMenu';
import { type ReactNode, useMemo, useRef } from 'react';
import { MenuContext, type MenuContextValue } from './MenuContext';
import { useFilter } from './useFilter';
import { useLastValidMenu } from './useLastValidMenu';
import { useLiveMenu } from './useLiveMenu';
import { useMenuItemsCleaned } from './useMenuItemsCleaned';
import { useOpenCategories } from './useOpenCategories';

const noFavorites: string[] = [];

/** Provides the menu while the member is signed in, and keeps it up to date. */
export function MenuProvider({ children }: { children: ReactNode }) {
  const loaded = useLastValidMenu();
  useLiveMenu();
  const { active, onChange, ...filter } = useFilter();
  const cleaned = useMenuItemsCleaned({ ...loaded, ...filter, filterActive: active });

  const menu: MenuContextValue = {
    ...cleaned,
    ...useOpenCategories(loaded.menuItems),
    itemsInFavorites: loaded.menuItems[MenuSection.favorites]?.children ?? noFavorites,
    ...filter,
    filterActive: active,
    onFilterChange: onChange,
    shouldScrollIntoViewRef: useRef(false),
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: memoized on the object's values
  const value = useMemo(() => menu, Object.values(menu));
  return <MenuContext value={value}>{children}</MenuContext>;
}
