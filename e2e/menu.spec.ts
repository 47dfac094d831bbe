import type { APIRequestContext, Page } from '@playwright/test';
import type { MenuItem, MyMenu } from '../app/vantor/hooks/menu/MyMenu';
import type { Platform } from '../platform/server';
import { menuLink } from './controls';
import { openAs, requestAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const search = (page: Page) => page.getByPlaceholder('Find rooms…');

test.beforeEach(async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await expect(menuLink(page, 'Home')).toHaveAttribute('aria-current', 'page');
});

test('a member finds one of many rooms and opens it, all by keyboard', async ({
  page,
  platform,
}) => {
  platform.control.addRooms('jun', 300);
  await page.goto('/calendar');
  await expect(menuLink(page, 'Boathouse 10:')).toBeVisible();

  await search(page).fill('terrace 200');
  await expect(menuLink(page, 'Home')).toBeHidden();
  await expectAccessible(page);
  // Tab past the "clear search" and "collapse menu" buttons.
  for (const key of ['Tab', 'Tab', 'Tab', 'Enter']) await page.keyboard.press(key);
  await expect(page).toHaveURL(/\/rooms\/\d+$/);
  await expect(menuLink(page, 'Terrace 200')).toHaveAttribute('aria-current', 'page');

  await page.keyboard.press('End');
  await page.keyboard.press('Enter');
  await expect(search(page)).toHaveValue('');
  await expect(search(page)).toBeFocused();
  await expect(menuLink(page, 'Home')).toBeVisible();

  await menuLink(page, 'Home').focus();
  await page.keyboard.press('b');
  await expect(menuLink(page, 'Bookmarks')).toBeFocused();
  await page.keyboard.press('End');
  await expect(menuLink(page, 'Staff handbook')).toBeFocused();
});

test('a failed favourite rolls back, and a successful one persists', async ({ page, platform }) => {
  const room = menuLink(page, 'Ideas');
  const add = room.getByRole('button', { name: 'Add to favorites' });
  const remove = room.getByRole('button', { name: 'Remove from favorites' });
  const added = page.getByText('Ideas was added to your favorites.');
  const release = platform.control.hold('AddLinkToFavorites');
  platform.control.fail('AddLinkToFavorites');
  await room.hover();
  await add.dblclick({ delay: 200 });
  // Hovering stops the toast from auto-dismissing.
  await added.hover();
  await expect(remove).toBeVisible();
  release();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(add).toBeVisible();
  await expect(added).toHaveCount(0);
  // The row had moved up below the double click, which hit another one's star.
  expect(platform.control.calls('AddLinkToFavorites')).toHaveLength(1);

  // The row moves up to the favourites; focus stays in the menu.
  await Promise.all([responseTo(page, 'AddLinkToFavorites'), add.press('Enter')]);
  await expect(remove).toBeVisible();
  await expect(page.getByRole('treeitem').and(page.locator(':focus'))).toBeInViewport();
  await page.reload();
  await expect(remove).toBeVisible();
  await expect(page).toHaveURL('/');
});

/** Renames a category for everyone, as an administrator. */
async function renameCategory(
  request: APIRequestContext,
  platform: Platform,
  id: string,
  name: string,
) {
  const graphql = (query: string, variables = {}) =>
    requestAs({ request }, platform, 'ada', query, variables);

  const menu: MyMenu = JSON.parse((await graphql('{ getMyMenu }')).getMyMenu);
  const { order, menuItems } = menu;
  const categories = Object.values(menuItems).filter((item) => item.__typename === 'Category');
  const each = <T>(read: (item: MenuItem) => T) =>
    Object.fromEntries(categories.map((item) => [item.id, read(item)]));
  const title = (item: MenuItem) => (item.id === id ? name : item.value);
  const input = {
    order,
    parents: each(({ children }) => children),
    extend: each((item) => ({ title: title(item), type: 'section', expand: item.expand })),
  };
  await graphql('mutation ($input: UpdateMenuEditsInput!) { updateMenuFromEdit(input: $input) }', {
    input,
  });
}

test('a collapsed category stays collapsed when an administrator edits the menu', async ({
  page,
  request,
  platform,
}) => {
  await expect(menuLink(page, 'Upper gardens')).toBeVisible();
  await menuLink(page, 'Our places').click();
  await expect(menuLink(page, 'Upper gardens')).toBeHidden();

  await expect.poll(() => platform.control.calls('ToggleCategory')).toHaveLength(1);
  await expect.poll(() => platform.control.calls('MenuUpdates')).toHaveLength(2);
  await renameCategory(request, platform, 'section1', 'Workshops');
  await expect(menuLink(page, 'Workshops')).toHaveAttribute('aria-expanded', 'false');
  await page.reload();
  await expect(menuLink(page, 'Workshops')).toHaveAttribute('aria-expanded', 'false');
});

test('a room opens in a tab of its own', async ({ page, context }) => {
  const opened = context.waitForEvent('page');
  await menuLink(page, 'Ideas').click({ modifiers: ['ControlOrMeta'] });
  await expect(await opened).toHaveURL(/\/rooms\/\d+$/);
  await expect(page).toHaveURL('/');
});

test('on a phone the menu is an overlay that closes on selection', async ({ page }) => {
  await page.setViewportSize({ width: 400, height: 800 });
  const menu = page.getByRole('tree', { name: 'Menu' });
  await expect(menu).toBeHidden();
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(menuLink(page, 'Home')).toBeInViewport();
  await expectAccessible(page);

  // Widening the window and narrowing it again closes the overlay.
  await page.setViewportSize({ width: 1300, height: 800 });
  await expect(page.getByRole('button', { name: 'Fold the menu away' })).toBeVisible();
  await page.setViewportSize({ width: 400, height: 800 });
  await expect(menu).toBeHidden();

  await page.getByRole('button', { name: 'Menu' }).click();
  await menuLink(page, 'Ferry times').click();
  await expect(menu).toBeHidden();
  await page.setViewportSize({ width: 1000, height: 800 });
  await expect(menu).toBeHidden();

  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(menuLink(page, 'Ferry times')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
});
