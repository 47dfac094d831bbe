import type { Page } from '@playwright/test';
import { button } from './controls';
import { openAs } from './members';
import { valuesOf } from './operations';
import { expect, expectAccessible, test } from './test';

const TAB = '/membermanagement#external-sync';

const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true });
const field = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('textbox', { name, exact: true });

async function create(page: Page, kind: string) {
  await button(page, 'Create new Auth Server').click();
  await page.getByRole('combobox', { name: 'Select type of auth server' }).click();
  await page.getByRole('option', { name: kind }).click();
}

test('support creates, edits and deletes a sign-in server', async ({ page, platform }) => {
  const { control } = platform;
  const dialog = page.getByRole('dialog');
  await openAs(page, platform, 'appsupport', TAB);
  await expect(card(page, 'Passwords')).toContainText('users');
  await expect(card(page, 'Passwords').getByRole('button')).toHaveCount(0);
  await expectAccessible(page);

  await create(page, 'LDAP');
  await field(page, 'LDAP Host').fill('typed for the wrong kind');
  await page.getByRole('combobox', { name: 'Select type of auth server' }).click();
  await page.getByRole('option', { name: 'Google' }).click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Confirm').click();
  await page.getByRole('combobox', { name: 'Select type of auth server' }).click();
  await page.getByRole('option', { name: 'LDAP' }).click();
  await expect(field(page, 'LDAP Host')).toHaveValue('');
  await field(page, 'Name').fill('ou=people,dc=example');
  await field(page, 'Name').press('ControlOrMeta+a');
  await field(page, 'Name').press('ControlOrMeta+x');
  await field(page, 'Name').fill('Warehouse');
  await field(page, 'LDAP Port').fill('636');
  await dialog.getByLabel('DN password', { exact: true }).fill('first secret');
  // Not confirmed with Enter.
  await dialog.getByRole('combobox', { name: 'Search domain base' }).press('ControlOrMeta+v');
  await expectAccessible(page);
  control.fail('CreateAuthServer', { message: 'The directory is full' });
  await button(dialog, 'Create new Auth Server').click();
  await expect(dialog.getByRole('alert')).toHaveText('The directory is full');
  await expect(field(page, 'Name')).toHaveValue('Warehouse');
  await button(dialog, 'Create new Auth Server').click();
  await expect(dialog).toBeHidden();

  await card(page, 'Warehouse').hover();
  await button(card(page, 'Warehouse'), 'Edit').click();
  await expect(dialog.getByLabel('DN password', { exact: true })).toHaveValue('');
  await field(page, 'Name').fill('Depot');
  control.fail('UpdateAuthServerSettings', { message: 'Not now' });
  await button(dialog, 'Save').click();
  await expect(dialog.getByRole('alert')).toHaveText('Not now');
  await expect(field(page, 'Name')).toHaveValue('Depot');
  await button(dialog, 'Save').click();
  await expect(dialog).toBeHidden();
  expect(valuesOf(control.calls('UpdateAuthServerSettings').at(-1)?.variables)).toMatchObject({
    input: {
      name: 'Depot',
      settings: {
        ldap_port: '636',
        dn_password: 'first secret',
        search_domain_base: ['ou=people,dc=example'],
      },
    },
  });

  await button(card(page, 'Depot'), 'Delete').click();
  control.fail('DeleteAuthServer', { message: 'Still in use' });
  await button(dialog, 'Delete').click();
  await expect(dialog.getByRole('alert')).toHaveText('Still in use');
  await button(dialog, 'Delete').click();
  await expect(dialog).toBeHidden();
  await expect(card(page, 'Depot')).toBeHidden();
  await button(card(page, 'Work accounts'), 'Delete').click();
  await expect(dialog).toContainText('2 members sign in by it, and may be locked out.');
});

test('a SAML server is edited further once it has its entity id', async ({ page, platform }) => {
  await openAs(page, platform, 'appsupport', TAB);
  await create(page, 'SAML');
  await field(page, 'Name').fill('Partners');
  await button(page, 'Generate entity ID').click();
  await expect(page.getByRole('dialog').getByRole('link', { name: /samlsp$/ })).toBeVisible();
  await expect(field(page, 'Name')).toHaveValue('Partners');
  await expect(button(page, 'Generate entity ID')).toBeHidden();
  await page.getByRole('checkbox', { name: 'Lowercase URL encoding' }).check();
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(card(page, 'Partners')).toHaveCount(1);
});

test('a key file is listed without its secret', async ({ page, platform }) => {
  await openAs(page, platform, 'appsupport', TAB);
  await create(page, 'Google');
  const dialog = page.getByRole('dialog');
  const upload = (content: unknown) =>
    dialog.locator('input[type=file]').setInputFiles({
      name: 'client.json',
      mimeType: 'application/json',
      buffer: Buffer.from(JSON.stringify(content)),
    });
  const web = { client_id: 'shop.example', client_secret: 'kettle' };
  await upload({ web });
  await expect(dialog.getByRole('row')).toHaveText(['client_idshop.example', /^client_secret•+$/]);
  await upload({ type: 'service_account' });
  await expect(page.getByText('This file holds no such keys')).toBeVisible();
  await button(dialog, 'Create new Auth Server').click();
  await expect(dialog.getByRole('alert')).toHaveText('A sign-in server needs a name');
  await field(page, 'Name').fill('Partners');
  await button(dialog, 'Create new Auth Server').click();
  await expect(dialog).toBeHidden();
  expect(valuesOf(platform.control.calls('CreateAuthServer').at(-1)?.variables)).toMatchObject({
    input: { type: 'googleoauth2', settings: { client_secret_json: { web }, ...web } },
  });
});

test('an administrator opens syncs but changes no server', async ({ page, platform }) => {
  await openAs(page, platform, 'tomasz', '/membermanagement?syncSettingId=1#external-sync');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(card(page, 'Work accounts').getByRole('button')).toHaveCount(0);
  await expect(card(page, 'Staff directory').getByRole('button')).toHaveCount(1);
  await expect(page.getByRole('switch')).toHaveCount(0);
  await expect(button(page, /^Create new/)).toHaveCount(0);

  platform.control.fail('GetExternalSyncSettings');
  await page.reload();
  await expect(page.getByText('No auth settings yet')).toBeHidden();
  await button(page, 'Try again').click();
  await expect(card(page, 'Work accounts')).toBeVisible();
});

test('support moves the organisation to the managed back end', async ({ page, platform }) => {
  const { control, url } = platform;
  const appSyncUri = `${url}/graphql/managed`;
  control.settings({
    graphql_settings: { appSyncAvailable: true, appSyncUri, appSyncApiKey: 'key' },
  });
  const sentSettings = async () => {
    await create(page, 'Local');
    await field(page, 'Name').fill('Passwords');
    await button(page.getByRole('dialog'), 'Create new Auth Server').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    return control.calls('CreateAuthServer').at(-1)?.variables;
  };
  await openAs(page, platform, 'appsupport', TAB);
  expect(await sentSettings()).toMatchObject({ input: { settings: {} } });
  const backEnd = page.getByRole('button', { name: 'Use the managed back end' });
  await backEnd.click();
  await expect(backEnd).toHaveAttribute('aria-pressed', 'true');
  expect(await sentSettings()).toMatchObject({ input: { settings: '{}' } });
});
