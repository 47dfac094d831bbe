import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { SHOW_ALL_BUTTON } from './cleanMenu';

/**
 * The ids of the links whose label holds the text, hidden ones included, and the way back to the whole
 * menu. No text finds nothing.
 */
export function findLinks(menuItems: MyMenu['menuItems'], text: string): string[] {
  if (!text) return [];
  const keyword = text.toLowerCase();
  const found = Object.values(menuItems).filter(
    ({ __typename, value = '' }) => __typename === 'Link' && value.toLowerCase().includes(keyword),
  );
  return [...found.map(({ id }) => id), SHOW_ALL_BUTTON];
}
