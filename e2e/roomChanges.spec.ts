import type { Page } from '@playwright/test';
import { Canvas } from '../platform/demo/images/canvas';
import { SCENES } from '../platform/demo/images/scenes';
import { idOf } from '../platform/demo/rooms';
import { button, menuLink, pressRoomOption } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, holdAnswer, test } from './test';

const KITCHEN = '/rooms/7';

const row = (page: Page, title: string) => page.getByRole('tabpanel').getByText(title);

async function pickImage(page: Page, label: string) {
  const canvas = new Canvas(1, { width: 64, height: 64 });
  SCENES.honeycomb(canvas, 1);
  const chooser = page.waitForEvent('filechooser');
  await button(page, label).click();
  await (await chooser).setFiles({
    name: 'comb.png',
    mimeType: 'image/png',
    buffer: canvas.toPNG(),
  });
}

test('a colleague sees a room’s new name and icon, and is led home when it is deleted', async ({
  page,
  platform,
  browser,
}) => {
  const colleague = await (await browser.newContext({ baseURL: platform.url })).newPage();
  await openAs(colleague, platform, 'jun', KITCHEN);
  await expect(menuLink(colleague, 'Kitchen table')).toBeVisible();

  await openAs(page, platform, 'priya', `${KITCHEN}/details`);
  await button(page, 'Edit room').first().click();
  await page.getByRole('textbox', { name: 'Room name' }).fill('Pantry');
  await pickImage(page, 'Choose a cover');
  await button(page, 'Choose an icon').click();
  await pickImage(page, 'Upload a picture');
  await button(page, 'Save').click();
  await expect(page.getByText('The room has been saved.')).toBeVisible();
  for (const one of [page, colleague]) {
    await expect(menuLink(one, 'Pantry').locator('img')).toHaveAttribute('src', /uploads/);
  }

  await pressRoomOption(page, 'Delete room');
  await button(page, 'Confirm').click();
  await expect(page).toHaveURL('/');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(colleague).toHaveURL('/');
  for (const one of [page, colleague]) await expect(menuLink(one, 'Pantry')).toBeHidden();
  await colleague.context().close();
});

test('the posts of a room show to somebody who is added while they load', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const { id } = control.room('Town shop');
  const release = await holdAnswer(page, 'GetPostList');
  await openAs(page, platform, 'jun', `/rooms/${id}`);
  await expect.poll(() => control.calls('GetPostList')).toHaveLength(1);
  await expect.poll(() => control.calls('UserListUpdated')).toHaveLength(1);
  const add =
    'mutation ($input: AddMembersToRoomInput!) { addMembersToRoom(input: $input) { id } }';
  await requestAs(page, platform, 'ada', add, { input: { roomId: id, userIds: [idOf('jun')] } });
  await expect(button(page, 'Follow')).toBeVisible();
  release();
  await expect(page.getByRole('tabpanel').getByRole('link').first()).toBeVisible();
});

test('a deleted folder’s posts leave the list that was already loaded', async ({
  page,
  platform,
}) => {
  platform.control
    .colleague('priya')
    .publishPost({ room: 'Kitchen table', title: 'Teapot', text: '' });
  await openAs(page, platform, 'priya', KITCHEN);
  await expect(row(page, 'Teapot')).toBeVisible();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await button(page, 'Edit room').first().click();
  await button(page, 'Remove').first().click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('The folder has been deleted.')).toBeVisible();
  await button(page, 'Cancel').click();
  await page.getByRole('tab', { name: 'Posts' }).click();
  await expect(page.getByRole('tabpanel').getByRole('link').first()).toBeVisible();
  await expect(row(page, 'Teapot')).toHaveCount(0);
});

test('a room of events opens on the upcoming ones', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/rooms/9');
  const select = page.getByRole('combobox', { name: 'Folder' });
  await expect(select).toHaveText('Upcoming events');
  await expectAccessible(page);
});
