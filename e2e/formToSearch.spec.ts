import type { Page } from '@playwright/test';
import { composer, pick, publish, publishButton, startPost } from './composer';
import { button, confirm, pressRoomOption, tab } from './controls';
import { addField, fieldCard } from './formFields';
import { openAs } from './members';
import { folderNames } from './roomForm';
import { expect, loseAnswer, test } from './test';

const dialog = (page: Page) => page.getByRole('dialog');

async function addEntry(page: Page, value: string, name: string) {
  await button(dialog(page), 'Create new data').click();
  const entry = dialog(page)
    .getByRole('group')
    .filter({ has: button(page, 'Add entry') });
  await entry.getByLabel('Value').fill(value);
  await entry.getByLabel('Name').fill(name);
  await button(dialog(page), 'Add entry').click();
  await expect(button(dialog(page), 'Create new data')).toBeVisible();
}

test('a post has the fields of a new form, and is found by them', async ({
  page,
  platform,
  expectedErrors,
}) => {
  test.slow();
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'ada', '/forms');
  await button(page.getByRole('article', { name: 'Discussion' }), 'Copy').click();
  await dialog(page).getByLabel('Name').fill('Brew log');
  await button(page, 'Create and edit').click();
  await addField(page, 'Entries of a data set', 'mug');
  await button(page, 'Settings of the field mug').click();
  const mug = fieldCard(page, 'mug').locator('..');
  await mug.getByLabel('Make required').check();
  await mug.getByLabel('When filling it in').fill('Served in');
  await mug.getByLabel('In the search').fill('Which mug');

  const dataSet = mug.getByRole('combobox', { name: 'Data set' });
  // A phone's picker is a dialog, which closes before the confirmation opens.
  await page.setViewportSize({ width: 400, height: 850 });
  await pick(dataSet, 'Mugs');
  await confirm(page);
  await expect(dialog(page).getByText('Total data count: 0')).toBeVisible();
  await loseAnswer(page, 'AddDataSetValue');
  await addEntry(page, 'm-1', 'Blue mug');
  await addEntry(page, 'm-2', 'Chipped mug');
  await expect(dialog(page).getByText('Total data count: 2')).toBeVisible();
  await loseAnswer(page, /datasets/);
  const chooser = page.waitForEvent('filechooser');
  await button(dialog(page), 'Upload CSV file').click();
  const buffer = Buffer.from('value,name\nm-3,Tall mug');
  await (await chooser).setFiles({ name: 'mugs.csv', mimeType: 'text/csv', buffer });
  await expect(page.getByText('This may have worked all the same')).toBeVisible();
  await expect(dialog(page).getByText('Total data count: 3')).toBeVisible();
  await button(dialog(page), 'Close').click();
  await page.setViewportSize({ width: 1280, height: 850 });
  await expect(mug.getByText('Mugs', { exact: true })).toBeVisible();
  await dataSet.press('Backspace');
  await pick(dataSet, 'Cups');
  await button(dialog(page), 'Cancel').click();
  await expect(mug.getByText('Mugs', { exact: true })).toBeVisible();
  await expect(mug.getByText('Cups')).toBeHidden();
  await button(page, 'Save').click();
  await expect(page.getByText('Form successfully updated')).toBeVisible();

  // A data set that fails to load must not look unset.
  platform.control.fail('GetDataSet');
  await page.reload();
  await button(page, 'Settings of the field mug').click();
  await expect(mug).toContainText('The current choice could not be loaded.');
  await expect(dataSet).toHaveCount(0);
  await button(mug, 'Try again').click();
  await expect(button(mug, 'Edit')).toBeVisible();

  await page.goto('/rooms/2');
  await button(page, 'Edit room').first().click();
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill('Brews');
  await pick(page.getByRole('combobox', { name: 'Form' }).first(), 'Brew log');
  await button(page, 'Save').click();
  await expect(page.getByText('The room has been saved.')).toBeVisible();

  await page.goto('/');
  await startPost(page, { room: 'Upper gardens', folder: 'Brews', title: 'Steeped too long' });
  await publishButton(page).click();
  await expect(page.getByRole('alert').filter({ hasText: 'Served in' }).first()).toBeVisible();
  await pick(composer(page).getByRole('combobox', { name: 'Served in' }), 'Chipped mug');
  await publish(page);

  await page.goto('/search');
  await page.getByRole('combobox', { name: 'Filter options' }).click();
  await page.getByRole('option', { name: 'Brew log' }).click();
  const found = page.getByRole('link', { name: 'Steeped too long' });
  for (const [name, count] of [
    ['Blue mug', 0],
    ['Chipped mug', 1],
  ] as const) {
    await pick(page.getByRole('combobox', { name: 'Which mug' }), name);
    await tab(page, 'Results').press('Enter');
    await expect(found).toHaveCount(count);
    await tab(page, 'Filters').click();
  }
});
