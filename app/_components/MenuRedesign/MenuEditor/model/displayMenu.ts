import { showAllButton } from 'app/_components/MenuRedesign/Menu/model/cleanMenu';
import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { findChildrenViaParent, getParentOfItem, getSortAfterOfItem } from './containers';

interface PlacedItem extends MenuItem {
  parent: string;
  /** The previous sibling's id, or `TOP`. */
  sortAfter: string;
}

export type PlacedItems = Record<string, PlacedItem>;

/** The items as the editor shows them: each with its position, and without the favourites. */
export function fixOrderMenuItems(menu: MyMenu): PlacedItems {
  const placed = [...Object.values(menu.menuItems), showAllButton].map((item) => {
    const parent = getParentOfItem(menu, item.id);
    return {
      ...item,
      ...(item.id === MenuSection.favorites && { children: [] }),
      parent,
      sortAfter: getSortAfterOfItem(findChildrenViaParent(menu, parent), item.id),
    };
  });
  return Object.fromEntries(placed.map((item) => [item.id, item]));
}
