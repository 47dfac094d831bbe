import type { Page } from '@playwright/test';
import { button } from './controls';
import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

const card = (page: Page, name: string) => page.getByRole('article', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');

test('a new form starts as the copy of a base form, and is created once', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/CopyForm|Failed to load resource/);
  await openAs(page, platform, 'tomasz', '/forms');
  await expect(card(page, 'Profile')).toBeVisible();
  await expect(card(page, 'Private Post')).toBeHidden();
  await expect(button(card(page, 'Profile'), 'Copy')).toBeHidden();
  await expectAccessible(page);
  await page.getByLabel('Find by name, type or ID').fill('TASK');
  await expect(page.getByRole('article')).toHaveCount(2);

  await button(page, 'New form').click();
  await expect(dialog(page).getByRole('button', { name: /based on/ })).toHaveCount(1);
  await button(page, 'New form based on Task').click();
  const name = dialog(page).getByLabel('Name');
  await expect(name).toHaveValue('Task [Clone]');
  await expectAccessible(page);

  platform.control.fail('CopyForm');
  await name.fill('Odd task');
  await button(page, 'Create').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(name).toHaveValue('Odd task');
  await expect(page.getByText('Creating the form…')).toBeHidden();

  const release = platform.control.hold('CopyForm');
  await button(page, 'Create').press('Enter');
  await button(page, 'Create').press('Enter');
  await expect(page.getByText('Creating the form…')).toBeVisible();
  release();
  await expect(dialog(page)).toHaveCount(0);
  await expect(page.getByText('Creating the form…')).toBeHidden();
  await expect(card(page, 'Odd task')).toHaveCount(1);

  await button(card(page, 'Odd task'), 'Copy').click();
  await button(page, 'Create and edit').click();
  await expect(page).toHaveURL(/\/forms\/\d+$/);
  await expect(dialog(page)).toHaveCount(0);
});

test('editing or deleting a form names the folders that use it', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/DeleteForm|GetFormWithFolders|Failed to load resource/);
  await openAs(page, platform, 'tomasz', '/forms');
  await button(card(page, 'Recipe'), 'Delete').click();
  await expect(dialog(page)).toContainText('is used in 2 folders.');
  await expect(button(dialog(page), 'Delete form')).toBeHidden();
  await expectAccessible(page);
  await dialog(page).getByRole('link', { name: 'Kitchen table > Recipes' }).click();
  await expect(page).toHaveURL(/\/rooms\/\d+\?folder=\d+$/);

  await page.goto('/forms');
  const unused = card(page, 'Non RSVP Events');
  platform.control.fail('GetFormWithFolders');
  await button(unused, 'Delete').click();
  await expect(dialog(page)).toContainText('The form could not be loaded.');
  await expect(button(dialog(page), 'Delete form')).toBeHidden();
  await button(page, 'Try again').click();
  platform.control.fail('DeleteForm');
  await button(page, 'Delete form').click();
  await expect(page.getByText('The form could not be deleted.')).toBeVisible();
  await button(page, 'Delete form').click();
  await expect(page.getByText('The form has been deleted.')).toBeVisible();
  await expect(unused).toBeHidden();

  await button(card(page, 'Recipe'), 'Edit').click();
  await expect(dialog(page)).toHaveAccessibleDescription(
    /^This form .* Your changes apply to all posts in the folders\.$/,
  );
  await button(page, 'Cancel').click();
  // Without a folder that uses it, there is nothing to confirm.
  await button(card(page, 'Profile'), 'Edit').click();
  await expect(page).toHaveURL(/\/forms\/1$/);
  await expect(dialog(page)).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL(/\/forms$/);
});

test('a field becomes a template for new fields', async ({ page, platform, expectedErrors }) => {
  expectedErrors.push(/CrateFormFieldTemplateFromField|Failed to load resource/);
  await openAs(page, platform, 'tomasz', '/forms/3');
  await page.getByText('(textarea)').click({ button: 'right' });
  await page.getByText('Make form field into a template').click();
  const name = page.getByLabel('Template name (identifier)');
  await name.fill('Minutes');
  await expectAccessible(page);
  platform.control.fail('CrateFormFieldTemplateFromField');
  await button(page, 'Create form field template').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(name).toHaveValue('Minutes');
  await button(page, 'Create form field template').click();
  await expect(page.getByText('Form field template successfully created')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  await button(page, 'Add a field').click();
  await page.getByLabel('from saved template').check();
  await page.getByLabel('Select template').fill('Minutes');
  await expect(page.getByRole('option', { name: 'Minutes' })).toBeVisible();
});
