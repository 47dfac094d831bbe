import { findItems } from 'app/_components/MenuRedesign/Menu/model/findItems';
import { sampleMenu, sampleWith } from 'app/_components/MenuRedesign/Menu/model/sampleMenu';
import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { expect, test } from 'vitest';
import { getCategoryParents, restrictNesting } from './categoryParents';
import { findChildrenViaParent, getParentOfItem } from './containers';
import { fixOrderMenuItems } from './displayMenu';
import {
  cleanMenuChanges,
  type MenuItemUpdate,
  removeCategoryItem,
  updateMenuItemInfo,
} from './editMenu';
import { isUndone, rebaseEdits } from './rebaseEdits';

const update = (id: string, changes: Partial<MenuItemUpdate> = {}): MenuItemUpdate => {
  const prevParent = getParentOfItem(sampleMenu, id);
  return {
    id,
    nameValue: 'New name',
    parentValue: prevParent,
    sortAfterValue: 'top',
    prevParent,
    ...changes,
  };
};
const listOf = (menu: MyMenu, parent: string) => findChildrenViaParent(menu, parent).join(' ');

test.each<[string, MenuItemUpdate, Record<string, string>]>([
  ['within its list', update('l2'), { roomsSection: 'l2 l1 roomPages section7 chatsSection' }],
  [
    'a favourite, which stays one',
    update('l1', { parentValue: 'section7', sortAfterValue: 'l4' }),
    {
      section7: 'l4 l1',
      roomsSection: 'roomPages l2 section7 chatsSection',
      favoritesSection: 'l1 goneRoom',
    },
  ],
  [
    'first, after an id that is not there',
    update('l3', { parentValue: 'hiddenSection', sortAfterValue: 'l2' }),
    { hiddenSection: 'l3 l5', roomPages: 'kiosk' },
  ],
  ['nothing into a missing parent', update('l4', { parentValue: 'gone' }), { section7: 'l4' }],
  [
    'from where a live update has put it',
    update('l4', { prevParent: 'roomPages', parentValue: 'hiddenSection' }),
    { section7: '', hiddenSection: 'l4 l5' },
  ],
])('moves %s', (_, move, lists) => {
  const menu = updateMenuItemInfo(sampleMenu, move);
  for (const [parent, ids] of Object.entries(lists)) expect(listOf(menu, parent)).toBe(ids);
});

test.each([
  ['section7', 'New name'],
  ['roomsSection', 'roomsSection'],
  ['l1', 'Lakeside news'],
])('renames only mutable categories: %s', (id, value) => {
  const menu = sampleWith({ roomsSection: { immutable: true } });
  expect(updateMenuItemInfo(menu, update(id)).menuItems[id]?.value).toBe(value);
});

test('an item that was removed while its dialog was open does not return as a category', () => {
  expect(updateMenuItemInfo(sampleMenu, update('l99'))).toEqual(sampleMenu);
});

test('a refetch of the same menu changes nothing that is saved', () => {
  const base = sampleWith({ section7: { children: ['l4', 'unlistedRoom'] } });
  const menu = rebaseEdits({ base, edited: base }, structuredClone(base));
  expect(cleanMenuChanges(menu)).toEqual(cleanMenuChanges(base));
});

test('creates a category, and puts the children of a removed one in its place', () => {
  const {
    order: [id = ''],
    menuItems,
  } = updateMenuItemInfo(sampleMenu, update(''));
  expect(id).toMatch(/^section\d+$/);
  expect(menuItems[id]).toMatchObject({ value: 'New name', __typename: 'Category', children: [] });

  const removed = removeCategoryItem(sampleMenu, update('roomsSection'));
  expect(removed.order.slice(1, 8).join(' ')).toBe(
    'favoritesSection l1 roomPages l2 section7 chatsSection onlyFavorites',
  );
  expect(removed.menuItems).not.toHaveProperty('roomsSection');
});

test('the favourites are neither shown nor a parent', () => {
  expect(fixOrderMenuItems(sampleMenu)).toMatchObject({
    favoritesSection: { children: [], parent: 'menuRoot', sortAfter: 'startPages' },
    l1: { parent: 'roomsSection', sortAfter: 'top' },
    kiosk: { parent: 'roomPages', sortAfter: 'l3' },
  });
});

test('a category can go neither into itself, a nested category nor a landing zone', () => {
  const menu = sampleWith({
    roomsSection: { children: ['section7', 'roomPages'] },
    roomPages: { children: ['chatsSection'] },
  });
  const parents = restrictNesting(getCategoryParents(menu, 'Top'), 'onlyFavorites');
  expect([...parents.values()].map(({ label, disabled }) => [label, disabled])).toEqual([
    ['Top', false],
    ['roomsSection ', false],
    ['section7 *', true],
    ['onlyFavorites ', true],
    ['directMessagesSection ', false],
    ['hiddenSection ', false],
  ]);
});

test('finds items of every kind, in any letter case', () => {
  const menu = sampleWith({ section7: { value: 'Lakes' }, roomPages: { value: 'By the lake' } });
  expect(findItems(menu.menuItems, 'LAKE').join(' ')).toBe(
    'roomPages l1 l2 section7 l5 showAllButton',
  );
});

test('saves every category and no landing zone, and each top-level id once', () => {
  const saved = cleanMenuChanges({ ...sampleMenu, order: ['l2', 'startPages', 'l2'] });
  expect(saved.order).toEqual(['l2', 'startPages']);
  expect(saved.parents.favoritesSection).toEqual(['l1', 'goneRoom']);
  expect(saved.parents).not.toHaveProperty('roomPages');
  expect(saved.extend.roomsSection).toEqual({
    title: 'roomsSection',
    type: 'section',
    expand: false,
  });
});

test("a colleague's changes stay, except where the edits have changed the same thing", () => {
  const move = (menu: MyMenu, id: string, parentValue: string) =>
    updateMenuItemInfo(menu, update(id, { parentValue }));
  const edited = move(move(sampleMenu, 'l2', 'section7'), 'directMessagesSection', 'hiddenSection');
  const latest = move(
    move(
      removeCategoryItem(
        sampleWith({ roomPages: { children: ['kiosk', 'l3'] } }),
        update('onlyFavorites'),
      ),
      'l4',
      'hiddenSection',
    ),
    'hiddenSection',
    'directMessagesSection',
  );
  const menu = rebaseEdits({ base: sampleMenu, edited }, latest);
  expect(['section7', 'roomPages', 'hiddenSection'].map((id) => listOf(menu, id))).toEqual([
    'l2',
    'kiosk l3',
    'l4 directMessagesSection l5',
  ]);
  expect(menu.order).toContain('hiddenSection');
  expect(menu.menuItems).not.toHaveProperty('onlyFavorites');

  const name = { nameValue: 'section7', prevName: 'section7' };
  const renamed = sampleWith({ section7: { value: 'Hives' } });
  const saved = updateMenuItemInfo(renamed, update('section7', { ...name, prevSortAfter: 'top' }));
  expect(saved).toEqual(renamed);
});

test("unsaved edits survive a newer menu, and take in the server's additions and removals", () => {
  const renamed = updateMenuItemInfo(sampleMenu, update('section7', { parentValue: 'menuRoot' }));
  const edited = removeCategoryItem(renamed, update('onlyFavorites'));
  const latest = sampleWith({
    favoritesSection: { children: ['l4'] },
    roomsSection: { children: ['l1', 'roomPages', 'section7', 'section8', 'chatsSection'] },
    onlyFavorites: { children: ['l7'] },
    l4: { value: 'Wall' },
  });
  delete latest.menuItems.l2;
  latest.menuItems.l6 = { id: 'l6', __typename: 'Link' };
  latest.menuItems.l7 = { id: 'l7', __typename: 'Link' };
  latest.menuItems.section8 = { id: 'section8', __typename: 'Category', children: ['l5', 'l6'] };

  const menu = rebaseEdits({ base: sampleMenu, edited }, latest);
  expect(listOf(menu, 'roomsSection')).toBe('l1 roomPages section8 chatsSection');
  expect(listOf(menu, 'section8')).toBe('l6');
  expect(listOf(menu, 'favoritesSection')).toBe('l4');
  expect([menu.order[0], menu.order.at(-1)]).toEqual(['section7', 'l7']);
  expect(menu.menuItems).toMatchObject({ section7: { value: 'New name' }, l4: { value: 'Wall' } });
  expect(menu.menuItems).not.toHaveProperty('onlyFavorites');
});

test('an edit is undone by the menu from before it, not by a later one that builds on it', () => {
  const edited = updateMenuItemInfo(
    sampleMenu,
    update('section7', { parentValue: 'menuRoot', nameValue: 'Hives' }),
  );
  const saved = { base: sampleMenu, edited };
  expect(isUndone(saved, sampleWith({ l4: { value: 'Wall' } }))).toBe(true);
  const next = { parentValue: 'menuRoot', prevParent: 'menuRoot', nameValue: 'Bees' };
  expect(isUndone(saved, updateMenuItemInfo(edited, update('section7', next)))).toBe(false);

  const [first, ...others] = sampleMenu.order;
  const reordered = { ...sampleMenu, order: [...others, String(first)] };
  const change = { base: sampleMenu, edited: reordered };
  expect([sampleMenu, reordered].map((menu) => isUndone(change, menu))).toEqual([true, false]);
});
