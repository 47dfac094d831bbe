import { recordOf } from 'app/_helpers/recordOf';
import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';

type MenuItems = MyMenu['menuItems'];

/** How deep categories are searched for something to show; deeper ones count as empty. */
const MAXIMUM_DEPTH = 10;

const TOP_LEVEL = 'order';

export const SHOW_ALL_BUTTON = 'showAllButton';
export const showAllButton: MenuItem = {
  id: SHOW_ALL_BUTTON,
  value: 'Show All',
  __typename: 'ClearButton',
};

/** Drops desktop-only entries, for the phone app. */
export const withoutDesktopOnly = (menuItems: MenuItems): MenuItems =>
  recordOf(Object.entries(menuItems).filter(([, { desktopOnly }]) => !desktopOnly));

/** Where an entry is listed: at the top level ("order"), in a category, or nowhere (""). */
function getParentOfItem({ order, menuItems, id }: MyMenu & { id: string }): string {
  if (order.includes(id)) return TOP_LEVEL;
  const category = Object.values(menuItems).find(
    ({ __typename, children }) => __typename === 'Category' && children?.includes(id),
  );
  return category?.id ?? '';
}

/** Replaces an id by others where it is first listed, and drops it elsewhere. */
export const withInPlaceOf = (list: string[], id: string, children: string[]) =>
  list.flatMap((one, index) => {
    if (one !== id) return one;
    return index === list.indexOf(id) ? children : [];
  });

/** Puts the children of each landing zone where the zone itself was listed. */
function assignChildrenToGrandparents({ order, menuItems }: MyMenu) {
  const menuItemsReassigned = { ...menuItems };
  let orderReassigned = order;
  for (const { id, __typename, children = [] } of Object.values(menuItems)) {
    if (__typename !== 'landingZone') continue;
    const parentId = getParentOfItem({ order, menuItems, id });
    const parent = menuItemsReassigned[parentId];
    if (parentId === TOP_LEVEL) {
      orderReassigned = withInPlaceOf(orderReassigned, id, children);
    } else if (parent) {
      menuItemsReassigned[parentId] = {
        ...parent,
        children: withInPlaceOf(parent.children ?? [], id, children),
      };
    }
  }
  return { menuItemsReassigned, orderReassigned };
}

/** Filters each entry's children. Copies the entries, because they belong to the cache. */
const withChildren = (menuItems: MenuItems, isKept: (childId: string, item: MenuItem) => boolean) =>
  recordOf(
    Object.entries(menuItems).map(([id, item]) => [
      id,
      item.children
        ? { ...item, children: item.children.filter((child) => isKept(child, item)) }
        : item,
    ]),
  );

/** Shows a favourite among the favourites only. */
function removeFavoriteDuplicates({ order, menuItems }: MyMenu): MyMenu {
  const favorites = new Set(menuItems[MenuSection.favorites]?.children);
  if (!favorites.size) return { order, menuItems };
  return {
    order: order.filter((id) => !favorites.has(id)),
    menuItems: withChildren(
      menuItems,
      (child, { id }) =>
        child in menuItems && (id === MenuSection.favorites || !favorites.has(child)),
    ),
  };
}

/** Detects a category by its id, since a list of children contains only ids. */
const isChildACategory = ({ child }: { child: string }) => /section|loops/i.test(child);

interface LeafSearch {
  child: string;
  menuItemsRemovedDupes: MenuItems;
  /** The leaves found so far. */
  acc: string[];
  depthCounter: number;
}

/** Appends an entry to `acc`, or all of its leaves if it is a category. */
function recursiveEmptyChildCategoryCheck(search: LeafSearch): string[] {
  const { child, menuItemsRemovedDupes, acc, depthCounter } = search;
  if (depthCounter >= MAXIMUM_DEPTH) return acc;
  if (!isChildACategory({ child })) return [...acc, child];
  const inner = menuItemsRemovedDupes[child]?.children ?? [];
  return [...acc, ...leavesOf(inner, menuItemsRemovedDupes, depthCounter + 1)];
}

const leavesOf = (ids: string[], menuItemsRemovedDupes: MenuItems, depthCounter = 0) =>
  ids.flatMap((child) =>
    recursiveEmptyChildCategoryCheck({ child, menuItemsRemovedDupes, acc: [], depthCounter }),
  );

/** Ids of the empty categories. The section of hidden entries counts as empty. */
export function getChildlessCategories(menuItems: MenuItems): string[] {
  return Object.values(menuItems)
    .filter(({ __typename, alwaysVisible }) => __typename === 'Category' && !alwaysVisible)
    .filter(
      ({ id, children = [] }) =>
        id === MenuSection.hidden || leavesOf(children, menuItems).length === 0,
    )
    .map(({ id }) => id);
}

interface DirtyMenu {
  orderDirty: string[];
  menuItemsDirty: MenuItems;
}

/** Prepares the menu for rendering. The steps build on each other, so their order matters. */
export function fixOrderMenuItems({ orderDirty, menuItemsDirty }: DirtyMenu): MyMenu {
  const { orderReassigned, menuItemsReassigned } = assignChildrenToGrandparents({
    order: orderDirty,
    menuItems: menuItemsDirty,
  });
  const { order, menuItems } = removeFavoriteDuplicates({
    order: orderReassigned,
    menuItems: menuItemsReassigned,
  });
  const childless = new Set(getChildlessCategories(menuItems));
  const shown = Object.entries(menuItems).filter(([id]) => !childless.has(id));
  return {
    order: order.filter((id) => id !== MenuSection.hidden && !childless.has(id)),
    menuItems: {
      ...withChildren(recordOf(shown), (child) => !childless.has(child)),
      [SHOW_ALL_BUTTON]: showAllButton,
    },
  };
}

interface Trunk {
  filterActive: boolean;
  filteredItems: string[];
  order: string[];
}

/** The top-level ids: the search results, or the whole menu. */
export const getTreeTrunkChildren = ({ filterActive, filteredItems, order }: Trunk) =>
  filterActive ? filteredItems : order;
