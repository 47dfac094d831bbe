import type { Page } from '@playwright/test';
import { idOf } from '../platform/demo/rooms';
import { installFakeBridge } from './fakeBridge';
import { openAs } from './members';
import { requestOf, responseTo } from './operations';
import { expect, expectAccessible, holdAnswer, test } from './test';

const tabOf = (username: string, hash: string) => `/members/${idOf(username)}/profile#${hash}`;
const switchOf = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const personalize = (page: Page) => page.getByText('Personalize').click();

test('a room that is switched off leaves the home feed', async ({ page, platform }) => {
  platform.control
    .colleague('kwabena')
    .publishPost({ room: 'Glassworks', title: 'Annealing notes' });
  await openAs(page, platform, 'ada');
  const post = page.getByRole('link', { name: 'Annealing notes' });
  await expect(post).toBeVisible();
  await personalize(page);

  await expect(switchOf(page, 'Lakeside news')).toBeDisabled();
  await expectAccessible(page);
  await page.getByPlaceholder('Find a room').fill('GLASS');
  await expect(switchOf(page, 'Lakeside news')).toBeHidden();
  const saved = responseTo(page, 'SetHideRoomPostsFromHomefeed');
  await switchOf(page, 'Glassworks').uncheck();
  await saved;

  await page.goBack();
  await expect(page.getByRole('link', { name: 'There is cake' })).toBeVisible();
  await expect(post).toBeHidden();

  // The list is read again meanwhile, and its answer arrives after the next change.
  const release = await holdAnswer(page, 'GetRooms');
  const asked = requestOf(page, 'GetRooms');
  await personalize(page);
  await asked;
  const shown = responseTo(page, 'SetShowRoomPostsInHomefeed');
  await switchOf(page, 'Glassworks').check();
  await shown;
  const askedAgain = requestOf(page, 'GetRooms');
  release();
  await (await askedAgain).response();
  await expect(switchOf(page, 'Glassworks')).toBeChecked();
});

test('apps are added, removed, sorted and saved by keyboard', async ({ page, platform }) => {
  await openAs(page, platform, 'fatou', tabOf('fatou', 'homefeed'));
  const tiles = page.getByRole('tabpanel').locator('[role=group][aria-label]');
  await expect(tiles).toHaveCount(3);
  await expect(tiles.first().getByRole('button')).toHaveCount(0);

  await page.getByRole('button', { name: 'Remove Harvest calendar' }).press('Enter');
  const field = page.getByRole('combobox', { name: 'Add a room or link' });
  await field.press('Backspace');
  await field.fill('Idea');
  await page.getByRole('option', { name: 'Ideas' }).click();
  await tiles.last().press('Space');
  await expect(page.locator('[data-dnd-placeholder]')).toBeAttached();
  await page.keyboard.press('ArrowLeft');
  await expect(tiles.nth(1)).toHaveText('Ideas');
  await page.keyboard.press('Space');
  await expect(page.locator('[data-dnd-placeholder]')).not.toBeAttached();
  await page.getByRole('tab').first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Save' }).press('Enter');
  await expect(page.getByText('Your apps have been saved.')).toBeVisible();

  await page.reload();
  await expect(tiles).toHaveText(['Lakeside news', 'Ideas', 'Calendar']);
});

test('notification switches take effect, and a refused one says so', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', tabOf('jun', 'notifications'));
  await switchOf(page, 'Likes: Push').uncheck();
  await expectAccessible(page);
  const chat = page.getByRole('combobox', { name: 'Notify me of chat messages' });
  for (const delay of ['for 5 minutes', 'Immediately']) {
    await chat.click();
    await page.getByRole('option', { name: delay }).click();
    await expect(chat).toContainText(delay);
  }

  await switchOf(page, 'E-mail notifications').click();
  await page.getByRole('button', { name: 'Manage subscriptions' }).click();
  await expect(page).toHaveURL(/#subscriptions$/);
  await page.goBack();
  platform.control.fail('SetUserNotificationSetting');
  const turnOff = async () => {
    await switchOf(page, 'E-mail notifications').click();
    await page.getByRole('button', { name: 'Turn off' }).click();
  };
  await turnOff();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await turnOff();
  await expect(switchOf(page, 'Mentions: E-mail')).not.toBeChecked();
  await expect(switchOf(page, 'Mentions: Push')).toBeChecked();

  const ada = platform.control.colleague('ada');
  ada.sendMessage(ada.chatId('jun'), 'Pushed, but not mailed');
  await expect(page.getByText('Pushed, but not mailed')).toBeVisible();
  expect(platform.control.mails).toEqual([]);

  const isDefault = switchOf(page, 'Open the home screen with this view');
  await isDefault.click();
  await expect(isDefault).toBeChecked();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: /Notifications/, selected: true })).toBeVisible();
});

test('a subscription ends once the server agrees', async ({ page, platform, expectedErrors }) => {
  expectedErrors.push(/RemoveSubscription|Failed to load resource|GraphQL error/);
  await openAs(page, platform, 'tomasz', tabOf('tomasz', 'subscriptions'));
  const remove = page.getByRole('button', { name: 'Unsubscribe from News about oolong' });
  const confirm = page.getByRole('button', { name: 'Confirm' });
  const success = page.getByText('You no longer follow');
  await expect(remove).toBeVisible();
  await expectAccessible(page);

  platform.control.fail('RemoveSubscription');
  await remove.click();
  await confirm.click();
  await expect(confirm).toBeHidden();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(success).toBeHidden();

  await remove.click();
  await confirm.click();
  await expect(success).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Saved searches' })).toBeHidden();
  await expect(page.getByRole('tabpanel').locator(':focus')).toBeVisible();
});

test("an administrator switches a member's folders, not their own", async ({ page, platform }) => {
  await openAs(page, platform, 'ada', tabOf('jun', 'subscriptions'));
  const folder = page.getByRole('tabpanel').getByRole('switch').first();
  await expect(folder).toBeChecked();
  await folder.click();
  await expect(folder).not.toBeChecked();
  await folder.press('Space');
  await expect(folder).toBeChecked();
  expect(platform.control.room('Glassworks').subscriberIds.has(idOf('ada'))).toBe(false);
});

test('the phone app stores the choice of biometric unlock', async ({ page, platform }) => {
  platform.control.settings({ biometrics: { enabled: true } });
  await page.addInitScript(installFakeBridge, { platform: 'ios' as const, biometrics: 'finger' });
  await page.addInitScript((url) => {
    localStorage.setItem('main_domain', url);
    localStorage.setItem('biometricsAuth', '"false"');
  }, platform.url);
  await openAs(page, platform, 'ada');
  await personalize(page);
  await page.getByRole('tab', { name: 'This phone' }).click();
  await switchOf(page, 'Use Touch ID').check();
  await expectAccessible(page);
  expect(await page.evaluate(() => localStorage.getItem('biometricsAuth'))).toBe('"true"');
});
