import { isEqual } from 'app/_helpers/isEqual';
import { recordOf } from 'app/_helpers/recordOf';
import { hasConflict } from 'app/_helpers/unsavedWork/mergeEdits';
import { mergeOrder } from 'app/_helpers/unsavedWork/mergeOrder';
import { type MenuItem, MenuSection, type MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import {
  changeChildren,
  findChildrenViaParent,
  getParentOfItem,
  getPlaces,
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

/** Adds an item of the server's menu to the same parent, after the nearest sibling there. */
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

/** The items that a colleague has moved and the edits have not, in the order of the newer menu. */
function movedByOthers({ base, edited }: UnsavedEdits, latest: MyMenu): string[] {
  const before = getPlaces(base);
  const mine = getPlaces(edited);
  const theirs = getPlaces(latest);
  return [...theirs].flatMap(([id, { parent }]) => {
    const known = before.get(id)?.parent;
    return known !== undefined && known === mine.get(id)?.parent && known !== parent ? id : [];
  });
}

/** Moves an item to where the server's menu has it, unless the edits put that place into it. */
function follow(menu: MyMenu, latest: MyMenu, id: string): MyMenu {
  const target = getParentOfItem(latest, id);
  if (getParentOfItem(menu, target) === id) return menu;
  const without = changeChildren(menu, getParentOfItem(menu, id), (ids) =>
    ids.filter((one) => one !== id),
  );
  return placeAsOnServer(without, latest, id);
}

/**
 * Carries unsaved edits over to a newer menu. The edits keep what they moved and renamed;
 * everything else is as the server has it now.
 */
export function rebaseEdits({ base, edited }: UnsavedEdits, latest: MyMenu): MyMenu {
  if (latest === base) return edited;
  const isEdited = (id: string) => !isEqual(edited.menuItems[id], base.menuItems[id]);
  // An id that never had an item is left in its list, as it would be without a refetch.
  const isGone = (id: string) =>
    id in base.menuItems &&
    !latest.menuItems[id] &&
    !(isCategory(edited.menuItems[id]) && isEdited(id));
  const remaining = (parent: string) => {
    const ids = findChildrenViaParent(edited, parent).filter((id) => !isGone(id));
    const known = new Set(ids);
    const sorted = findChildrenViaParent(latest, parent).filter((id) => known.has(id));
    return mergeOrder(findChildrenViaParent(base, parent), ids, sorted);
  };

  const refresh = (item: MenuItem): MenuItem => {
    const fresh = latest.menuItems[item.id] ?? item;
    if (item.id === MenuSection.favorites) return fresh;
    const isRenamed = item.value !== base.menuItems[item.id]?.value;
    return {
      ...fresh,
      ...(isRenamed && { value: item.value }),
      ...((item.children || fresh.children) && { children: remaining(item.id) }),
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

  const merged = added.reduce((menu, { id }) => placeAsOnServer(menu, latest, id), {
    order: remaining(MENU_ROOT),
    menuItems: recordOf(items.map((item) => [item.id, item])),
  });
  return movedByOthers({ base, edited }, latest).reduce(
    (menu, id) => follow(menu, latest, id),
    merged,
  );
}

const titlesAndPlaces = (menu: MyMenu) => {
  const places = getPlaces(menu);
  const items = Object.values(menu.menuItems);
  return recordOf(items.map(({ id, value }) => [id, { value, parent: places.get(id)?.parent }]));
};

/** Whether a colleague has renamed, moved or removed what the edits rename or move otherwise. */
export const isContested = ({ base, edited }: UnsavedEdits, latest: MyMenu) =>
  hasConflict(titlesAndPlaces(base), titlesAndPlaces(edited), titlesAndPlaces(latest));

/**
 * Whether something that the edits changed is as it was before them. A colleague who has seen the edits
 * may change the same item once more, which undoes nothing.
 */
export function isUndone({ base, edited }: UnsavedEdits, latest: MyMenu) {
  const isBack = (before: unknown, mine: unknown, now: unknown) =>
    !isEqual(mine, before) && isEqual(now, before);
  const before = titlesAndPlaces(base);
  const mine = titlesAndPlaces(edited);
  const now = titlesAndPlaces(latest);
  const ids = Object.keys({ ...before, ...mine });
  const order = (menu: MyMenu, parent: string) =>
    findChildrenViaParent(menu, parent).filter((id) =>
      [before, mine, now].every((items) => items[id]?.parent === parent),
    );
  return (
    ids.some(
      (id) =>
        isBack(before[id]?.value, mine[id]?.value, now[id]?.value) ||
        isBack(before[id]?.parent, mine[id]?.parent, now[id]?.parent),
    ) ||
    [MENU_ROOT, ...ids].some((parent) =>
      isBack(order(base, parent), order(edited, parent), order(latest, parent)),
    )
  );
}
