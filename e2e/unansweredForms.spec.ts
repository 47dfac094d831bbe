import type { Page } from '@playwright/test';
import { button } from './controls';
import { openAs } from './members';
import { responseTo } from './operations';
import { expect, loseAnswer, test } from './test';

interface Form {
  record: string;
  url: string;
  /** Opens the form and fills in what it needs besides the name. */
  open: (page: Page) => Promise<unknown>;
  name: string;
  save: RegExp;
  /** The query that lists the records. */
  list: string;
}

const forms: Form[] = [
  {
    record: 'Badge',
    url: '/badges',
    open: (page) => button(page, 'New badge').click(),
    name: 'Name',
    save: /^Save$/,
    list: 'GetAllBadges',
  },
  {
    record: 'Group',
    url: '/membermanagement#group-management',
    open: (page) => button(page, 'Create group').click(),
    name: 'Name of the group',
    save: /^Save group$/,
    list: 'GetGroups',
  },
  {
    record: 'AuthServer',
    url: '/membermanagement#external-sync',
    async open(page) {
      await button(page, 'Create new Auth Server').click();
      await page.getByRole('combobox', { name: 'Select type of auth server' }).click();
      await page.getByRole('option', { name: 'LDAP' }).click();
    },
    name: 'Name',
    save: /^(Create new Auth Server|Save)$/,
    list: 'GetExternalSyncSettings',
  },
  {
    record: 'Plugin',
    url: '/plugin-manager/menu-links',
    async open(page) {
      await button(page, 'New link').click();
      await page.getByRole('switch', { name: 'Show more' }).check();
      await page.getByRole('textbox', { name: /Link URL/ }).fill('https://shop.example');
    },
    name: 'Custom label',
    save: /^Create plugin$/,
    list: 'GetAllPlugins',
  },
];

for (const { record, url, open, name, save, list } of forms) {
  test(`${record}: a form that is corrected after a lost answer goes on with what it created`, async ({
    page,
    platform: { control, ...platform },
    expectedErrors,
  }) => {
    expectedErrors.push(/Failed to load resource/);
    await openAs(page, platform, 'appsupport', url);
    await open(page);
    const dialog = page.getByRole('dialog').last();
    const nameField = dialog.getByRole('textbox', { name, exact: true });
    await nameField.fill('Early bird');
    const restore = await loseAnswer(page, `Create${record}`, list);
    await button(dialog, save).press('Enter');
    await expect(page.getByText('That did not work. Please try again.')).toBeVisible();
    await restore();

    await nameField.fill('Night owl');
    await button(dialog, save).press('Enter');
    await expect(page.getByText('The first version was saved.')).toBeVisible();
    await expect(nameField).toHaveValue('Night owl');
    await button(dialog, save).press('Enter');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('Night owl').first()).toBeVisible();
    await expect(page.getByText('Early bird')).toHaveCount(0);
    expect(control.calls(`Create${record}`)).toHaveLength(1);
  });
}

const creations = [
  {
    operation: 'CreatePlugin',
    url: '/plugin-manager',
    place: 'dialog',
    way: ['New link'],
    name: 'Custom label',
    save: 'Create plugin',
  },
  {
    operation: 'createCollection',
    url: '/collections',
    place: 'main',
    way: ['New collection'],
    name: 'Collection name',
    save: 'Save',
  },
  {
    operation: 'AddDataSetValue',
    url: '/forms/11',
    place: 'dialog',
    way: ['Settings of the field teas', 'Edit', 'Create new data'],
    name: 'Value',
    save: 'Add entry',
  },
] as const;

for (const { operation, url, place, way, name, save } of creations) {
  test(`${operation}: who cancels while it is sent goes on with the next record`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'ada', url);
    for (const step of way) await button(page, step).first().click();
    const form = page.getByRole(place);
    const nameField = form.getByRole('textbox', { name, exact: true });
    const fill = async (text: string) => {
      await nameField.fill(text);
      const address = form.getByRole('textbox', { name: /Link URL/ });
      if (operation === 'CreatePlugin') await address.fill('https://shop.example');
    };
    await fill('901');
    const release = platform.control.hold(operation);
    const answered = responseTo(page, operation);
    await button(page, save).click();
    await button(page, 'Cancel').click();
    await expect(nameField).toHaveCount(0);

    await button(page, way[way.length - 1] ?? '').click();
    await fill('902');
    release();
    await answered;
    await button(page, save).click();
    await expect(nameField).toHaveCount(0);
    const sent = platform.control
      .calls(operation)
      .map(({ variables }) => JSON.stringify(variables));
    expect(sent).toEqual([expect.stringContaining('901'), expect.stringContaining('902')]);
  });
}
