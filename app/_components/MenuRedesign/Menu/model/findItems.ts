import type { MenuItem, MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { SHOW_ALL_BUTTON } from './cleanMenu';

/**
 * Ids of the items whose label contains the text, hidden ones included, followed by the "Show All"
 * button. Empty text gives no results.
 */
export function findItems(
  menuItems: MyMenu['menuItems'],
  text: string,
  isSearched: (item: MenuItem) => boolean = () => true,
): string[] {
  if (!text) return [];
  const keyword = text.toLowerCase();
  const found = Object.values(menuItems).filter(
    (item) => isSearched(item) && item.value?.toLowerCase().includes(keyword),
  );
  return [...found.map(({ id }) => id), SHOW_ALL_BUTTON];
}

/** `findItems` for the links alone. */
export const findLinks = (menuItems: MyMenu['menuItems'], text: string) =>
  findItems(menuItems, text, ({ __typename }) => __typename === 'Link');
