import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { isNative } from 'lib/bridge';
import { useMemo } from 'react';
import { fixOrderMenuItems, getTreeTrunkChildren, withoutDesktopOnly } from '../model/cleanMenu';

interface FilteredMenu extends MyMenu {
  filterActive: boolean;
  filteredItems: string[];
}

/** The server's menu, cleaned up and filtered for rendering. */
export function useMenuItemsCleaned({ order, menuItems, ...filter }: FilteredMenu) {
  const cleaned = useMemo(
    () =>
      fixOrderMenuItems({
        orderDirty: order,
        menuItemsDirty: isNative() ? withoutDesktopOnly(menuItems) : menuItems,
      }),
    [order, menuItems],
  );
  return {
    menuRoot: getTreeTrunkChildren({ ...filter, order: cleaned.order }),
    menuItems: cleaned.menuItems,
  };
}
