import type { Locator, Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { JUN, openAs, profileButton } from './members';
import { test as base, expect, expectAccessible } from './test';

const PHONE = { width: 400, height: 850 };

const newPost = (page: Page) => page.getByRole('banner').getByRole('button', { name: 'New post' });

/** Opens the visibility settings of the "New post" button as an administrator. */
async function openSetting(page: Page, platform: Platform) {
  await openAs(page, platform, 'ada');
  await page.getByRole('button', { name: 'Choose what members see' }).click();
  await page.getByRole('button', { name: /nav-add-post$/ }).click();
  return page.getByRole('dialog');
}

/** Adds a page in a separate browser context, for a second member. */
const test = base.extend<{ elsewhere: Page }>({
  elsewhere: async ({ browser }, use) => {
    const context = await browser.newContext();
    await use(await context.newPage());
    await context.close();
  },
});

/** Searches and selects the only matching option by keyboard. */
async function pick(field: Locator, text: string, name: string) {
  // Fill rather than type: results for a partial query could match, then be replaced mid-selection.
  await field.fill(text);
  await expect(field.page().getByRole('option')).toHaveText([name]);
  await field.press('ArrowDown');
  await field.press('Enter');
}

test('an administrator hides a button from a member and a group', async ({
  elsewhere,
  page,
  platform,
}) => {
  const dialog = await openSetting(page, platform);
  const hiddenFor = dialog.getByRole('combobox', { name: 'Hide this element for:' });
  await pick(hiddenFor, 'jun', JUN);
  await pick(hiddenFor, 'upper', 'Upper gardens');
  await expectAccessible(page);
  const save = dialog.getByRole('button', { name: 'Save' });
  platform.control.fail('SetShowHideSetting');
  await save.click();
  await expect.poll(() => platform.control.calls('SetShowHideSetting')).toHaveLength(1);
  await expect(save).toHaveAttribute('aria-busy', 'false');
  await save.click();
  await expect(dialog).toBeHidden();

  await openAs(elsewhere, platform, 'marisol');
  await expect(profileButton(elsewhere, 'Marisol Ibarra')).toBeVisible();
  await expect(newPost(elsewhere)).toHaveCount(0);

  await page.getByRole('button', { name: /nav-add-post$/ }).click();
  await expect(dialog).toContainText(`${JUN}Upper gardens`);
});

test('on a phone members are picked in a separate dialog, and custom CSS applies', async ({
  elsewhere,
  page,
  platform,
}) => {
  const dialog = await openSetting(page, platform);
  await page.setViewportSize(PHONE);
  await dialog.getByRole('button', { name: 'except for:' }).click();
  const picker = dialog.last();
  await expect(picker.getByRole('combobox')).toBeFocused();
  for (const name of [JUN, 'Dispatch']) {
    await picker.getByRole('combobox').fill(name);
    await picker.getByRole('option', { name }).click();
  }
  await picker.getByRole('button', { name: `Remove: ${JUN}` }).click();
  await expectAccessible(page);
  await picker.getByRole('button', { name: 'Done' }).click();
  await expect(dialog.getByRole('button', { name: 'except for: Dispatch' })).toBeFocused();

  await dialog.getByRole('textbox', { name: 'Custom CSS' }).fill('<b>opacity: 0.5</b>');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(dialog).toBeHidden();
  await openAs(elsewhere, platform, 'jun');
  await expect(newPost(elsewhere).locator('..')).toHaveCSS('opacity', '0.5');
});
