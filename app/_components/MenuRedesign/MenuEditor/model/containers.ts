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

/** The parent of every item, as `getParentOfItem` finds it. */
export function getParents({ order, menuItems }: MyMenu) {
  const parents = new Map(order.map((id) => [id, MENU_ROOT]));
  for (const item of Object.values(menuItems)) {
    if (!isContainer(item) || item.id === MenuSection.favorites) continue;
    for (const id of item.children ?? []) if (!parents.has(id)) parents.set(id, item.id);
  }
  return parents;
}

export const getSortAfterOfItem = (siblings: string[], id: string) =>
  siblings[siblings.indexOf(id) - 1] ?? TOP;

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
