import type { Route } from '@playwright/test';
import { openAs } from './members';
import { createPlugin, deletePlugin } from './pluginManager';
import { expect, expectAccessible, test, watchErrors } from './test';

const UPLOAD = 'POST /v2/attachments.json';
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

test('a logo that loads late pushes nothing down', async ({ page, platform }) => {
  const logo = new Promise<Route>((hold) => void page.route('**/brand/logo.svg', hold));
  const opened = openAs(page, platform, 'jun');
  const greeting = page.locator('h1', { hasText: 'Welcome to' });
  const visibility = await greeting.evaluate((heading) => getComputedStyle(heading).visibility);
  expect(visibility).toBe('hidden');
  // A logo that never comes doesn't keep the page empty.
  await expect(greeting).toBeVisible();
  await (await logo).continue();
  await opened;
});

test('a dark background gets light text', async ({ page, platform }) => {
  platform.control.addPlugin('HomePage', {
    isNewDesign: true,
    background: { color: '#112244' },
    content: [
      { id: 'a', type: 'weather' },
      { id: 'b', type: 'richTextContent', props: { textContent: '<p>Night shift</p>' } },
      { id: 'c', type: 'featuredPosts' },
    ],
  });
  await openAs(page, platform, 'jun');
  await expect(page.getByText('Night shift', { exact: true })).toBeVisible();
  await expect(page.getByRole('link', { name: 'View all' })).toBeVisible();
  await expectAccessible(page);
});

test('links in a designed page are followed by the app', async ({ page, platform }) => {
  const suppliers = 'https://suppliers.example/';
  await page.context().route(suppliers, (route) => route.fulfill({ body: 'Suppliers' }));
  const htmlTemplate = `<p>[AppLinks]</p><a href="#rota">Down</a>
    <a href="${suppliers}" target="_blank">Suppliers</a>
    <div id="rota" style="margin-top: 2000px"><a href="/calendar" target="_blank">Rota</a></div>`;
  platform.control.addPlugin('HomePage', {
    isNewDesign: true,
    content: [{ id: 'a', type: 'builderContent', props: { htmlTemplate } }],
  });
  await openAs(page, platform, 'jun');
  const content = page.getByTitle('HomeScreen').contentFrame();
  await expect(content.locator('body')).toHaveText(/^\s*Down\s+Suppliers\s+Rota\s*$/);
  const tab = page.context().waitForEvent('page');
  await content.getByRole('link', { name: 'Suppliers' }).click();
  await expect(await tab).toHaveURL(suppliers);
  const rota = content.getByRole('link', { name: 'Rota' });
  await expect(rota).not.toBeInViewport();
  await content.getByRole('link', { name: 'Down' }).click();
  await expect(rota).toBeInViewport();
  await rota.click();
  await expect(page).toHaveURL(/\/calendar/);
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
  async function doneWaitsForUpload(start: () => Promise<unknown>) {
    const release = platform.control.hold(UPLOAD);
    const requested = page.waitForRequest(/attachments\.json/);
    await start();
    await requested;
    await button('Done').click();
    await expect(
      page.getByText('Please wait until all files have been uploaded.').last(),
    ).toBeVisible();
    await expect(button('Done')).toBeVisible();
    release();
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
      await doneWaitsForUpload(() =>
        editor
          .locator('input[type=file]')
          .setInputFiles({ name: 'van.png', mimeType: 'image/png', buffer: PIXEL }),
      );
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
      await doneWaitsForUpload(() =>
        page.locator('[contenteditable=true]').evaluate(
          (field, bytes) => {
            const clipboardData = new DataTransfer();
            clipboardData.items.add(
              new File([new Uint8Array(bytes)], 'key.png', { type: 'image/png' }),
            );
            field.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
          },
          [...PIXEL],
        ),
      );
      await expect(page.locator('[contenteditable=true] img[src*="/uploads/"]')).toBeVisible();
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
      // Saving the plugin applies a block that is still being edited.
      await page.getByRole('option', { name: 'Calendar', exact: true }).click();
    },
  });

  const reader = await browser.newPage({ baseURL: platform.url });
  const errors = watchErrors(reader);
  await openAs(reader, platform, 'fatou');
  const frame = reader.getByTitle('HomeScreen');
  await expect(frame.contentFrame().getByRole('heading')).toHaveText(/^Hi Fatou/);
  await expect(frame.contentFrame().getByText('Drive safely')).toBeVisible();
  await expect(frame.contentFrame().getByAltText('A van')).toBeVisible();
  // The other tile is above the feed.
  const calendars = reader.getByRole('main').getByRole('link', { name: 'Calendar', exact: true });
  await expect(calendars).toHaveCount(2);
  const note = await reader.getByText('Keys are in the hut').boundingBox();
  expect(note?.y).toBeLessThan((await frame.boundingBox())?.y ?? 0);

  await deletePlugin(page, 'Vans');
  await expect(reader.getByRole('heading', { name: /^Welcome to/ })).toBeVisible();
  expect(errors).toEqual([]);
  await reader.close();
});
