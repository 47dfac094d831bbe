import type { Page } from '@playwright/test';
import { idOf } from '../platform/demo/rooms';
import type { Platform } from '../platform/server';
import { confirm, menuLink } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

const section = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
/** Press it by keyboard, see `pressRoomOption`. */
const option = (page: Page, name: string) => section(page, 'Options').getByRole('button', { name });

const openSettings = (page: Page, platform: Platform, username: string, room: string) =>
  openAs(page, platform, username, `/rooms/${platform.control?.room(room).id}/details`);

test('a member gets the description, pages and owners, and nothing to administer', async ({
  page,
  platform,
}) => {
  await openSettings(page, platform, 'jun', 'Upper gardens');
  await expect(page.getByText('whoever left the gate open')).toBeVisible();
  await expect(page).toHaveTitle('Upper gardens');
  const pages = section(page, 'Pages').getByRole('button');
  await expect(pages).toHaveText(['Details', 'Tasks']);
  await expect(pages.first()).toHaveAttribute('aria-current', 'true');
  await expect(page.getByRole('button', { name: /^Edit|newsletter|Delete/ })).toHaveCount(0);
  await expectAccessible(page);

  await pages.last().press('Enter');
  await expect(page).toHaveURL(/page=tasks$/);
  await expect(pages.last()).toHaveAttribute('aria-current', 'true');
  await expect(pages.last()).toBeFocused();

  await section(page, 'Room owners').getByRole('button', { name: 'Marisol' }).click();
  await expect(page).toHaveURL(/\/members\/\d+\?q=marisol/i);
});

test('on a phone a page slides in, with a hint if the room has no description', async ({
  page,
  platform,
}) => {
  platform.control.room('Ideas').description = '';
  await page.setViewportSize({ width: 400, height: 850 });
  await openSettings(page, platform, 'jun', 'Ideas');
  await section(page, 'Pages').getByRole('button', { name: 'Details' }).click();
  await expect(page.getByText('Select an item to read')).toBeInViewport();
  await expectAccessible(page);
});

test('an administrator gets newsletters, groups, the editor and a copy', async ({
  page,
  platform,
}) => {
  await openSettings(page, platform, 'ada', 'Lakeside news');
  await expect(section(page, 'Newsletter').getByRole('button')).toHaveText([
    'Weekly on Friday at 09:00 AM',
    'Add a newsletter',
  ]);
  await expect(section(page, 'Groups')).toContainText('(ID:');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Edit: Folders' }).click();
  await expect(page.locator('#room-edit-folder-section')).toBeInViewport();
  await page.getByRole('button', { name: 'Cancel' }).click();

  await option(page, 'Copy this room').press('Enter');
  const dialog = page.getByRole('dialog', { name: 'Choose a menu category' });
  await expect(dialog.getByRole('button', { name: 'Cancel' })).toBeVisible();
  await expect(dialog.getByRole('button', { name: 'Confirm' })).toBeHidden();
  await dialog.getByRole('combobox').click();
  await expect(page.getByRole('option', { name: /Favorites|Chats/ })).toHaveCount(0);
  await page.getByRole('option').first().click();
  await expectAccessible(page);
  await confirm(page);
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('an outsider is told why a room looks empty, and sees its posts after joining', async ({
  page,
  platform: { control },
  platform,
}) => {
  const { roomId } = control
    .colleague('aroha')
    .publishPost({ room: 'Harbour shop', title: 'Dry nets' });
  await openAs(page, platform, 'jun', `/rooms/${roomId}`);
  await expect(page.getByText('only for members of this room')).toBeVisible();
  await page.getByRole('button', { name: /^Join/ }).click();
  await expect(page.getByRole('link', { name: 'Dry nets' })).toBeVisible();
});

test('a room’s posts come and go with the membership that its owner gives and takes', async ({
  page,
  platform,
}) => {
  const { roomId } = platform.control
    .colleague('aroha')
    .publishPost({ room: 'Harbour shop', title: 'Dry nets' });
  const change = (mutation: string) =>
    requestAs(page, platform, 'aroha', `mutation { ${mutation} { id } }`);
  const add = `addMembersToRoom(input: { roomId: ${roomId}, userIds: [${idOf('jun')}] })`;
  const remove = `removeMemberFromRoom(input: { roomId: ${roomId}, userId: ${idOf('jun')} })`;
  const post = page.getByRole('tabpanel').getByRole('link', { name: 'Dry nets' });
  const forMembers = page.getByText('only for members of this room');

  await openAs(page, platform, 'jun', `/rooms/${roomId}`);
  await expect(forMembers).toBeVisible();
  await change(add);
  await expect(post).toBeVisible();
  await change(remove);
  await expect(forMembers).toBeVisible();

  // The screen hears nothing while it is closed.
  await menuLink(page, 'Home').click();
  await change(add);
  await expect(menuLink(page, 'Harbour shop')).toBeVisible();
  await page.goBack();
  await expect(post).toBeVisible();
});

test('joining, hiding from the feed and leaving, each only once the server agrees', async ({
  page,
  platform,
}) => {
  await openSettings(page, platform, 'jun', 'Harbour shop');
  await option(page, 'Join room').press('Enter');
  platform.control.fail('JoinRoom');
  await confirm(page);
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await expect(page.getByText('You are now a member')).toBeHidden();
  await confirm(page);
  await expect(page.getByText('You are now a member')).toBeVisible();
  await expect(menuLink(page, 'Harbour shop')).toBeVisible();

  await option(page, 'Hide from my home feed').press('Enter');
  platform.control.fail('SetHideRoomPostsFromHomefeed');
  await confirm(page);
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await option(page, 'Hide from my home feed').press('Enter');
  await confirm(page);
  await expect(option(page, 'Show in my home feed')).toBeFocused();

  await option(page, 'Leave room').press('Enter');
  await confirm(page);
  await expect(page).toHaveURL('/');
  await expect(menuLink(page, 'Harbour shop')).toBeHidden();
});

for (const [username, action] of [
  ['layla', 'Delete room'],
  ['jun', 'Leave room'],
] as const) {
  test(`"${action}" in a private room ends at home, without an error`, async ({
    page,
    platform,
  }) => {
    await openSettings(page, platform, username, 'R&D <winter blends>');
    await expect(menuLink(page, 'winter blends')).toBeVisible();
    await option(page, action).press('Enter');
    await confirm(page);
    await expect(page).toHaveURL('/');
    await expect(menuLink(page, 'winter blends')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Try again' })).toBeHidden();
  });
}

test('the export plugin puts a download of the member list first', async ({ page, platform }) => {
  platform.control.addPlugin('RouteLinkRoomMemberExport');
  await openSettings(page, platform, 'jun', 'Bees');
  const first = section(page, 'Options').getByRole('button').first();
  await expect(first).toHaveText('Export the member list');

  platform.control.fail('GetRoomUsersCSV');
  await first.click();
  await expect(page.getByText('could not be exported')).toBeVisible();
  const request = page.context().waitForEvent('request', (one) => one.url().endsWith('.csv'));
  await first.click();
  expect(await (await page.request.get((await request).url())).text()).toContain('Dmitri');
});
