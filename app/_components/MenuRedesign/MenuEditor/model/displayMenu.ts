import { showAllButton } from 'app/_components/MenuRedesign/Menu/model/cleanMenu';
import { recordOf } from 'app/_helpers/recordOf';
import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { getPlaces, MENU_ROOT, TOP } from './containers';

interface PlacedItem extends MenuItem {
  parent: string;
  /** The previous sibling's id, or `TOP`. */
  sortAfter: string;
}

export type PlacedItems = Record<string, PlacedItem>;

/** The items as the editor shows them: each with its position, and without the favourites. */
export function fixOrderMenuItems(menu: MyMenu): PlacedItems {
  const places = getPlaces(menu);
  const placed = [...Object.values(menu.menuItems), showAllButton].map((item) => ({
    ...item,
    ...(item.id === MenuSection.favorites && { children: [] }),
    ...(places.get(item.id) ?? { parent: MENU_ROOT, sortAfter: TOP }),
  }));
  return recordOf(placed.map((item) => [item.id, item]));
}
