import type { Route } from '@playwright/test';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { requestOf, routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

test('an administrator creates a badge, awards it from a file and takes it back', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/needs a name|ERR_FAILED/);
  await openAs(page, platform, 'tomasz', '/badges');
  await expect(page.getByRole('heading', { name: 'Green thumb' })).toBeVisible();
  await expectAccessible(page);

  await button(page, 'New badge').click();
  const dialog = page.getByRole('dialog');
  await button(dialog, 'Save').click();
  await expect(dialog.getByRole('alert')).toHaveText('A badge needs a name');
  await dialog.getByRole('textbox', { name: 'Name' }).fill('Night owl');
  await dialog.getByLabel('User attributes').check();
  await button(dialog, 'Choose the profile field and its value').click();
  await expect(dialog.getByRole('combobox', { name: 'Profile field' })).toBeFocused();
  await dialog.getByLabel('Members who are awarded it').check();
  // A refused badge stays as it was entered, and a double click creates one.
  platform.control.fail('CreateBadge', { times: 1 });
  await button(dialog, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(dialog, 'Save').dblclick();
  await expect(dialog).toBeHidden();
  const card = page.locator('section', { has: page.getByRole('heading', { name: 'Night owl' }) });
  await expect(card).toHaveCount(1);

  // Searching for another badge doesn't end an edit.
  await button(card, 'Edit “Night owl”').click();
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  await name.fill('Early bird');
  const search = page.getByRole('textbox', { name: 'Find a badge' });
  await search.fill('green');
  await expect(name).toBeHidden();
  await search.fill('');
  await expect(name).toHaveValue('Early bird');
  // A digit short, after three that are a colour.
  await page.getByRole('checkbox', { name: 'Draw a ring' }).check();
  const ring = page.getByRole('textbox', { name: 'Color of the ring' });
  await ring.fill('#1a7');
  await ring.fill('#1a73e');
  await button(page, 'Save').click();
  await expect(ring).toBeFocused();
  await button(page, 'Cancel').click();

  await button(card, 'View members').click();
  const file = { name: 'members.csv', mimeType: 'text/csv' };
  const upload = async (text: string) => {
    await dialog.locator('input[type=file]').setInputFiles({ ...file, buffer: Buffer.from(text) });
  };
  await upload('name\nJun');
  await expect(page.getByText(/^Error: Incorrect column names/)).toBeVisible();
  await upload(
    '\uFEFFuser_id,email\r\n4,jun@tarn-thistle.example\r\n\r\n9999,"nobody@x.example"\r\n',
  );
  await button(page, 'Upload').click();
  const result = page.getByRole('dialog').last();
  await expect(result).toContainText(
    'Successful Associations:ID: 4ID: 4 - jun@tarn-thistle.exampleFailed Associations:ID: 9999',
  );
  await expect(result).toContainText('nobody@x.example');
  await button(result, 'Got it').click();

  const holders = page.getByRole('combobox', { name: '1 member' });
  await holders.click();
  await page.getByRole('option', { name: 'Jun Hoshino' }).click();
  await button(page, 'Take back “Jun Hoshino”').click();
  await expect(page.getByRole('combobox', { name: '0 members' })).toBeFocused();
  await page.keyboard.press('Escape');

  await loseAnswer(page, 'DeleteBadge');
  await button(card, 'Delete “Night owl”').click();
  await button(page.getByRole('dialog'), 'Delete badge').click();
  await expect(card).toHaveCount(0);

  await button(page, 'Edit “Green thumb”').click();
  await name.fill('Greener thumb');
  await requestAs(page, platform, 'ada', 'mutation { deleteBadge(badgeId: 3) { id } }');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert').filter({ hasText: 'has been deleted' })).toBeVisible();
  await expect(name).toHaveValue('Greener thumb');
});

test('a saved badge stays as it is when an earlier answer arrives late', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/badges');
  await expect(page.getByRole('heading', { name: 'Green thumb' })).toBeVisible();
  const late: (() => Promise<void>)[] = [];
  const delay = async (route: Route) => {
    const response = await route.fetch();
    late.push(() => route.fulfill({ response }));
  };
  await routeOperation(page, 'GetAllBadges', delay, { times: 1 });
  await button(page, 'Edit “Green thumb”').click();
  await expect.poll(() => late.length).toBe(1);
  await page.getByRole('textbox', { name: 'Name' }).fill('Greener thumb');
  await button(page, 'Save').click();
  const heading = page.getByRole('heading', { name: 'Greener thumb' });
  await expect(heading).toBeVisible();
  // It predates the save, so the client asks again.
  const resent = requestOf(page, 'GetAllBadges');
  await late[0]?.();
  await (await resent).response();
  await expect(heading).toBeVisible();
});
