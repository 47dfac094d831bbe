import { MenuSection } from 'app/vantor/hooks/menu/MyMenu';
import { type ReactNode, useMemo, useRef } from 'react';
import { MenuContext, type MenuContextValue } from './MenuContext';
import { useFilter } from './useFilter';
import { useKeptMenu } from './useKeptMenu';
import { useLiveMenu } from './useLiveMenu';
import { useMenuItemsCleaned } from './useMenuItemsCleaned';
import { useOpenCategories } from './useOpenCategories';

const noFavorites: string[] = [];

/** Keeps the menu for as long as the member is signed in, and follows its changes. */
export function MenuProvider({ children }: { children: ReactNode }) {
  const kept = useKeptMenu();
  useLiveMenu();
  const { active, onChange, ...filter } = useFilter();
  const cleaned = useMenuItemsCleaned({ ...kept, ...filter, filterActive: active });

  const menu: MenuContextValue = {
    ...cleaned,
    ...useOpenCategories(kept.menuItems),
    itemsInFavorites: kept.menuItems[MenuSection.favorites]?.children ?? noFavorites,
    ...filter,
    filterActive: active,
    onFilterChange: onChange,
    shouldScrollIntoViewRef: useRef(false),
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new each time, its values are not
  const value = useMemo(() => menu, Object.values(menu));
  return <MenuContext value={value}>{children}</MenuContext>;
}
