import { withInPlaceOf } from 'app/_components/MenuRedesign/Menu/model/cleanMenu';
import type { MenuItem, MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import {
  changeChildren,
  findChildrenViaParent,
  getParentOfItem,
  hasContainer,
  insertAfter,
  isCategory,
} from './containers';

export interface MenuItemUpdate {
  /** Empty to create a category. */
  id: string;
  nameValue: string;
  parentValue: string;
  sortAfterValue: string;
  /** The item when its dialog opened. What was left as it was then changes nothing. */
  prevName?: string;
  prevParent: string;
  prevSortAfter?: string;
}

const stockCategoryObj = {
  __typename: 'Category',
  value: '',
  expand: true,
  children: [],
  immutable: false,
  nestable: true,
  creationType: 'room',
  allowCreate: true,
  visible: true,
  alwaysVisible: false,
} satisfies Omit<MenuItem, 'id'>;

/** The sidebar recognises a category by the word "section" in its id. */
const getOrCreateItem = ({ menuItems }: MyMenu, id: string): MenuItem =>
  menuItems[id] ?? { ...stockCategoryObj, id: `section${Date.now()}` };

const updateItemName = (item: MenuItem, { nameValue, prevName }: MenuItemUpdate) =>
  isCategory(item) && !item.immutable && nameValue !== prevName
    ? { ...item, value: nameValue }
    : item;

const isInPlace = (update: MenuItemUpdate) =>
  update.parentValue === update.prevParent && update.sortAfterValue === update.prevSortAfter;

/** `prevParent`, unless a live update has moved the item while its dialog was open. */
const currentParent = (menu: MyMenu, { id, prevParent }: MenuItemUpdate) =>
  findChildrenViaParent(menu, prevParent).includes(id) ? prevParent : getParentOfItem(menu, id);

function updateItemLocation(menu: MyMenu, update: MenuItemUpdate): MyMenu {
  const { id, parentValue, sortAfterValue } = update;
  if (!hasContainer(menu, parentValue)) return menu;
  const without = changeChildren(menu, currentParent(menu, update), (ids) =>
    ids.filter((one) => one !== id),
  );
  return changeChildren(without, parentValue, (ids) => insertAfter(ids, id, sortAfterValue));
}

/** Creates, renames and moves an item in one step. */
export function updateMenuItemInfo(menu: MyMenu, update: MenuItemUpdate): MyMenu {
  // A live update has removed the item while its dialog was open.
  if (update.id && !menu.menuItems[update.id]) return menu;
  const item = updateItemName(getOrCreateItem(menu, update.id), update);
  const named = { ...menu, menuItems: { ...menu.menuItems, [item.id]: item } };
  return update.id && isInPlace(update)
    ? named
    : updateItemLocation(named, { ...update, id: item.id });
}

/** Removes a category; its children take its place. */
export function removeCategoryItem(menu: MyMenu, update: MenuItemUpdate): MyMenu {
  const { [update.id]: category, ...menuItems } = menu.menuItems;
  return changeChildren({ ...menu, menuItems }, currentParent(menu, update), (ids) =>
    withInPlaceOf(ids, update.id, category?.children ?? []),
  );
}

/** The input of the save mutation. Links and landing zones appear only in their parents' lists. */
export function cleanMenuChanges({ order, menuItems }: MyMenu) {
  const categories = Object.values(menuItems).filter(isCategory);
  return {
    order: [...new Set(order)],
    parents: Object.fromEntries(categories.map(({ id, children = [] }) => [id, children])),
    extend: Object.fromEntries(
      categories.map(({ id, value = '', expand }) => [
        id,
        // The server may send 1 and 0 instead of booleans.
        { title: value, type: 'section' as const, expand: Boolean(expand) },
      ]),
    ),
  };
}
