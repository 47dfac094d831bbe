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
  expect(withLinks(settings, links).items).toEqual([link, room('l2', true), room('l1', false)]);
});

test('the global flag and those of the rooms follow each other', () => {
  const shown = { items: [room('l1', false), link, room('l2', false)] };
  const hidden = { globalHideFolders: true, items: [room('l1', true), link, room('l2', true)] };
  const mixed = { globalHideFolders: false, items: [room('l1', false), link, room('l2', true)] };
  expect(withAllFoldersHidden(shown, true)).toEqual(hidden);
  expect(withFoldersHidden(hidden, 'l1', false)).toEqual(mixed);
  expect(withFoldersHidden(shown, 'l2', true)).toEqual(mixed);
  expect(withFoldersHidden(mixed, 'l1', true)).toEqual(hidden);
});
