import type { Page } from '@playwright/test';
import { pick } from './composer';
import { button, pasteText } from './controls';
import { addField, fieldCard as card } from './formFields';
import { openAs } from './members';
import { valuesOf } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const RECIPE_FORM = '/forms/10';

/** The names of the fields, as their cards are ordered. */
async function fieldNames(page: Page) {
  const buttons = await page.getByRole('button', { name: /^Settings of the field/ }).all();
  const names = await Promise.all(buttons.map((one) => one.getAttribute('title')));
  return names.map((name) => name?.split(' ').at(-1));
}

test('an administrator adds and sorts fields, and a refused save keeps the edits', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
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
  await expect(card(page, 'servings')).toBeFocused();
  await page.keyboard.press('Space');
  await expect(card(page, 'servings')).toBeFocused();
  await button(page, 'Remove the field kettle').click();
  const edited = ['title', 'cost', 'servings', 'caffeine_free', 'text', 'pictures', 'origin'];
  await expect.poll(() => fieldNames(page)).toEqual(edited);

  const save = async () => {
    await button(page, 'Save').click();
    const question = page.getByRole('dialog', { name: 'Delete what was entered?' });
    await expect(question).toContainText('kettle');
    await button(question, 'Save').click();
  };
  platform.control.fail('UpdateForm', { message: 'The form is locked' });
  await save();
  await expect(page.getByText('The form is locked')).toBeVisible();
  expect(await fieldNames(page)).toEqual(edited);

  // A colleague adds a field in the meantime.
  platform.control.copyFirstField(10, 'minutes');
  const release = platform.control.hold('UpdateForm');
  await loseAnswer(page, 'UpdateForm');
  await save();
  await expect(button(page, 'Save')).toBeHidden();
  await page.getByLabel('Form description').fill('For the tea bar');
  await expect(button(page, 'Save')).toBeDisabled();
  release();
  await expect(page.getByText('Form successfully updated')).toBeVisible();
  await button(page, 'Go back').click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await expect(page.getByLabel('Form description')).toHaveValue('For the tea bar');
  await button(page, 'Revert changes').click();
  await expect(page.getByLabel('Form description')).toHaveValue('');
  await page.reload();
  await expect.poll(() => fieldNames(page)).toEqual([...edited, 'minutes']);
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
  await preview.getByText('vegan').scrollIntoViewIfNeeded();
  await expect(preview.getByRole('checkbox')).toHaveCount(2);

  await preview.getByRole('tab', { name: 'View' }).click();
  await expect(preview.getByText('Lorem ipsum dolor sit amet').first()).toBeVisible();
  await preview.getByRole('tab', { name: 'Search' }).click();
  await expect(mentions).toBeVisible();
  await expect(preview.getByLabel('Fruit')).toBeVisible();
});

test('pasted choices lose the blanks around them', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/forms/11');
  const choices = page.getByRole('combobox', { name: 'Available options' });
  await pasteText(choices, 'Tasters, Buyers, Guests, ');
  await button(page, 'Save').click();
  await expect(page.getByText('Form successfully updated')).toBeVisible();
  const sent = valuesOf(platform.control.calls('UpdateForm'));
  const values = ['Beginners', 'Shop staff', 'Buyers', 'Tasters', 'Guests'];
  expect(JSON.stringify(sent)).toContain(JSON.stringify(values));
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
  const level = card(page, 'level').locator('..');
  await level.scrollIntoViewIfNeeded();
  await expect(level.getByText('Shop staff', { exact: true })).toBeVisible();
});
