import type { Page } from '@playwright/test';
import { button } from './controls';
import { expect } from './test';

/** The header of a field's card in the form builder. */
export const fieldCard = (page: Page, name: string) =>
  page.getByRole('group', { name, exact: true });

export async function addField(page: Page, type: string, name: string) {
  await button(page, 'Add a field').press('Enter');
  await expect(page.getByLabel('from scratch')).toBeFocused();
  await page.keyboard.press('Space');
  await page.getByRole('combobox', { name: 'Select field type' }).click();
  await page.getByRole('option', { name: type, exact: true }).click();
  await page.getByLabel('Input name (this cannot be edited)').fill(name);
  await button(page, 'Add field').click();
}
