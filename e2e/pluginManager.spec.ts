import type { Locator } from '@playwright/test';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { valuesOf } from './operations';
import { createPlugin, deletePlugin, pluginCard } from './pluginManager';
import { expect, expectAccessible, test } from './test';

const labelField = (scope: Locator) => scope.getByRole('textbox', { name: 'Custom label' });

test('a plugin is created for a group, reopened and deleted', async ({ page, platform }) => {
  await openAs(page, platform, 'ada');
  const card = await createPlugin(page, {
    type: 'UGCReporting',
    label: 'Flags',
    onlyFor: 'Route planners',
  });
  await expect(page.getByText('Plugin successfully created')).toBeVisible();

  await button(card, 'Edit').press('Enter');
  await card.getByRole('switch', { name: 'Show security settings' }).check();
  await expect(card.getByText('Route planners')).toBeVisible();
  await expect(button(card, 'Save')).toBeHidden();
  await expectAccessible(page);
  await button(card, 'Cancel').press('Enter');
  await expect(button(card, 'Edit')).toBeFocused();

  await deletePlugin(page, 'Flags');
});

test('the URL selects the tab and the first search', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/plugin-manager/custom?q=adminonly');
  await expect(page.getByRole('article')).toHaveText([/Editors only/]);
  await page.getByRole('textbox', { name: 'Find a plugin' }).fill('nothing like it');
  await expect(page.getByText('No plugins found...')).toBeVisible();

  await page.getByRole('tab', { name: 'Menu links' }).click();
  await expect(pluginCard(page, 'Ferry times')).toBeVisible();
  await expectAccessible(page);
  await page.goBack();
  await expect(pluginCard(page, 'Editors only')).toBeVisible();
});

test('a refused save keeps the form, and the next one sends the last keystrokes', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/UpdatePlugin|GraphQL|500/);
  await openAs(page, platform, 'ada', '/plugin-manager/custom');
  const card = pluginCard(page, 'Editors only');
  await card.scrollIntoViewIfNeeded();
  await button(card, 'Edit').click();
  await expect(card.getByText('[WIP]')).toBeVisible();
  await labelField(card).fill('Editors');
  platform.control.fail('UpdatePlugin');
  await button(card, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(labelField(card)).toHaveValue('Editors');

  await labelField(card).fill('Chief editors');
  // Without a blur, as when a phone's button is tapped.
  await button(card, 'Save').dispatchEvent('click');
  await expect(button(pluginCard(page, 'Chief editors'), 'Edit')).toBeVisible();
  expect(valuesOf(platform.control.calls('UpdatePlugin').at(-1)?.variables)).toEqual({
    input: { pluginId: expect.any(Number), label: 'Chief editors', options: ['tomasz'] },
  });
});

test('an open edit outlasts a search and the deletion of its plugin', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/plugin-manager');
  const card = pluginCard(page, 'Ferry times');
  await button(card, 'Edit').click();
  await labelField(card).fill('Boats');
  const search = page.getByRole('textbox', { name: 'Find a plugin' });
  await search.fill('harvest');
  await expect(card).toBeHidden();
  await search.clear();
  await expect(labelField(card)).toHaveValue('Boats');

  const { getAllPlugins } = await requestAs(
    page,
    platform,
    'tomasz',
    '{ getAllPlugins { id label } }',
  );
  const { id } = getAllPlugins.find(({ label }: { label: string }) => label === 'Ferry times');
  await requestAs(page, platform, 'tomasz', `mutation { deletePlugin(pluginId: ${id}) { id } }`);
  await button(card, 'Save').click();
  await expect(page.getByText('What you were editing has been deleted')).toBeVisible();
  await expect(labelField(card)).toHaveValue('Boats');
  await button(card, 'Cancel').click();
  await expect(card).toBeHidden();
});

test('a double click creates one plugin', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/plugin-manager/custom');
  await page.getByRole('button', { name: 'New plugin' }).click();
  const dialog = page.getByRole('dialog', { name: 'New plugin' });
  await dialog.getByRole('combobox').click();
  await expect(page.getByRole('option')).toHaveCount(21);
  await page.getByRole('option', { name: 'KeywordSearch' }).click();
  const release = platform.control.hold('CreatePlugin');
  await button(dialog, 'Create plugin').dblclick();
  await expectAccessible(page);
  release();
  await expect(dialog).toBeHidden();
  expect(platform.control.calls('CreatePlugin')).toHaveLength(1);
});

test('a route that is taken holds up a link', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/plugin-manager');
  await button(page, 'New link').click();
  const dialog = page.getByRole('dialog', { name: 'New link' });
  await labelField(dialog).fill('Wiki');
  await dialog.getByLabel('Link URL').fill('https://wiki.example');
  const route = page.getByRole('textbox', { name: /^Route/ });
  await route.fill('/search');
  await dialog.getByRole('switch', { name: 'Show more' }).click();
  await expect(route).toBeFocused();
  await button(dialog, 'Create plugin').click();
  await expect(route).toBeFocused();
  await expect(route).toHaveAccessibleDescription('This is a reserved system route!');
  await route.fill('/created/wiki');
  await button(dialog, 'Create plugin').click();
  await expect(dialog).toBeHidden();

  // Without any other change, there must be a button to press, and a question before leaving.
  const card = pluginCard(page, 'Wiki');
  await button(card, 'Edit').click();
  await card.getByRole('switch', { name: 'Show more' }).check();
  await expect(route).toHaveValue('/created/wiki');
  await route.fill('/search');
  await button(card, 'Save').click();
  await expect(route).toBeFocused();
  await page.getByRole('tab', { name: 'Custom plugins' }).click();
  await expect(page.getByRole('dialog', { name: 'Unsaved Content' })).toBeVisible();
  expect(platform.control.calls('UpdatePlugin')).toEqual([]);
});

test('a legacy link hides its keys, opens with them, and is saved with its type', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/plugin-manager');
  const card = pluginCard(page, 'Winter ferry times');
  const link = card.getByRole('button', { name: /ferry\.html$/ });
  const [popup] = await Promise.all([page.context().waitForEvent('page'), link.click()]);
  await expect(popup).toHaveURL(/ferry\.html\?shared_key=\w/);

  await card.getByRole('switch', { name: 'Active' }).click();
  await expect(card.getByRole('switch', { name: 'Active' })).toBeChecked();

  await button(card, 'Edit').click();
  await labelField(card).fill('Ice ferry');
  await button(card, 'Save').click();
  await expect(page.getByText('Plugin successfully updated')).toBeVisible();
  expect(platform.control.calls('UpdatePlugin')[0]?.variables).toMatchObject({
    input: { type: 'MenuLink' },
  });
});

test('a refused sign-on and a failed list say so', async ({ page, platform, expectedErrors }) => {
  expectedErrors.push(/GetAllPlugins|GraphQL|500/);
  platform.control.fail('GetAllPlugins');
  await openAs(page, platform, 'ada', '/plugin-manager');
  await page.getByRole('main').getByRole('button', { name: 'Try again' }).click();

  await page.route('**/payslips.json', (route) => route.fulfill({ json: {} }));
  await pluginCard(page, 'Payslips')
    .getByRole('button', { name: /payslips\.json/ })
    .click();
  await expect(page.getByText('This link could not be opened')).toBeVisible();
});
