import { expect, type Locator, type Page } from '@playwright/test';

interface NewPlugin {
  type: string;
  /** The label that `pluginCard` finds it by. */
  label: string;
  /** The name of the only group or member that gets the plugin. */
  onlyFor?: string;
  /** Fills in the type's own settings. */
  fill?: (dialog: Locator) => Promise<unknown>;
}

/** Opens the manager's tab that lists this type. The page's member must be an administrator. */
export const openPluginManager = (page: Page, type?: string) =>
  page.goto(`/plugin-manager/${type === 'MenuLink' ? 'menu-links' : 'custom'}`);

/** Scroll to a card before using it, since it has no controls until it is seen. */
export const pluginCard = (page: Page, label: string) =>
  page.getByRole('article', { name: label, exact: true });

/** Limits the plugin in an open settings frame to one group or member. */
async function limitPluginTo(frame: Locator, name: string) {
  const page = frame.page();
  await frame.getByRole('switch', { name: 'Show security settings' }).check();
  await frame.getByRole('combobox', { name: 'Who can see this plugin' }).click();
  await page.getByRole('option', { name: 'Custom user and group mapping' }).click();
  await frame.getByRole('combobox', { name: 'Turn this plugin on for' }).fill(name);
  await page.getByRole('option', { name }).first().click();
  await frame.getByRole('textbox', { name: 'Custom label' }).focus();
}

/** Creates a plugin in the manager, stays there, and returns its card. */
export async function createPlugin(page: Page, { type, label, onlyFor, fill }: NewPlugin) {
  await openPluginManager(page, type);
  await page.getByRole('button', { name: /^New (link|plugin)$/ }).click();
  const dialog = page.getByRole('dialog', { name: /^New (link|plugin)$/ });
  if (type !== 'MenuLink') {
    await dialog.getByRole('combobox', { name: 'Plugin type' }).click();
    await page.getByRole('option', { name: type, exact: true }).click();
  }
  if (onlyFor) await limitPluginTo(dialog, onlyFor);
  await dialog.getByRole('textbox', { name: 'Custom label' }).fill(label);
  await fill?.(dialog);
  await dialog.getByRole('button', { name: 'Create plugin' }).click();
  const card = pluginCard(page, label);
  await card.scrollIntoViewIfNeeded();
  return card;
}

/** Deletes a plugin that the manager's open tab lists. */
export async function deletePlugin(page: Page, label: string) {
  const card = pluginCard(page, label);
  await card.scrollIntoViewIfNeeded();
  await card.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(card).toBeHidden();
}
