import type { Page } from '@playwright/test';
import type { PlatformControl } from '../platform/control';
import { JUN, openAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const publishEvent = (control: PlatformControl) =>
  control.colleague('thandi').publishPost({ room: 'Events & outings', title: 'Picnic', text: '' });

const panelButton = (page: Page, name: string | RegExp) =>
  page.getByRole('group', { name: 'Admin Event Panel' }).getByRole('button', { name });

test('an organiser checks a member in, and a refused change is taken back', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'thandi', `/home/posts/${publishEvent(control).id}`);
  await panelButton(page, 'Manage attendees').click();
  const dialog = page.getByRole('dialog', { name: 'Manage attendees' });
  // Only the first rows are drawn until the list is scrolled.
  await expect(dialog.getByRole('row')).toHaveCount(26);
  await dialog.getByRole('row').last().scrollIntoViewIfNeeded();
  await expect(dialog.getByRole('row').nth(26)).toBeAttached();
  await dialog.getByPlaceholder('Find an attendee').fill('hoshino');
  await expect(dialog.getByRole('row')).toHaveCount(2);
  const checkIn = dialog.getByRole('checkbox', { name: `Check in ${JUN}` });
  const status = dialog.getByRole('combobox', { name: `Status ${JUN}` });

  const release = control.hold('AdminCheckInUser');
  await checkIn.press('Space');
  await page.keyboard.press('Space');
  await expect(status).toHaveText('Checked In');
  release();
  await expect(checkIn).toBeEnabled();
  await expect(checkIn).toBeChecked();
  expect(control.calls('AdminCheckInUser')).toHaveLength(1);
  expect(control.calls('AdminSetViewerInput')).toHaveLength(0);
  await expectAccessible(page);

  control.fail('AdminSetViewerInput');
  await checkIn.click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await expect(status).toHaveText('Checked In');
  await checkIn.click();
  await expect(checkIn).toBeEnabled();
  await expect(status).toHaveText('Attending');

  const refuse = control.hold('AdminCheckInUser');
  control.fail('AdminCheckInUser');
  await checkIn.click();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  refuse();
  await expect(page.getByText('That did not work. Please try again.')).toBeVisible();
  await expect(panelButton(page, 'Attending 1')).toBeVisible();
});

test('an organiser reminds, gets a report and writes to attendees', async ({ page, platform }) => {
  const { control } = platform;
  await openAs(page, platform, 'thandi', `/home/posts/${publishEvent(control).id}`);
  await panelButton(page, /^No Response \d+/).click();
  await expect(page.getByRole('dialog').getByRole('list')).toContainText(JUN);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Notify all' }).click();
  await expect(page.getByText('has been notified')).toBeVisible();

  await panelButton(page, 'E-mail a CSV report').click();
  const address = page.getByPlaceholder('email', { exact: true });
  await expect(address).toHaveValue(/^thandi@/);
  await address.fill('nobody');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('This e-mail address is incomplete.')).toBeVisible();
  await address.fill('a@b.example');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('a@b.example will receive email shortly')).toBeVisible();
  expect(control.mails.at(-1)?.csv).toContain(JUN);

  await page.getByRole('button', { name: 'Attending', exact: true }).first().click();
  await panelButton(page, 'Attending 1').click();
  await page.getByRole('button', { name: 'Send a message to attendees' }).click();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('Re: Picnic');
});

test("the organiser's lists follow a colleague's answers, and replace none unseen", async ({
  page,
  platform,
  browser,
}) => {
  let isSilent = false;
  await page.routeWebSocket(/graphql/, (socket) => {
    const server = socket.connectToServer();
    server.onMessage((message) => {
      if (!isSilent) socket.send(message);
    });
  });
  const url = `${platform.url}/home/posts/${publishEvent(platform.control).id}`;
  await openAs(page, platform, 'thandi', url);
  await expect(panelButton(page, /^No Response \d+/)).toBeVisible();
  const colleague = await browser.newPage();
  await openAs(colleague, platform, 'jun', url);
  await colleague.getByRole('button', { name: 'Attending', exact: true }).click();
  await expect(panelButton(page, 'Attending 1')).toBeVisible();

  await panelButton(page, 'Manage attendees').click();
  await page.getByPlaceholder('Find an attendee').fill('hoshino');
  // Until then, the search is still to come, and would show a later answer.
  await expect(page.getByRole('dialog').getByRole('row')).toHaveCount(2);
  const status = page.getByRole('combobox', { name: `Status ${JUN}` });
  await expect(status).toHaveText('Attending');
  await colleague.getByRole('button', { name: 'Not attending', exact: true }).click();
  await expect(status).toHaveText('Not attending');

  isSilent = true;
  const answered = responseTo(colleague, 'setViewerInput');
  await colleague.getByRole('button', { name: 'Attending', exact: true }).click();
  await answered;
  await page.getByRole('checkbox', { name: `Check in ${JUN}` }).click();
  await expect(page.getByText('has given another answer in the meantime')).toBeVisible();
  await expect(status).toHaveText('Attending');
  expect(platform.control.calls('AdminCheckInUser')).toHaveLength(0);
  await colleague.close();
});
