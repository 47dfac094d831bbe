import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';

/** The virtual container whose children are the menu's `order`. It is never stored. */
export const MENU_ROOT = 'menuRoot';
/** The `sortAfter` of the first item in a list. */
export const TOP = 'top';

export const isCategory = (item?: MenuItem): item is MenuItem & { __typename: 'Category' } =>
  item?.__typename === 'Category';

const isContainer = (item?: MenuItem) =>
  item?.__typename === 'Category' || item?.__typename === 'landingZone';

export const hasContainer = ({ menuItems }: MyMenu, id: string) =>
  id === MENU_ROOT || isContainer(menuItems[id]);

export const findChildrenViaParent = ({ order, menuItems }: MyMenu, parent: string) =>
  parent === MENU_ROOT ? order : (menuItems[parent]?.children ?? []);

/** The first list that holds the item. Being a favourite doesn't move a link, so it is ignored. */
export function getParentOfItem({ order, menuItems }: MyMenu, id: string): string {
  if (order.includes(id)) return MENU_ROOT;
  const container = Object.values(menuItems).find(
    (item) => isContainer(item) && item.id !== MenuSection.favorites && item.children?.includes(id),
  );
  return container?.id ?? MENU_ROOT;
}

/** Where every item is listed: its parent, as `getParentOfItem` finds it, and the previous sibling. */
export function getPlaces({ order, menuItems }: MyMenu) {
  const places = new Map<string, { parent: string; sortAfter: string }>();
  const addPlaces = (parent: string, ids: string[]) => {
    for (const [index, id] of ids.entries()) {
      if (!places.has(id)) places.set(id, { parent, sortAfter: ids[index - 1] ?? TOP });
    }
  };
  addPlaces(MENU_ROOT, order);
  for (const item of Object.values(menuItems)) {
    if (!isContainer(item) || item.id === MenuSection.favorites) continue;
    addPlaces(item.id, item.children ?? []);
  }
  return places;
}

/** A copy of the menu with one container's children changed. */
export function changeChildren(
  menu: MyMenu,
  parent: string,
  change: (children: string[]) => string[],
): MyMenu {
  if (parent === MENU_ROOT) return { ...menu, order: change(menu.order) };
  const container = menu.menuItems[parent];
  if (!container) return menu;
  const children = change(container.children ?? []);
  return { ...menu, menuItems: { ...menu.menuItems, [parent]: { ...container, children } } };
}

/** Inserts the id after `sortAfter`, or first if the list doesn't contain that. */
export const insertAfter = (ids: string[], id: string, sortAfter: string) =>
  ids.toSpliced(ids.indexOf(sortAfter) + 1, 0, id);
