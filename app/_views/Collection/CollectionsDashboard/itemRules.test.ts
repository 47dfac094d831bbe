/*
 * Checks how a collection's items follow the chosen links, and how the global folder flag and the
 * rooms' own flags affect each other.
 */
import { expect, test } from 'vitest';
import { withAllFoldersHidden, withFoldersHidden, withLinks } from './itemRules';

const room = (itemId: string, hideFolders: boolean) => ({ itemId, type: 'room', hideFolders });
const link = { itemId: 'plugin1', type: 'link', hideFolders: null };

test('new rooms take the global flag, and existing items keep their own', () => {
  const settings = { globalHideFolders: true, items: [room('l1', false), room('l9', true)] };
  const links = [
    { id: 'plugin1', href: '/ferry' },
    { id: 'l2', href: '/loops/2' },
    { id: 'l1', href: '/rooms/1' },
  ];
  // `l9` is visible but not among the links, so it is dropped. `l2` becomes a room because its URL
  // contains `loop`, while `/ferry` gives a plain link without a folder flag.
  const all = { l1: 1, l2: 2, l9: 9, plugin1: 1 };
  expect(withLinks(settings, links, all).items).toEqual([
    link,
    room('l2', true),
    room('l1', false),
  ]);
});

test('items that the editor cannot see stay behind the same neighbour', () => {
  const [first, hidden, second, last] = ['l1', 'l5', 'l2', 'l6'].map((id) => room(id, false));
  const settings = {
    items: [first, hidden, second, last] as (typeof link | ReturnType<typeof room>)[],
  };
  // `l5` and `l6` are missing here, so leaving them out of the choice doesn't remove them. With
  // only `l2` chosen, `l5` has no earlier neighbour left and goes to the front, and `l6` stays
  // behind `l2`.
  const visible = { l1: 1, l2: 2 };
  const choose = (...ids: string[]) =>
    withLinks(
      settings,
      ids.map((id) => ({ id, href: '' })),
      visible,
    ).items;
  expect(choose('l2', 'l1')).toEqual([second, last, first, hidden]);
  expect(choose('l2')).toEqual([hidden, second, last]);
});

test('the global flag and those of the rooms follow each other', () => {
  const shown = { items: [room('l1', false), link, room('l2', false)] };
  const hidden = { globalHideFolders: true, items: [room('l1', true), link, room('l2', true)] };
  // One room that shows its folders is enough to clear the global flag; the link keeps its null
  // throughout.
  const mixed = { globalHideFolders: false, items: [room('l1', false), link, room('l2', true)] };
  expect(withAllFoldersHidden(shown, true)).toEqual(hidden);
  expect(withFoldersHidden(hidden, 'l1', false)).toEqual(mixed);
  expect(withFoldersHidden(shown, 'l2', true)).toEqual(mixed);
  expect(withFoldersHidden(mixed, 'l1', true)).toEqual(hidden);
});
