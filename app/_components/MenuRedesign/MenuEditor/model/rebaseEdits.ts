import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import {
  changeChildren,
  findChildrenViaParent,
  getParentOfItem,
  hasContainer,
  insertAfter,
  isCategory,
  MENU_ROOT,
  TOP,
} from './containers';

export interface UnsavedEdits {
  /** The server's menu that the edits were made on. */
  base: MyMenu;
  edited: MyMenu;
}

/** Adds a new item of the server's menu to the same parent, after the nearest sibling there. */
function placeAsOnServer(menu: MyMenu, latest: MyMenu, id: string): MyMenu {
  const serverParent = getParentOfItem(latest, id);
  const siblings = findChildrenViaParent(latest, serverParent);
  if (!siblings.includes(id)) return menu;
  // The edits have removed its category.
  if (!hasContainer(menu, serverParent)) {
    return changeChildren(menu, MENU_ROOT, (ids) => [...ids, id]);
  }
  const before = siblings.slice(0, siblings.indexOf(id));
  return changeChildren(menu, serverParent, (ids) =>
    insertAfter(ids, id, before.findLast((one) => ids.includes(one)) ?? TOP),
  );
}

/**
 * Carries unsaved edits over to a newer menu. The edits keep the layout and the titles they
 * changed; the server decides which links exist, how they look and which are favourites.
 */
export function rebaseEdits({ base, edited }: UnsavedEdits, latest: MyMenu): MyMenu {
  if (latest === base) return edited;
  // An id that never had an item is left in its list, as it would be without a refetch.
  const isGone = (id: string) =>
    id in base.menuItems && !latest.menuItems[id] && !isCategory(edited.menuItems[id]);
  const remaining = (ids: string[] = []) => ids.filter((id) => !isGone(id));

  const refresh = (item: MenuItem): MenuItem => {
    const fresh = latest.menuItems[item.id] ?? item;
    if (item.id === MenuSection.favorites) return fresh;
    const isRenamed = item.value !== base.menuItems[item.id]?.value;
    return {
      ...fresh,
      ...(isRenamed && { value: item.value }),
      ...((item.children || fresh.children) && { children: remaining(item.children) }),
    };
  };
  const kept = Object.values(edited.menuItems).filter(({ id }) => !isGone(id));
  const added = Object.values(latest.menuItems).filter(
    ({ id }) => !base.menuItems[id] && !edited.menuItems[id],
  );
  // A new container starts empty: items that already exist stay where the edits have them.
  const emptied = (item: MenuItem) =>
    item.children && item.id !== MenuSection.favorites ? { ...item, children: [] } : item;
  const items = [...kept.map(refresh), ...added.map(emptied)];

  return added.reduce((menu, { id }) => placeAsOnServer(menu, latest, id), {
    order: remaining(edited.order),
    menuItems: Object.fromEntries(items.map((item) => [item.id, item])),
  });
}
