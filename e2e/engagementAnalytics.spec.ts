import { button } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

test('an administrator waits for the figures, picks a range, has it mailed and opens a room', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed on request/);
  const release = platform.control.hold('GetAppAnalytics');
  await openAs(page, platform, 'tomasz', '/engagementanalytics');
  await expect(page.getByText('Loading app analytics...')).toBeVisible();
  release();
  await expect(page.getByRole('heading', { name: 'Overview' })).toBeVisible();
  await expectAccessible(page);

  const period = page.getByRole('combobox', { name: 'Period' });
  platform.control.fail('GetAppAnalytics', { times: 1 });
  await period.click();
  await page.getByRole('option', { name: 'Last 30 days' }).click();
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Overview' })).toBeVisible();

  await period.click();
  await page.getByRole('option', { name: 'Custom range' }).click();
  const dates = page.getByRole('dialog', { name: 'Custom range' });
  await dates.getByRole('textbox', { name: 'Start date' }).fill('01/05/2026');
  await dates.getByRole('textbox', { name: 'End date' }).fill('01/31/2026');
  await button(dates, 'Send').click();
  await expect(button(page, 'Custom range')).toBeVisible();
  await button(page, 'Download').click();
  await button(page.getByRole('dialog'), 'Confirm').click();
  await expect.poll(() => platform.control.mails).toHaveLength(1);

  await period.click();
  await page.getByRole('option', { name: 'Last 7 days' }).click();
  const rooms = page.getByRole('table').first();
  await rooms.getByRole('row').nth(1).getByRole('button').press('Enter');
  await expect(page).toHaveURL(/\/rooms\/\d+\/details/);
});

test('any member can write to the help desk', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/support');
  const desk = page.frameLocator('iframe[title="Support for Tarn & Thistle"]');
  await expect(desk.getByRole('heading', { name: 'How can we help?' })).toBeVisible();
});
