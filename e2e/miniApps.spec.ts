import type { Route } from '@playwright/test';
import { CLOUD_KEYS } from '../platform/miniApps/cloud';
import { button, menuLink, pasteText } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

test('an administrator connects a cloud account, and a mini app lives and dies in it', async ({
  page,
  platform,
  browser,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'tomasz', '/miniappmanagement');
  const dialog = page.getByRole('dialog').last();
  const pick = async (label: string, option: string, nth = 0) => {
    await dialog.getByRole('combobox', { name: label }).nth(nth).click();
    await page.getByRole('option', { name: option, exact: true }).click();
  };

  await button(page, 'Add account').click();
  await dialog.getByRole('textbox', { name: 'Account name' }).fill('Labs');
  await dialog.getByRole('textbox', { name: 'Access key ID' }).fill(CLOUD_KEYS.access);
  const secret = dialog.getByLabel('Secret access key');
  await secret.fill('wrong');
  await button(dialog, 'Check keys').click();
  await expect(page.getByText('The cloud doesn’t know these keys')).toBeVisible();
  await secret.fill(CLOUD_KEYS.secret);
  await button(dialog, 'Check keys').click();
  await expect(secret).toBeDisabled();
  await pick('Domain', 'labs.tarn-thistle.com');
  for (const rule of [0, 1]) {
    await pick('Granted to', 'Administrators', rule);
    await pick('Administrator level', 'App administrators', rule);
  }
  // It is read before the creation too.
  platform.control.fail('GetMiniAppAccounts', { times: 2 });
  await button(dialog, 'Add account').dblclick();
  // The account exists, but the list could not be refreshed.
  await button(dialog, 'Try again').click();
  await expect(page.getByRole('combobox', { name: 'Cloud account' })).toHaveText('Labs');

  // A slow upload doesn't keep anybody in the dialog, and what comes of it shows all the same.
  const creation = /\/apps\/\d+\/platform/;
  const cancelWhileSending = async () => {
    const sent = new Promise<Route>((resolve) => {
      void page.route(creation, resolve, { times: 1 });
    });
    await button(page, 'New mini app').click();
    await dialog.getByRole('textbox', { name: 'Name of the mini app' }).fill('Jar finder');
    await button(dialog, 'New mini app').click();
    const request = await sent;
    await button(dialog, 'Cancel').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    return request;
  };
  await (await cancelWhileSending()).abort();
  await expect(page.getByText('Error: failed to create new Mini App')).toBeVisible();
  await (await cancelWhileSending()).continue();
  await expect(page.getByRole('heading', { name: 'Jar finder' })).toBeVisible();

  await button(page, 'New mini app').click();
  await dialog.getByRole('textbox', { name: 'Name of the mini app' }).fill('Van rota');
  await dialog.getByRole('checkbox', { name: 'MySQL database' }).check();
  await loseAnswer(page, creation);
  await button(dialog, 'New mini app').dblclick();
  const card = page.locator('section', { has: page.getByRole('heading', { name: 'Van rota' }) });
  await expect(card).toHaveCount(1);
  platform.control.advanceClock(3);
  await button(page, 'Refresh').click();
  await expect(card).toContainText('Ready to deploy');
  await button(card, 'Show details and actions').click();
  await expectAccessible(page);

  await button(card, 'Groups').click();
  await pasteText(dialog.getByRole('combobox'), 'Route planners, Nobodies');
  await expect(dialog).toContainText('Nobodies(No clear match)');
  await button(dialog, 'Confirm').click();
  await expect(dialog).toContainText('Choose an entry from the list for “Nobodies”');
  await button(dialog, /^Remove: .*Nobodies$/).click();
  await button(dialog, 'Confirm').click();
  await expect(card).toContainText('Groups: 1');

  await button(card, 'Endpoint').click();
  await dialog.getByRole('textbox', { name: 'Endpoint' }).fill('/van-rota');
  await button(dialog, 'Confirm').click();
  await expect(page.getByText('The endpoint was saved.')).toBeVisible();

  const deploy = async (count: string) => {
    await button(card, 'Deploy').click();
    await dialog.getByRole('spinbutton').fill(count);
    await button(dialog, 'Deploy containers').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    platform.control.advanceClock(2);
    await button(page, 'Refresh').click();
  };
  await deploy('40');
  await expect(card).toContainText('Deployment failed');
  await deploy('2');
  await expect(card).toContainText('Containers running: 2');

  // She is in the group.
  const fatou = await (await browser.newContext({ baseURL: platform.url })).newPage();
  await openAs(fatou, platform, 'fatou');
  await menuLink(fatou, 'Van rota').click();
  const frame = fatou.locator('iframe').last().contentFrame();
  await expect(frame.getByText('Your mini app is running')).toBeVisible();

  await button(card, 'Database access').click();
  await expect(dialog).toContainText('mini_app_');
  await button(dialog, 'Close').last().click();
  await button(card, 'Delete mini app').click();
  platform.control.fail('GetMiniApps');
  await button(dialog, 'Confirm').click();
  await expect(page.getByText('The list could not be loaded.')).toBeVisible();
  await button(dialog, 'Confirm').click();
  await expect(card).toHaveCount(0);
  await expect(page.locator('body')).not.toBeFocused();
  await expect(menuLink(fatou, 'Van rota')).toHaveCount(0);
});
