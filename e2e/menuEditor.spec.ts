import type { Page, Route } from '@playwright/test';
import { button } from './controls';
import { ADA, openAs, profileButton, requestAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const row = (page: Page, name: string) =>
  page.getByRole('tree', { name: 'Edit menu' }).getByRole('treeitem', { name, exact: true });
const sidebarRow = (page: Page, name: string) =>
  page.getByRole('tree', { name: 'Menu', exact: true }).getByRole('treeitem', { name });

async function choose(page: Page, field: string, option: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).click();
}

/** It would lie over what is pressed next, for as long as the pointer rests there. */
async function closeToast(page: Page, text: string) {
  const toast = page.getByRole('status').filter({ hasText: text });
  await toast.getByRole('button', { name: 'Close' }).click();
  await expect(toast).toBeHidden();
}

test('edits survive a live update and a failed save, then reach the menu', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/UpdateMenuFromEdit|GraphQL|status of 5/);
  await openAs(page, platform, 'ada', '/menuEditor');
  await expect(row(page, 'Our places')).toBeVisible();
  await expect(button(page, 'Save Changes')).toBeHidden();
  await expectAccessible(page);

  await button(page, 'Create new category').click();
  await expect(page.getByLabel('Name')).toBeFocused();
  await expect(button(page, 'Save')).toBeHidden();
  await page.keyboard.type('R&D <daily>');
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await closeToast(page, 'R&D <daily> has been updated');

  await row(page, 'Town shop').click();
  await choose(page, 'Parent', 'R&D <daily>');
  await expect(page.getByRole('combobox', { name: 'Sort After' })).toHaveText('Top');
  // The refetch arrives while the dialog is open.
  platform.control.addRooms('ada', 1);
  await expect(page.getByRole('treeitem', { name: /^Kiln 1:/ })).toHaveCount(2);
  await button(page, 'Save').click();
  await expect(row(page, 'Town shop')).toBeFocused();
  await closeToast(page, 'Town shop has been moved');

  await page.getByPlaceholder('Find menu items…').fill('GLASS');
  await expect(row(page, 'Home')).toBeHidden();
  await row(page, 'Glassworks').dblclick({ delay: 100, position: { x: 20, y: 20 } });
  await button(page, 'Hide From Menu').click();
  await closeToast(page, 'Glassworks has been hidden');
  await row(page, 'Show All').click();
  await expect(page.getByPlaceholder('Find menu items…')).toHaveValue('');

  await button(page, 'Save Changes').click();
  platform.control.fail('UpdateMenuFromEdit');
  await button(page, 'Confirm').click();
  await expect(page.getByRole('alert').filter({ hasText: 'That did not work' })).toBeVisible();
  await expect(sidebarRow(page, 'Glassworks')).toBeVisible();
  const release = platform.control.hold('UpdateMenuFromEdit');
  await button(page, 'Confirm').dblclick();
  release();
  await expect(page).toHaveURL('/');
  await expect(sidebarRow(page, 'R&D <daily>')).toBeVisible();
  await expect(sidebarRow(page, 'Glassworks')).toBeHidden();
  expect(platform.control.calls('UpdateMenuFromEdit')).toHaveLength(2);
});

test('a category is deleted by keyboard, and Cancel drops the edit', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/menuEditor');
  await row(page, 'Our places').press('Enter');
  await expect(row(page, 'Dispatch')).toBeHidden();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await button(page, 'Delete').press('Enter');
  await expect(row(page, 'Dispatch')).toHaveAttribute('aria-level', '1');
  await expect(page.getByRole('tree', { name: 'Edit menu' }).locator(':focus')).toBeVisible();
  await button(page, 'Cancel').press('Enter');
  await expect(page).toHaveURL('/');
  await expect(sidebarRow(page, 'Our places')).toBeVisible();
});

test('an app administrator switches account to edit, and back by saving', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'priya', '/menuEditor');
  await expect(button(page, 'Switch account')).toBeVisible();
  await expectAccessible(page);
  await Promise.all([page.waitForEvent('load'), button(page, 'Switch account').click()]);
  await expect(profileButton(page, ADA)).toBeVisible();
  await row(page, 'Dispatch').click();
  await button(page, 'Hide From Menu').click();
  await button(page, 'Save Changes').click();
  await Promise.all([page.waitForEvent('load'), button(page, 'Confirm and switch back').click()]);
  await expect(page).toHaveURL('/');
  await expect(profileButton(page, 'Priya')).toBeVisible();
});

test('a failed switch back after saving is reported', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'priya', '/menuEditor');
  await Promise.all([page.waitForEvent('load'), button(page, 'Switch account').click()]);
  await row(page, 'Dispatch').click();
  await button(page, 'Save').click();
  await button(page, 'Save Changes').click();
  await page.route(/\/exit\/1\//, (route) => route.abort());
  await button(page, 'Confirm and switch back').click();
  await expect(page.getByText('The account could not be switched.')).toBeVisible();
  await expect(profileButton(page, ADA)).toBeVisible();
});

test('without a super administrator to switch to, the only way is home', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'tomasz', '/menuEditor');
  await expect(page.getByText('You are not managing a super admin :(')).toBeVisible();
  await page.getByRole('dialog').getByRole('button').click();
  await expect(page).toHaveURL('/');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a role that is taken or given counts at once', async ({ page, platform }) => {
  const give = (level: string) => {
    const input = `{ userId: 5, adminLevel: ${level} }`;
    return requestAs(
      page,
      platform,
      'ada',
      `mutation { setUserAdminLevel(input: ${input}) { id } }`,
    );
  };
  await openAs(page, platform, 'priya');
  const editMenu = page.getByRole('link', { name: 'Edit menu' });
  await expect(editMenu).toBeVisible();
  await give('none');
  await expect(editMenu).toBeHidden();
  await give('app');
  await expect(editMenu).toBeVisible();
  await page.getByPlaceholder('Find rooms…').fill('Badges');
  await sidebarRow(page, 'Badges').click();
  await expect(page.getByRole('heading', { name: 'Badges' })).toBeVisible();
});

test('a member is sent home', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/menuEditor');
  await expect(page.getByText('You are unauthorized to view this route.')).toBeVisible();
  await expect(page).toHaveURL('/');
});

test('leaving with unsaved edits asks first, and takes back what was reported', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/menuEditor');
  await row(page, 'Town shop').click();
  await choose(page, 'Sort After', 'Top');
  const question = page.getByRole('dialog', { name: 'Unsaved Content' });
  await page.keyboard.press('Escape');
  await button(question, 'Cancel').click();
  await button(page, 'Save').click();
  const report = page.getByText('Town shop has been updated');
  await expect(report).toBeVisible();
  await sidebarRow(page, 'Home').click();
  await button(question, 'Cancel').click();
  await expect(row(page, 'Town shop')).toBeVisible();
  await sidebarRow(page, 'Home').click();
  await button(question, 'Confirm').click();
  await expect(page).toHaveURL('/');
  await expect(report).toBeHidden({ timeout: 3000 });
});

test('administrators who save at the same time hear of what they replace, or lose', async ({
  page,
  browser,
  platform,
}) => {
  const colleague = await (await browser.newContext({ baseURL: platform.url })).newPage();
  const hide = async (editor: Page, name: string) => {
    await row(editor, name).click();
    await button(editor, 'Hide From Menu').click();
  };
  const rename = async (editor: Page, name: string) => {
    await button(editor, 'Edit Our places').click();
    await editor.getByLabel('Name').fill(name);
    await button(editor, 'Save').click();
  };
  const save = async (editor: Page) => {
    await button(editor, 'Save Changes').click();
    await button(editor, 'Confirm').click();
  };
  await openAs(page, platform, 'ada', '/menuEditor');
  await openAs(colleague, platform, 'appsupport', '/menuEditor');

  await hide(page, 'Private posts');
  await hide(colleague, 'Bookmarks');
  const onItsWay: Route[] = [];
  await routeOperation(colleague, 'UpdateMenuFromEdit', (route) => onItsWay.push(route), {
    times: 1,
  });
  await save(colleague);
  await expect.poll(() => onItsWay.length).toBe(1);
  await save(page);
  await expect(page).toHaveURL('/');
  await expect(sidebarRow(page, 'Private posts')).toBeHidden();
  await onItsWay[0]?.fallback();
  await expect(page.getByText('Somebody else saved the menu at the same time')).toBeVisible();
  await page.goto('/menuEditor');
  await save(page);
  await expect(page).toHaveURL('/');
  await expect(sidebarRow(page, 'Private posts')).toBeHidden();
  await expect(sidebarRow(page, 'Bookmarks')).toBeHidden();

  await page.goto('/menuEditor');
  await colleague.goto('/menuEditor');
  await rename(page, 'Branches');
  await rename(colleague, 'Sites');
  const stuck: Route[] = [];
  await routeOperation(colleague, 'GetMyMenu', (route) => stuck.push(route), { times: 1 });
  await save(page);
  await expect.poll(() => stuck.length).toBe(1);
  await save(colleague);
  await expect(
    colleague.getByText('This has been changed elsewhere in the meantime'),
  ).toBeVisible();
  await expect(sidebarRow(page, 'Branches')).toBeVisible();
  await button(colleague, 'Confirm').click();
  await expect(sidebarRow(page, 'Sites')).toBeVisible();
});
