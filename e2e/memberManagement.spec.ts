import type { Page } from '@playwright/test';
import { button, confirm, tab } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

const PATH = '/membermanagement';

const cell = (page: Page, text: string) => page.getByRole('gridcell', { name: text, exact: true });

test('the hash selects a tab, and Back leaves it with its dialogs', async ({ page, platform }) => {
  const selected = page.getByRole('tab', { selected: true });
  await openAs(page, platform, 'tomasz', `${PATH}?from=mail#email-suppression`);
  await expect(selected).toHaveText('E-mail suppression list');
  await expect(page.getByRole('tab')).toHaveCount(9);
  await tab(page, 'External sync').click();
  await expect(page).toHaveURL(`${PATH}#external-sync`);
  await expect(selected).toHaveText('External sync');
  await button(page, 'Edit').first().click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(selected).toHaveText('E-mail suppression list');
});

test('members get fewer tabs, and no data about their colleagues', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', `${PATH}#homefeed-dashboard`);
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Members');
  await expect(page.getByRole('tab')).toHaveCount(6);
  for (const name of ['Members', 'Groups', 'Blocked senders', 'E-mail suppression list']) {
    await tab(page, name).click();
    await expect(page.getByRole('tabpanel')).toHaveText('You don’t have permission for this.');
  }
});

test('an administrator pages and searches the members, and has the table mailed', async ({
  page,
  platform: { control, ...platform },
}) => {
  await openAs(page, platform, 'tomasz', PATH);
  await expect(page.getByText('1–100 of 250')).toBeAttached();
  await expect(cell(page, 'Ana Kralj')).toBeVisible();
  await expectAccessible(page);

  const release = control.hold('GetAppMemberDetails');
  await button(page, 'Next page').click();
  await expect(page.getByText('101–200 of 250')).toBeVisible();
  await expect(cell(page, 'Ana Kralj')).toHaveCount(0);
  release();
  await expect(cell(page, 'Ibrahim Al-Masri')).toBeVisible();
  await button(page, 'Next page').click();
  await expect(page.getByText('201–250 of 250')).toBeVisible();
  await expect(button(page, 'Next page')).toBeDisabled();

  await page.getByRole('textbox', { name: 'Find a member' }).fill('kralj');
  await expect(page.getByText('1 member found')).toBeVisible();
  await expect(page.getByText('250 members in total')).toBeVisible();
  await page
    .getByRole('row', { name: /Ana Kralj/ })
    .getByRole('button')
    .click();
  await expect(page.getByRole('dialog')).toContainText('Shop assistant');
  await page.keyboard.press('Escape');

  await button(page, 'E-mail a CSV report').click();
  await confirm(page);
  await expect(page.getByText('Your report is being generated')).toBeVisible();
  await expect
    .poll(() => control.mails.map(({ to }) => to))
    .toContain('tomasz@tarn-thistle.example');
});

test('a blocked sender is listed once the server has it, and can be unblocked', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'tomasz', `${PATH}#inbound-blacklist`);
  const senders = page.getByRole('tabpanel').getByRole('listitem');
  await expect(senders).toHaveCount(2);
  await expectAccessible(page);

  const input = page.getByRole('textbox', { name: /@example/ });
  await input.fill('ads.example');
  await expect(button(page, 'Block')).toBeDisabled();
  await input.fill('@ads.example');
  platform.control.fail('AddToBlacklist');
  await input.press('Enter');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(input).toHaveValue('@ads.example');
  await loseAnswer(page, 'AddToBlacklist');
  await button(page, 'Block').press('Enter');
  await expect(senders.last()).toHaveText('@ads.example');
  await expect(senders).toHaveCount(3);
  await expect(input).toHaveValue('');
  await expect(input).toBeFocused();

  await senders.first().hover();
  await senders.first().getByRole('button').click();
  await expect(senders).toHaveText(['invoices@quick-pay.example', '@ads.example']);
});

test('a reactivated address leaves the suppression list for good', async ({ page, platform }) => {
  await openAs(page, platform, 'tomasz', `${PATH}#email-suppression`);
  const ana = page.getByRole('row', { name: /ana@tarn-thistle/ });
  await expect(ana).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('textbox', { name: 'Filter' }).fill('ANA@');
  await expect(page.getByText('1–1 of 1')).toBeVisible();

  platform.control.fail('DeleteSuppressionEmailList');
  await ana.getByRole('button', { name: 'Reactivate' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await ana.getByRole('button', { name: 'Reactivate' }).click();
  await expect(page.getByText('No results found')).toBeVisible();

  await tab(page, 'Blocked senders').click();
  await tab(page, 'E-mail suppression list').click();
  await expect(page.getByRole('row', { name: /wulandari@/ })).toBeVisible();
  await expect(ana).toHaveCount(0);
});
