import type { Page } from '@playwright/test';
import { STAFF_BASE, STAFF_DIRECTORY } from '../platform/demo/outsideDirectories';
import { button, tab } from './controls';
import { openAs, requestAs } from './members';
import { valuesOf } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const TAB = '/membermanagement#external-sync';
const STATUS_OF_STAFF = '/membermanagement?syncSettingId=1#external-sync';

const dialog = (page: Page) => page.getByRole('dialog').last();
const field = (page: Page, name: string) => dialog(page).getByLabel(name, { exact: true });

/** Opens a sync from its card. */
const edit = (page: Page, name: string) =>
  page.getByRole('article', { name }).getByRole('button', { name: 'Edit' }).click();

async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).last().click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/** Runs the connection test from the sync's dialog, and returns to it. */
async function testConnection(page: Page, expected: string | RegExp) {
  await button(dialog(page), 'Test connection').click();
  await field(page, 'User to test').fill('dario');
  await button(dialog(page), 'Test connection').click();
  await expect(field(page, 'Result')).toHaveValue(expected);
  await page.keyboard.press('Escape');
}

test('support staff connect a directory, whose people become members', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'appsupport', TAB);
  await button(page, 'Create new Sync').click();
  await choose(page, 'Select type of sync', 'LDAP');
  await button(dialog(page), 'Create new sync setting').click();
  await expect(page.getByText('Authentication error is missing.')).toBeVisible();

  await choose(page, 'Select Auth Server', 'Work accounts (2)');
  await choose(page, 'Select type of sync', 'Other (Custom)');
  const settings = field(page, 'Custom settings:');
  await settings.fill('{"host": ');
  await button(dialog(page), 'Create new sync setting').click();
  await expect(settings).toBeFocused();
  await expect(settings).toHaveAccessibleDescription('Invalid JSON for settings');
  await choose(page, 'Select type of sync', 'LDAP');
  await field(page, 'AD Host').fill(STAFF_DIRECTORY.ad_host);
  await field(page, 'AD Port').fill(STAFF_DIRECTORY.ad_port);
  await field(page, 'Username').fill(STAFF_DIRECTORY.username);
  await field(page, 'Password').fill('a guess');
  await testConnection(page, /the password is wrong/);
  await field(page, 'Password').fill(STAFF_DIRECTORY.password);
  await testConnection(page, /dario@tarn-thistle.example/);
  await expectAccessible(page);
  await button(dialog(page), 'Create new sync setting').click();

  await edit(page, 'ldap sync');
  await tab(page, 'User attributes').click();
  for (const [profileField, key] of [
    ['First name', 'givenName'],
    ['Last name', 'sn'],
  ] as const) {
    await button(dialog(page), 'Add another mapping').click();
    await expect(button(dialog(page), 'Add another mapping')).toBeHidden();
    await choose(page, 'Profile field', profileField);
    await dialog(page).getByLabel('Sync key').last().fill(key);
  }
  await button(dialog(page), 'Save').click();
  await expect(page.getByText('profile mappings for "ldap sync"')).toBeVisible();

  await edit(page, 'ldap sync');
  await tab(page, 'User filters').click();
  await button(dialog(page), 'Add user exclusion option').click();
  await expectAccessible(page);
  await button(dialog(page), 'Save').click();
  await expect(page.getByText('type, matchType and rule cannot be empty')).toBeVisible();
  await choose(page, 'Type', 'Email');
  await field(page, 'Rule').fill('anneke@tarn-thistle.example');
  await button(dialog(page), 'Save').click();
  await expect(page.getByText('updated user exclusion options')).toBeVisible();

  await page.getByRole('article', { name: 'ldap sync' }).getByRole('switch').click();
  await button(dialog(page), 'Enable sync').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  platform.control.advanceClock(10);
  await edit(page, 'ldap sync');
  await tab(page, 'Sync status').click();
  await expect(dialog(page).getByText('Status: SUCCEEDED')).toBeVisible();
  const card = page.getByRole('article', { name: 'ldap sync', includeHidden: true });
  await expect(card).not.toContainText('DID NOT RUN YET');

  await page.goto('/search?q=Quintela');
  await expect(page.getByText('Dário Quintela')).toBeVisible();
  await page.goto('/search?q=Anneke');
  await expect(page.getByText('Nothing matches this search')).toBeVisible();
});

test('an administrator runs a sync and edits its rules, but never sees its connection', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500|ERR_FAILED/);
  // The job doesn't advance by itself.
  platform.control.advanceClock(-1000);
  await openAs(page, platform, 'tomasz', STATUS_OF_STAFF);
  await expect(dialog(page).getByText('Status: SUCCEEDED')).toBeVisible();
  await expect(dialog(page).getByRole('tab')).toHaveText([
    'User attributes',
    'User filters',
    'Sync status',
  ]);
  await loseAnswer(page, 'StartSync');
  await button(dialog(page), 'Run now').click();
  await expect(dialog(page).getByText('Status: SUBMITTED')).toBeVisible();
  await expect(button(dialog(page), 'Run now')).toBeDisabled();
  platform.control.fail('GetSyncJobStatus');
  await button(dialog(page), 'Refresh').click();
  await expect(dialog(page).getByText('Status: N/A')).toBeVisible();
  platform.control.advanceClock(1010);
  await tab(page, 'User filters').click();
  await tab(page, 'Sync status').click();
  await expect(dialog(page).getByText('Status: SUCCEEDED')).toBeVisible();

  await tab(page, 'User attributes').click();
  await dialog(page).getByLabel('Sync key').last().fill('position');
  platform.control.fail('UpdateExternalSyncUserAttributes', { message: 'Try again later' });
  await button(dialog(page), 'Save').click();
  await expect(page.getByText('Try again later')).toBeVisible();
  await expect(dialog(page).getByLabel('Sync key').last()).toHaveValue('position');
});

test('a stored password is never displayed, and survives a save that does not touch it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'appsupport', TAB);
  await edit(page, 'Staff directory');
  await expect(field(page, 'AD Host')).toHaveValue(STAFF_DIRECTORY.ad_host);
  await button(dialog(page), 'Show the password').click();
  await expect(field(page, 'Password')).toHaveValue('');
  await button(dialog(page), 'Save').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  const [save] = platform.control.calls('UpdateExternalSyncSettings');
  expect(valuesOf(save?.variables)).toEqual({
    input: {
      syncSettingId: 1,
      authServerId: 2,
      settings: { ...STAFF_DIRECTORY, base_dn: STAFF_BASE, skipDeleteOrphanedLocalUsers: true },
    },
  });
});

test("a save keeps the other tabs' edits, and what a colleague has saved", async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'appsupport', TAB);
  await edit(page, 'Staff directory');
  await field(page, 'AD Port').fill('1636');
  await tab(page, 'User attributes').click();
  await dialog(page).getByLabel('Sync key').last().fill('position');
  const query =
    'mutation ($input: UpdateSyncSettingsInput!) { updateExternalSyncSettings(input: $input) { id } }';
  const settings = { ...STAFF_DIRECTORY, ad_host: 'moved.example' };
  const input = { syncSettingId: 1, authServerId: 2, settings };
  await requestAs(page, platform, 'appsupport', query, { input });

  await button(dialog(page), 'Save').click();
  await expect(page.getByText('updated user profile mappings')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await tab(page, 'Settings').click();
  await button(dialog(page), 'Save').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  const last = platform.control.calls('UpdateExternalSyncSettings').at(-1);
  expect(valuesOf(last?.variables)).toEqual({
    input: { ...input, settings: { ...settings, ad_port: '1636' } },
  });
});

test('settings that can’t be read hold up no other tab', async ({ page, platform }) => {
  const create =
    'mutation ($input: CreateExternalSyncInput!) { createExternalSync(input: $input) { __typename } }';
  const input = { type: 'till', authServerId: 2, settings: {} };
  await requestAs(page, platform, 'appsupport', create, { input });
  await openAs(page, platform, 'appsupport', TAB);
  await edit(page, 'till sync');
  await field(page, 'Custom settings:').fill('{');
  await tab(page, 'User attributes').click();
  await button(dialog(page), 'Save').click();
  await expect(page.getByText('profile mappings for "till sync"')).toBeVisible();
  await expect(dialog(page)).toBeVisible();
});
