import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { SHOW_ALL_BUTTON } from './cleanMenu';

/**
 * Ids of the links whose label contains the text, hidden ones included, followed by the "Show All"
 * button. Empty text gives no results.
 */
export function findLinks(menuItems: MyMenu['menuItems'], text: string): string[] {
  if (!text) return [];
  const keyword = text.toLowerCase();
  const found = Object.values(menuItems).filter(
    ({ __typename, value = '' }) => __typename === 'Link' && value.toLowerCase().includes(keyword),
  );
  return [...found.map(({ id }) => id), SHOW_ALL_BUTTON];
}
