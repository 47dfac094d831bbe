import { openAs } from './members';
import { createPlugin, deletePlugin } from './pluginManager';
import { expect, expectAccessible, test, watchErrors } from './test';

const PIXEL = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

test('the standard home page greets and lists featured posts', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await expect(page.getByRole('heading', { name: 'Welcome to Tarn & Thistle' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'View all' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page).toHaveURL(/featured_posts/);
});

test('an administrator builds a home page for one group', async ({ page, platform, browser }) => {
  test.slow();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const block = (name: string) => page.getByRole('group', { name });
  async function add(name: string) {
    await button('Add component').click();
    await button(name).click();
    await block(name).getByRole('button', { name: 'Edit', exact: true }).click();
  }

  await openAs(page, platform, 'ada');
  await createPlugin(page, {
    type: 'HomePage',
    label: 'Vans',
    onlyFor: 'Route planners',
    async fill() {
      await page.getByRole('switch', { name: 'Use new HomePage design' }).check();
      await add('Site builder content');
      const editor = page.getByRole('dialog', { name: 'Design editor' });
      const addBlock = (name: string) =>
        editor.getByRole('region', { name: 'Add a block' }).getByRole('button', { name }).click();
      await addBlock('Heading');
      await editor.getByRole('textbox', { name: 'Text', exact: true }).fill('Hi {{displayName}}');
      await button('Columns 1:2').click();
      await addBlock('Image');
      await editor
        .locator('input[type=file]')
        .setInputFiles({ name: 'van.png', mimeType: 'image/png', buffer: PIXEL });
      await expect(editor.getByRole('textbox', { name: 'Image URL' })).toHaveValue(/\.png/);
      await editor.getByRole('textbox', { name: 'Alternative text' }).fill('A van');
      await button('Delete').last().click();
      await button('Undo').click();
      await editor.getByRole('button', { name: 'Empty column' }).click();
      await addBlock('Text');
      await expect(editor.locator('[contenteditable=true]')).toBeVisible();
      await expectAccessible(page);
      await editor.locator('[contenteditable=true]').fill('Drive safely');
      await button('Done').click();
      await expect(editor).toBeHidden();

      await add('Rich text editor content');
      await page.locator('[contenteditable=true]').fill('Keys are in the hut');
      await button('Done').click();
      await button('Move Rich text editor content').focus();
      await page.keyboard.press('Space');
      await expect(page.locator('[data-dnd-placeholder]')).toBeAttached();
      await page.keyboard.press('ArrowUp');
      await expect(page.getByRole('button', { name: /^Move / }).first()).toHaveAccessibleName(
        /Rich/,
      );
      await page.keyboard.press('Space');
      await expect(page.locator('[data-dnd-placeholder]')).toHaveCount(0);

      await add('Site links');
      await block('Site links').getByRole('combobox').last().fill('Calendar');
      await page.getByRole('option', { name: 'Calendar', exact: true }).click();
      await button('Done').click();
    },
  });

  const reader = await browser.newPage({ baseURL: platform.url });
  const errors = watchErrors(reader);
  await openAs(reader, platform, 'fatou');
  const frame = reader.getByTitle('HomeScreen');
  await expect(frame.contentFrame().getByRole('heading')).toHaveText(/^Hi Fatou/);
  await expect(frame.contentFrame().getByText('Drive safely')).toBeVisible();
  await expect(frame.contentFrame().getByAltText('A van')).toBeVisible();
  const note = await reader.getByText('Keys are in the hut').boundingBox();
  expect(note?.y).toBeLessThan((await frame.boundingBox())?.y ?? 0);

  await deletePlugin(page, 'Vans');
  await expect(reader.getByRole('heading', { name: /^Welcome to/ })).toBeVisible();
  expect(errors).toEqual([]);
  await reader.close();
});
