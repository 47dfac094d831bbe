import type { Page } from '@playwright/test';
import { composer, pick, publish, publishButton, startPost } from './composer';
import { button } from './controls';
import { openAs } from './members';
import { folderNames } from './roomForm';
import { expect, expectAccessible, test } from './test';

const RECIPE_FORM = '/forms/10';

const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

/** The names of the fields, as their cards are ordered. */
async function fieldNames(page: Page) {
  const buttons = await page.getByRole('button', { name: /^Settings of the field/ }).all();
  const names = await Promise.all(buttons.map((one) => one.getAttribute('title')));
  return names.map((name) => name?.split(' ').at(-1));
}

async function addField(page: Page, type: string, name: string) {
  await button(page, 'Add a field').click();
  await page.getByLabel('from scratch').check();
  await page.getByRole('combobox', { name: 'Select field type' }).click();
  await page.getByRole('option', { name: type, exact: true }).click();
  await page.getByLabel('Input name (this cannot be edited)').fill(name);
  await button(page, 'Add field').click();
}

test('an administrator adds and sorts fields, and a refused save keeps the edits', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', RECIPE_FORM);
  const stored = ['title', 'servings', 'cost', 'caffeine_free', 'kettle', 'text', 'pictures'];
  await expect.poll(() => fieldNames(page)).toEqual(stored);
  await page.getByLabel('Form name').fill('Brew');
  await expect(button(page, 'Save')).toBeVisible();
  await page.getByLabel('Form name').fill('Recipe');
  await expect(button(page, 'Save')).toBeHidden();

  await addField(page, 'Text', 'origin');
  await button(page, 'Settings of the field origin').click();
  await page.getByLabel('When filling it in').fill('Where the tea grows');
  const preview = page.getByRole('region', { name: 'Preview' });
  await expect(preview.getByLabel('Where the tea grows')).toBeVisible();
  await expectAccessible(page);
  await card(page, 'servings').press('Space');
  await expect(page.locator('[data-dnd-placeholder]')).toBeAttached();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('status').filter({ hasText: 'now at position 2' })).toBeAttached();
  await page.keyboard.press('Space');
  await button(page, 'Remove the field kettle').click();
  const edited = ['title', 'cost', 'servings', 'caffeine_free', 'text', 'pictures', 'origin'];
  await expect.poll(() => fieldNames(page)).toEqual(edited);

  platform.control.fail('UpdateForm', { message: 'The form is locked' });
  await button(page, 'Save').click();
  await expect(page.getByText('The form is locked')).toBeVisible();
  expect(await fieldNames(page)).toEqual(edited);

  const release = platform.control.hold('UpdateForm');
  await button(page, 'Save').click();
  await expect(button(page, 'Save')).toBeHidden();
  await page.getByLabel('Form description').fill('For the tea bar');
  await expect(button(page, 'Save')).toBeDisabled();
  release();
  await expect(page.getByText('Form successfully updated')).toBeVisible();
  await expect(page.getByLabel('Form description')).toHaveValue('For the tea bar');
  await button(page, 'Revert changes').click();
  await expect(page.getByLabel('Form description')).toHaveValue('');
  await page.reload();
  await expect.poll(() => fieldNames(page)).toEqual(edited);
});

test('the preview follows the form in all modes', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/forms/11');
  const preview = page.getByRole('region', { name: 'Preview' });
  const mentions = preview.getByRole('combobox', { name: 'Mention' });
  const snack = preview.getByText('Served with');
  await expect(snack).toBeVisible();
  await expect(mentions).toBeVisible();
  await page.getByLabel('Hide mention field').check();
  await expect(mentions).toBeHidden();
  await addField(page, 'Checkbox', 'vegan');
  await expect(preview.getByRole('checkbox')).toHaveCount(2);

  await preview.getByRole('tab', { name: 'View' }).click();
  await expect(preview.getByText('Lorem ipsum dolor sit amet').first()).toBeVisible();
  await preview.getByRole('tab', { name: 'Search' }).click();
  await expect(mentions).toBeVisible();
  await expect(preview.getByLabel('Fruit')).toBeVisible();
});

test('posts in a folder have the fields of its form, and are found by them', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/forms');
  await button(page.getByRole('article', { name: 'Discussion' }), 'Copy').click();
  await page.getByRole('dialog').getByLabel('Name').fill('Brew log');
  await button(page, 'Create and edit').click();
  await addField(page, 'Entries of a data set', 'tea');
  await button(page, 'Settings of the field tea').click();
  const tea = page.getByRole('group', { name: 'tea', exact: true }).locator('..');
  await tea.getByLabel('Make required').check();
  await tea.getByLabel('When filling it in').fill('Brewed');
  await tea.getByLabel('In the search').fill('Which tea');
  await pick(tea.getByRole('combobox', { name: 'Data set' }), 'Teas');
  await button(page, 'Save').click();
  await expect(page.getByText('Form successfully updated')).toBeVisible();

  await page.goto('/rooms/2');
  await button(page, 'Edit room').first().click();
  await button(page, 'Add a folder').click();
  await folderNames(page).first().fill('Brews');
  await pick(page.getByRole('combobox', { name: 'Form' }).first(), 'Brew log');
  await button(page, 'Save').click();
  await expect(page.getByText('The room has been saved.')).toBeVisible();

  // Inside the room, the composer starts with it.
  await page.goto('/');
  await startPost(page, { room: 'Upper gardens', folder: 'Brews', title: 'Steeped too long' });
  await publishButton(page).click();
  await expect(page.getByRole('alert').filter({ hasText: 'Brewed' }).first()).toBeVisible();
  await pick(composer(page).getByRole('combobox', { name: 'Brewed' }), 'Keemun');
  await publish(page);

  await page.goto('/search');
  await page.getByRole('combobox', { name: 'Filter options' }).click();
  await page.getByRole('option', { name: 'Brew log' }).click();
  await pick(page.getByRole('combobox', { name: 'Which tea' }), 'Keemun');
  await page.getByRole('tab', { name: 'Results' }).press('Enter');
  await expect(page.getByRole('link', { name: 'Steeped too long' })).toBeVisible();
});

test('only saved fields become templates, and a field made from one needs a new name', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/forms/11');
  await page.getByLabel('Form name').fill('Tastings');
  await card(page, 'level').click({ button: 'right' });
  await expect(button(page, 'Save')).toBeVisible();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
  await button(page, 'Revert changes').click();
  await card(page, 'level').click({ button: 'right' });
  await expect(page.getByRole('menuitem')).toHaveText('Make form field into a template');
  await page.keyboard.press('Escape');

  await button(page, 'Add a field').click();
  await page.getByLabel('from saved template').check();
  await pick(page.getByRole('combobox', { name: 'Select template' }), 'Shop');
  const name = page.getByLabel('Input name (this cannot be edited)');
  await name.fill('level');
  await expect(page.getByText('input name already exist for the curren form')).toBeVisible();
  await expect(button(page, 'Add field')).toBeHidden();
  await name.fill('shop');
  await button(page, 'Add field').click();
  const added = card(page, 'shop').locator('..');
  await expect(added.getByText('Harbour shop')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('Form successfully updated')).toBeVisible();
});
