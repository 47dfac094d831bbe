import type { Page } from '@playwright/test';
import { pick } from './composer';
import { button } from './controls';
import { openAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const source = (page: Page) => page.getByRole('combobox', { name: 'Copy the permissions of' });
async function changeSource(page: Page, name: string) {
  await source(page).press('Backspace');
  await pick(source(page), name);
}
const target = (page: Page) => page.getByRole('combobox', { name: 'Give them to' });
const copy = (page: Page) => button(page, 'Copy permissions');
const inRoom = (page: Page, room: string, name: string) =>
  page.getByRole('group', { name: room, exact: true }).getByRole('checkbox', { name });

test('a member gets what is ticked of another’s permissions, and of their first rooms', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await routeOperation(page, 'GetRoomList', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.getRoomList.cursor.hasMore = true;
    await route.fulfill({ response, json });
  });
  await openAs(page, platform, 'ada', '/membermanagement#copy-member-permissions');
  await pick(source(page), 'Fatoumata');
  await expect(inRoom(page, 'Dispatch', 'Make owner')).toBeChecked();
  await expect(inRoom(page, 'Ideas', 'Make owner')).not.toBeChecked();
  await page.getByRole('checkbox', { name: 'Route planners' }).uncheck();
  await page.getByRole('textbox', { name: 'Find a room' }).fill('WEB');
  await expect(inRoom(page, 'Dispatch', 'Dispatch')).toBeHidden();
  await inRoom(page, 'Web shop', 'Web shop').uncheck();
  await expectAccessible(page);

  await pick(target(page), 'Jun Hoshino');
  control.fail('CopyUserPermissions', { message: 'Down' });
  await copy(page).click();
  await expect(page.getByText('That did not work.')).toBeVisible();
  await copy(page).press('Enter');
  await expect(page.getByText(/\d+ rooms were copied, and there are more/)).toBeVisible();
  expect(control.room('Dispatch').ownerIds.has(4)).toBe(true);
  expect(control.room('Web shop').memberIds.has(4)).toBe(false);
});

test('only the chosen member’s own permissions can be copied, once all have loaded', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'ada', '/membermanagement#copy-member-permissions');
  await pick(source(page), 'Fatoumata');
  await pick(target(page), 'Jun Hoshino');
  await expect(copy(page)).toBeEnabled();

  for (const query of ['GetMemberProfile', 'GetRoomList']) {
    const release = control.hold(query);
    const earlier = control.calls(query).length;
    await changeSource(page, query === 'GetRoomList' ? 'Marisol' : 'Priya');
    await expect.poll(() => control.calls(query).length).toBe(earlier + 1);
    await expect(copy(page)).toBeDisabled();
    release();
    await expect(copy(page)).toBeEnabled();
  }
  control.fail('GetRoomList', { message: 'Down' });
  await changeSource(page, 'Tomasz');
  await expect(page.getByRole('group', { name: 'Rooms' })).toContainText('could not be loaded');
  await expect(copy(page)).toBeDisabled();
  await button(page, 'Try again').click();
  await expect(copy(page)).toBeEnabled();
  await copy(page).press('Enter');
  await expect(page.getByText('Done. It may take')).toBeVisible();
  expect(control.calls('CopyUserPermissions').map(({ variables }) => variables)).toMatchObject([
    { input: { fromUserId: 2, toUserId: 4, accountRole: 'app' } },
  ]);

  // A target that becomes the source is dropped.
  await changeSource(page, 'Jun Hoshino');
  await expect(page.getByRole('checkbox', { name: 'App administrator' })).toBeChecked();
  await expect(copy(page)).toBeDisabled();
});

test('home feeds follow the switches of a room, and a refused one springs back', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'ada', '/membermanagement#homefeed-dashboard');
  await page.getByRole('textbox', { name: 'Find a room' }).fill('GLASS');
  await expect(page.getByRole('switch')).toHaveCount(2);
  const hide = page.getByRole('switch', { name: 'Hide: Glassworks' });
  const lock = page.getByRole('switch', { name: 'Lock: Glassworks' });
  await hide.click();
  await expect(hide).toBeChecked();
  await expect.poll(() => control.room('Glassworks').options.hidePostsFromHomefeed).toBe(true);
  control.fail('SetHomefeedRemovalLocked', { message: 'Down' });
  await lock.click();
  await expect(page.getByText('trying to "setHomefeedRemovalLocked"')).toBeVisible();
  await expect(lock).not.toBeChecked();
  await expectAccessible(page);
});
