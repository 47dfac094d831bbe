import type { Locator, Page } from '@playwright/test';
import { ROOMS } from '../platform/demo/roomList';
import { pressRoomOption } from './controls';
import { JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const GLASSWORKS = '/rooms/3/members';
const KITCHEN = '/rooms/7/members';
const NOOR = 'Noor van der Wiel';

const rows = (scope: Page | Locator) => scope.locator('[data-member-row]');
const row = (scope: Page | Locator, name: string) => rows(scope).filter({ hasText: name });

async function choose(page: Page, name: string, action: string) {
  // By keyboard, see `pressRoomOption`.
  await row(page, name).getByRole('button', { name: 'More actions' }).press('Enter');
  await page.getByRole('menu').getByText(action).click();
  await expect(page.getByRole('menu')).toBeHidden();
}

/** Types only the first name, because the typed text is offered as an option too. */
async function pickTomasz(scope: Locator, picker: string) {
  await scope.getByRole('combobox', { name: picker }).click();
  await scope.page().keyboard.type('Tomasz');
  await scope.page().getByRole('option', { name: 'Tomasz Bielak' }).click();
}

test('a member searches and pages the list, and gets no controls', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', `${KITCHEN}?q=van+der`);
  await expect(rows(page)).toHaveText([/Noor.*External/]);
  await expect(page.getByRole('button', { name: 'Add members' })).toBeHidden();
  await expect(rows(page).getByRole('button')).toHaveCount(0);

  await page.getByPlaceholder('Filter').fill('');
  await expect(page).toHaveURL(KITCHEN);
  await expect(rows(page)).toHaveCount(30);
  await expectAccessible(page);
  await rows(page).last().scrollIntoViewIfNeeded();
  await row(page, 'Yael').getByRole('link').press('Enter');
  await expect(page).toHaveURL(/members\/\d+$/);
  await expect(row(page, 'Yael')).toHaveAttribute('aria-current', 'true');
});

test('an owner promotes and removes; a refusal is undone, and groups protect their members', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'kwabena', GLASSWORKS);
  await choose(page, NOOR, 'Room owner');
  await expect(page.getByText(`${NOOR} is now an owner`)).toBeVisible();
  await expect(row(page, NOOR)).toContainText('Owner');
  await expect(page).toHaveURL(GLASSWORKS);

  await choose(page, JUN, 'Remove from room');
  await expect(page.getByText('This member is part of a group.')).toBeVisible();
  expect(platform.control.calls('RemoveMemberFromRoom')).toEqual([]);

  await choose(page, 'Kwabena', 'Room owner');
  await expect(page.getByRole('dialog')).toContainText('You are giving up rights of your own.');
  await page.keyboard.press('Escape');
  await expect(row(page, 'Kwabena')).toContainText('Owner');

  const count = await rows(page).count();
  const release = platform.control.hold('RemoveMemberFromRoom');
  platform.control.fail('RemoveMemberFromRoom');
  await choose(page, NOOR, 'Remove from room');
  await expect(row(page, NOOR)).toBeHidden();
  await expect(page.getByRole('listitem').and(page.locator(':focus'))).toBeVisible();
  release();
  await expect(row(page, NOOR)).toBeVisible();
  await expect(page.getByText('has been removed')).toBeHidden();

  await choose(page, NOOR, 'Remove from room');
  await expect(page.getByText(`${NOOR} has been removed`)).toBeVisible();
  await expect(page.getByText(`Room members: ${count - 1}`)).toBeVisible();
  await expect(rows(page)).toHaveCount(count - 1);
});

test('a new owner appears in a colleague’s list, and has the controls without a reload', async ({
  page,
  platform,
  browser,
}) => {
  const colleague = await browser.newPage({ baseURL: platform.url });
  await openAs(colleague, platform, 'jun', GLASSWORKS);
  await expect(row(colleague, JUN)).toBeVisible();

  await openAs(page, platform, 'kwabena', GLASSWORKS);
  await page.getByRole('button', { name: 'Add members' }).press('Enter');
  const form = page.getByRole('region', { name: 'Add members' });
  await expect(form).toBeFocused();
  await pickTomasz(form, 'Members');
  await page.keyboard.press('Escape');
  await pickTomasz(form, 'Owners');
  await page.keyboard.press('Escape');
  await expect(form.getByText('Tomasz Bielak')).toHaveCount(1);
  await expectAccessible(page);
  await form.getByRole('button', { name: 'Save changes' }).click();

  await expect(row(page, 'Tomasz')).toContainText('Owner');
  await expect(row(colleague, 'Tomasz')).toContainText('Owner');

  await choose(page, JUN, 'Room owner');
  await expect(colleague.getByRole('button', { name: 'Add members' })).toBeVisible();
  await colleague.close();
});

test('a chat’s dialog keeps the picks after a refused save, and during the next', async ({
  page,
  platform,
}) => {
  // The demo's chats follow its rooms.
  await openAs(page, platform, 'ada', `/rooms/${ROOMS.length + 1}/chat`);
  await page.getByRole('button', { name: /Members/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Members' });
  await expect(rows(dialog).first()).toBeVisible();
  const count = await rows(dialog).count();
  await expectAccessible(page);

  await dialog.getByRole('button', { name: 'Add members' }).click();
  await pickTomasz(dialog, 'Members');
  await dialog.getByText('Room members').click({ force: true });
  await rows(dialog).first().getByRole('link').press('Enter');
  await page.getByRole('dialog', { name: 'Unsaved Content' }).getByText('Cancel').click();
  platform.control.fail('AddRoomMembers', { message: 'Not today' });
  await dialog.getByRole('button', { name: 'Save changes' }).click();
  await expect(page.getByText('Not today')).toBeVisible();
  const release = platform.control.hold('AddRoomMembers');
  await dialog.getByRole('button', { name: 'Save changes' }).click();
  await dialog.getByRole('combobox', { name: 'Members' }).fill('kim@else.example');
  await page.keyboard.press('Enter');
  release();
  await expect(row(dialog, 'Tomasz')).toBeVisible();
  await expect(dialog.getByText(`Room members: ${count + 1}`)).toBeVisible();
  await dialog.getByRole('button', { name: 'Save changes' }).click();
  await expect(dialog.getByText(`Room members: ${count + 2}`)).toBeVisible();
});

test('a room that is left goes from the menu, and offers to join again', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/rooms/2/details');
  const inMenu = page.getByRole('navigation').getByText('Upper gardens');
  await expect(inMenu.first()).toBeVisible();
  await pressRoomOption(page, 'Leave room');
  await page
    .getByRole('dialog')
    .getByRole('button')
    .filter({ hasText: /^(Yes|Leave|Confirm)/ })
    .click();
  await expect(inMenu).toHaveCount(0);
  await expect(page).not.toHaveURL(/rooms/);
  await page.goBack();
  await expect(page.getByRole('button', { name: /^Join/ }).first()).toBeVisible();
});
