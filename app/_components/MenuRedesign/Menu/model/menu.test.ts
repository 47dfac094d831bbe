import type { MyMenu } from 'app/vantor/hooks/menu/MyMenu';
import { describe, expect, test } from 'vitest';
import { fixOrderMenuItems, getChildlessCategories, withoutDesktopOnly } from './cleanMenu';
import { findLinks } from './findItems';
import { isLinkSelected } from './isLinkSelected';
import { sampleMenu, sampleWith } from './sampleMenu';
import { findRowByText, moveInTree } from './treeKeys';
import { type MenuNode, walkMenu } from './walkMenu';

const clean = ({ order, menuItems }: MyMenu) =>
  fixOrderMenuItems({ orderDirty: order, menuItemsDirty: menuItems });

/** The menu as a member sees it: a line for each row, indented by its level. */
function outline({ order, menuItems }: MyMenu, isOpen = (node: MenuNode) => node.isOpenByDefault) {
  const rows = walkMenu({ menuRoot: order, menuItems, isOpen });
  return rows.map(({ data }) => `${'  '.repeat(data.nestingLevel - 1)}${data.id}`);
}

describe('the menu', () => {
  test('shows zones by their contents, favourites once, and nothing empty or hidden', () => {
    expect(outline(clean(sampleMenu))).toEqual([
      'home',
      'calendar',
      'favoritesSection',
      '  l1',
      'roomsSection',
      '  l3',
      '  kiosk',
      '  l2',
      '  section7',
      'directMessagesSection',
    ]);
  });

  test.each<[string, MyMenu, shown: string[], missing: string[]]>([
    [
      'a link returns to its categories when removed from the favourites',
      sampleWith({ favoritesSection: { children: [] } }),
      ['onlyFavorites', '  l1'],
      ['favoritesSection'],
    ],
    [
      'empty favourites stay when they are always visible',
      sampleWith({ favoritesSection: { children: [], alwaysVisible: true } }),
      ['favoritesSection'],
      [],
    ],
    [
      'the phone app omits desktop-only entries',
      { ...sampleMenu, menuItems: withoutDesktopOnly(sampleMenu.menuItems) },
      ['  l3'],
      ['  kiosk'],
    ],
    [
      'a category that contains itself does not loop',
      sampleWith({ section7: { children: ['roomsSection', 'l4'], expand: true } }),
      ['    l4'],
      ['    roomsSection'],
    ],
  ])('%s', (_, menu, shown, missing) => {
    const rows = outline(clean(menu));
    expect(rows).toEqual(expect.arrayContaining(shown));
    for (const row of missing) expect(rows).not.toContain(row);
  });

  test('opens what the member has opened', () => {
    expect(outline(clean(sampleMenu), () => true)).toContain('    l4');
  });
});

test('a category is non-empty if it has a link up to nine levels down', () => {
  const nested = (depth: number): MyMenu['menuItems'] => {
    const ids = ['top', ...Array.from({ length: depth }, (_, index) => `section${index}`)];
    return Object.fromEntries(
      ids.map((id, index) => [
        id,
        { id, __typename: 'Category', children: [ids[index + 1] ?? 'l1'] },
      ]),
    );
  };
  expect(getChildlessCategories(nested(9))).not.toContain('top');
  expect(getChildlessCategories(nested(10))).toContain('top');
});

test.each([
  ['LAKE', ['l1', 'l2', 'l5', 'showAllButton']],
  [' & ', ['l2', 'showAllButton']],
  ['nowhere', ['showAllButton']],
  ['', []],
])('looking for "%s" finds %j', (text, ids) => {
  expect(findLinks(sampleMenu.menuItems, text)).toEqual(ids);
});

describe('the keyboard', () => {
  const { order, menuItems } = clean(sampleMenu);
  const rows = walkMenu({ menuRoot: order, menuItems, isOpen: (node) => node.isOpenByDefault });
  const at = (id: string) => rows.findIndex(({ data }) => data.id === id);

  test.each([
    ['roomsSection', 'ArrowRight', at('l3')],
    ['section7', 'ArrowRight', 'click'],
    ['directMessagesSection', 'ArrowRight', at('directMessagesSection')],
    ['roomsSection', 'ArrowLeft', 'click'],
    ['section7', 'ArrowLeft', at('roomsSection')],
    ['calendar', 'ArrowLeft', at('calendar')],
  ])('on %s, %s gives %s', (id, key, move) => {
    expect(moveInTree(rows, at(id), key)).toBe(move);
  });

  test.each([
    ['l2', 'c', 'calendar'],
    ['l1', 'LAKE', 'l1'],
    ['l1', 'nowhere', 'l1'],
  ])('on %s, typing "%s" moves to %s', (id, typed, found) => {
    expect(findRowByText(rows, at(id), typed)).toBe(at(found));
  });
});

const HOME = '/';
const DRAFTS = '/posts?status=draft';
test.each([
  [HOME, ['/', '/home', '/posts/12', '/posts'], [DRAFTS, '/rooms/1']],
  ['', ['/'], ['/rooms/1']],
  [DRAFTS, [DRAFTS], ['/posts', '/posts/12']],
  ['/rooms/1', ['/rooms/1', '/rooms/1/posts/5'], ['/rooms/12', '/rooms', '/']],
  ['/rooms/1/chat', ['/rooms/1/chat'], ['/rooms/1']],
  ['/search?q=a/b', ['/search', '/search?q=x'], ['/searches']],
])('the link to "%s" is selected on %j and not on %j', (href, on, notOn) => {
  const selectedOn = (url: string) => {
    const { pathname, search } = new URL(url, 'http://host');
    return isLinkSelected(href, { pathname, search });
  };
  expect([...on, ...notOn].filter(selectedOn)).toEqual(on);
});
