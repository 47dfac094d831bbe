import type { Locator, Page } from '@playwright/test';
import { button } from './controls';
import { openAs } from './members';
import { requestOf, routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
const link = (page: Page, name: string) =>
  page.getByRole('main').getByRole('link', { name, exact: true });

async function pick(page: Page, field: Locator, name: string) {
  await field.fill(name);
  await page.getByRole('option', { name }).first().click();
}

test('a member opens a collection from the menu, and a folder from it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  const release = platform.control.hold('GetRoom');
  await page.getByRole('treeitem', { name: 'Staff handbook' }).click();
  await expect(link(page, 'Lakeside news')).toBeVisible();
  await expect(link(page, 'Management round')).toBeHidden();
  release();
  await expect(link(page, 'How to')).toBeVisible();
  await expect(link(page, 'Announcements')).toBeHidden();
  // The tiles have grown by their folders, and must have made way for each other.
  const countOverlaps = () =>
    page.locator('main ul:not(ul ul) > li').evaluateAll((tiles) => {
      const boxes = tiles.map((tile) => tile.getBoundingClientRect());
      return boxes.filter((a) =>
        boxes.some((b) => a !== b && a.left === b.left && a.top <= b.top && a.bottom > b.top),
      ).length;
    });
  await expect.poll(countOverlaps).toBe(0);
  await expectAccessible(page);
  await link(page, 'Tasting notes').press('Enter');
  await expect(page).toHaveURL(/\/rooms\/12\?folder=\d+/);

  await page.goto('/collection/3');
  await expect(page.getByRole('heading', { name: 'Collection not found' })).toBeVisible();
  platform.control.fail('GetCollectionFromLegacyKey', { message: 'Down' });
  await page.goto('/collection/handbook');
  await expect(page.getByText('The collection could not be loaded.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Staff handbook' })).toBeVisible();

  // An old collection is an entry of the menu, for which a server may answer with an empty record.
  const json = { data: { getCollectionFromLegacyKey: { __typename: 'Collection', id: null } } };
  await routeOperation(page, 'GetCollectionFromLegacyKey', (route) => route.fulfill({ json }));
  await page.goto(`/collection/l${platform.control.room('Bees').id}`);
  await expect(page.getByRole('heading', { name: 'Bees' })).toBeVisible();
});

test('an administrator creates a collection while editing another', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/collections');
  const other = card(page, 'After work');
  await button(other, 'Edit collection').press('Enter');
  await expect(other.getByLabel('Collection name')).toBeFocused();
  await other.getByLabel('Collection name').fill('After hours');
  await page.getByLabel('Find a collection').fill('HAND');
  await expect(page.getByRole('main').getByRole('heading', { level: 2 })).toHaveText([
    'Staff handbook',
  ]);
  await page.getByLabel('Find a collection').clear();

  await button(page, 'New collection').click();
  const form = card(page, 'New collection');
  await expect(button(form, 'Save')).toBeDisabled();
  await form.getByLabel('Collection name').fill('Outdoors');
  await button(form, 'Choose who sees it').click();
  await expect(form.getByLabel('Show to all members')).toBeFocused();
  await pick(page, form.getByRole('combobox', { name: 'Show this collection to' }), 'All members');
  await expect(form.getByText('Nobody sees this collection yet.')).toBeHidden();
  await pick(page, form.getByRole('combobox', { name: 'except for:' }), 'Jun Hoshino');
  for (const room of ['Bees', 'Upper gardens'])
    await pick(page, form.getByRole('combobox').last(), room);
  await form.getByLabel('Hide folders: Bees').check();
  await card(page, 'Upper gardens').press('Space');
  await expect(page.locator('[data-dnd-placeholder]')).toBeAttached();
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByRole('status').filter({ hasText: 'now at position 1' })).toBeAttached();
  await page.keyboard.press('Space');
  await expect(page.locator('[data-dnd-placeholder]')).toHaveCount(0);
  await expectAccessible(page);

  platform.control.fail('createCollection', { message: 'Refused' });
  await button(form, 'Save').click();
  await expect(page.getByText('That did not work. Please try again.')).toBeVisible();
  const create = platform.control.hold('createCollection');
  const isSent = requestOf(page, 'createCollection');
  await button(form, 'Save').click();
  await isSent;
  const release = platform.control.hold('GetCollections');
  create();
  await expect(page.getByText('Saved collection')).toBeVisible();
  // By now a second press, or more text, would be lost.
  await button(form, 'Save').click({ force: true });
  await page.keyboard.type(' and indoors');
  release();
  const saved = card(page, 'Outdoors');
  await expect(button(saved, 'Edit collection')).toBeFocused();
  await page.keyboard.press('Enter');
  expect(platform.control.calls('createCollection')).toHaveLength(2);
  await saved.getByText('Show security settings').click();
  await expect(saved.getByRole('group', { name: 'Security settings' })).toContainText(
    /All members.*Jun Hoshino/,
  );
  await button(saved, 'Cancel').click();

  await expect(other.getByLabel('Collection name')).toHaveValue('After hours');
  await button(other, 'Save').press('Enter');
  await expect(button(card(page, 'After hours'), 'Edit collection')).toBeFocused();
  await button(saved, 'View collection').click();
  await expect(page.getByRole('listitem').getByRole('link')).toHaveText([
    'Upper gardens',
    'Daily notes',
    'Jobs',
    'Bees',
  ]);
});

test('a collection stays until the server has deleted it', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/collections');
  await button(page, 'New collection').click();
  await button(page, 'Cancel').click();
  await button(card(page, 'New collection'), 'Edit collection').click();
  await page.getByLabel('Collection name').fill('Unsaved');
  await button(card(page, 'Staff handbook'), 'Delete collection').click();
  platform.control.fail('DeleteCollection', { message: 'Refused' });
  await button(page, 'Delete').click();
  await expect(page.getByRole('dialog')).toContainText('Refused');
  await expect(page.locator('h2', { hasText: 'Staff handbook' })).toBeVisible();
  await button(page, 'Delete').click();
  // Its menu link goes too.
  await expect(page.getByText('Staff handbook')).toHaveCount(0);
  await expect(page.getByLabel('Collection name')).toHaveValue('Unsaved');
});

test('an uploaded icon is cropped to the chosen area', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/collections');
  const handbook = card(page, 'Staff handbook');
  await button(handbook, 'Edit collection').click();
  await button(page, 'Add image').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload file').click();
  await (await chooser).setFiles({
    name: 'halves.svg',
    mimeType: 'image/svg+xml',
    buffer: Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="1024" height="512">
        <path d="M0 0h512v512H0" fill="red"/><path d="M512 0h512v512H512" fill="blue"/>
      </svg>`,
    ),
  });

  // The area starts on the red half.
  await page.locator('.ReactCrop__crop-selection').hover();
  await expectAccessible(page);
  await page.mouse.down();
  await page.mouse.move(1200, 360, { steps: 4 });
  await page.mouse.up();
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(
    () => true,
    async (route) => {
      if (route.request().method() === 'POST') await held;
      await route.continue();
    },
  );
  await button(page, 'Crop image').click();
  // It would save the former icon.
  await button(handbook, 'Save').click();
  await expect(handbook.getByRole('alert')).toHaveText(/wait until all files have been uploaded/);
  letThrough();
  const uploaded = handbook.locator('img[src*="/uploads/"]');
  await expect(uploaded).toBeVisible();
  await button(handbook, 'Save').click();
  await expect(button(handbook, 'Edit collection')).toBeVisible();

  const stored = await uploaded.evaluate(async ({ src }: HTMLImageElement) => {
    const bitmap = await createImageBitmap(await (await fetch(src)).blob());
    const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d');
    context?.drawImage(bitmap, 0, 0);
    const colorAt = (at: number) => context?.getImageData(at, at, 1, 1).data.join();
    return [bitmap.width, bitmap.height, colorAt(4), colorAt(251)];
  });
  expect(stored).toEqual([256, 256, '0,0,255,255', '0,0,255,255']);
});
