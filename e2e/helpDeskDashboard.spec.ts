import type { Page } from '@playwright/test';
import { menuLink } from './controls';
import { openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

const IT_HELP = '/rooms/13?page=helpdesk';
const EDIT = 'Choose the fields to count';

const block = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

test('a count opens its tickets, for the chosen period', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', IT_HELP);
  await expect(block(page, 'Status').getByRole('button', { name: 'Waiting 2' })).toBeVisible();
  await expect(page.getByRole('button', { name: EDIT })).toBeHidden();
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Last 7 days' }).click();
  await block(page, 'Status').getByRole('button', { name: 'Waiting 1' }).click();
  await expect(page).toHaveURL(/&days_back=7$/);
  await expect(page.getByText('A login for our Saturday help')).toBeVisible();
  await expect(page.getByText('The card reader wants an update')).toBeHidden();
  await expect(page.getByText('The till prints everything twice')).toBeHidden();
});

test('an owner’s choice of fields is asked about, and saved on top of a colleague’s', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/SetCustomHelpDeskDashboardFields|Failed to load resource/);
  await openAs(page, platform, 'tomasz', IT_HELP);
  await page.getByRole('button', { name: EDIT }).click();
  await page.getByRole('button', { name: 'Remove: How far is it?' }).press('Enter');
  await page.getByRole('combobox', { name: 'Add a field' }).click();
  await expect(page.getByRole('option')).toContainText(['How far is it?', 'What is it about?']);
  await page.getByRole('option', { name: 'What is it about?' }).click();
  await page.keyboard.press('Escape');
  await block(page, 'What is it about?').press('Space');
  await expect(page.getByRole('status').filter({ hasText: /What is it about.*2/ })).toBeAttached();
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByRole('status').filter({ hasText: /What is it about.*1/ })).toBeAttached();
  await page.keyboard.press('Space');
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Last 7 days' }).click();
  await page.getByRole('tab', { name: 'Overall' }).click();
  await menuLink(page, 'Ideas').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  const choose =
    'mutation ($input: SetCustomHelpDeskDashboardFieldsInput!) { setCustomHelpDeskDashboardFields(input: $input) }';
  const input = { roomId: 13, customHelpDeskDashboardFields: ['ticket_status'] };
  await requestAs(page, platform, 'ada', choose, { input });
  platform.control.colleague('ana').publishPost({ room: 'IT help', title: 'Mouse' });
  await expect(block(page, 'Category').getByRole('button', { name: 'Tickets 5' })).toBeVisible();
  platform.control.fail('SetCustomHelpDeskDashboardFields');
  const save = page.getByRole('button', { name: 'Save' });
  await save.click();
  await expect(page.getByRole('alert')).toBeVisible();

  const release = platform.control.hold('GetHelpDeskDashboard');
  await save.click();
  await expect(page.getByText('Saving your help desk preferences...')).toBeVisible();
  release();
  await expect(
    block(page, 'What is it about?').getByRole('button', { name: 'Printers 1' }),
  ).toBeVisible();
  await expect(page.getByRole('group').getByRole('heading')).toHaveText([
    'What is it about?',
    'Category',
    'Assignees',
  ]);
});

test('on a phone a link opens the page, and a count leads to the list', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await openAs(page, platform, 'jun', '/rooms/13/details?page=helpdesk');
  await expect(page.getByRole('tab', { name: 'Last 7 days' })).toBeInViewport();
  await block(page, 'Status').getByRole('button', { name: 'Waiting 2' }).click();
  await expect(page.getByText('A login for our Saturday help')).toBeInViewport();
});
