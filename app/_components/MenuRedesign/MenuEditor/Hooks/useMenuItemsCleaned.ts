import { useTranslate } from 'app/_translate';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { useMemo } from 'react';
import { getCategoryParents } from '../model/categoryParents';
import { fixOrderMenuItems } from '../model/displayMenu';

interface FilteredMenu extends MyMenu {
  filterActive: boolean;
  filteredItems: string[];
}

/** What the editor renders of its working copy. */
export function useMenuItemsCleaned({ order, menuItems, ...filter }: FilteredMenu) {
  const rootLabel = useTranslate({ id: 'menu_top_level' });
  const derived = useMemo(
    () => ({
      menuItems: fixOrderMenuItems({ order, menuItems }),
      categoryParents: getCategoryParents({ order, menuItems }, rootLabel),
    }),
    [order, menuItems, rootLabel],
  );
  return { ...derived, menuRoot: filter.filterActive ? filter.filteredItems : order };
}
