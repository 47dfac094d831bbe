import type { Locator } from '@playwright/test';
import { encodePNG } from '../platform/demo/images/png';
import { button } from './controls';
import { openAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const textFile = (name: string) => ({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });

async function choose(
  dialog: Locator,
  files: { name: string; mimeType: string; buffer: Buffer }[],
) {
  const chooser = dialog.page().waitForEvent('filechooser');
  await button(dialog, 'Add attachment').click();
  await (await chooser).setFiles(files);
}

test('an icon is designed by keyboard, from a search that loads only what it shows', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', '/rooms/2');
  await button(page, 'Edit room').first().click();
  await button(page, 'Choose an icon').click();
  await page.getByRole('button', { name: /^(Edit|Design an) icon$/ }).click();

  const dialog = page.getByRole('dialog');
  const search = dialog.getByRole('combobox', { name: 'Search for icon by name' });
  const tiles = dialog.getByRole('option');
  await search.click();
  await expect(dialog.getByText('Search by name to find many more icons.')).toBeVisible();
  await expectAccessible(page);
  const mounted = await tiles.count();
  expect(mounted).toBeLessThan(88);
  await tiles.last().scrollIntoViewIfNeeded();
  await expect(tiles.nth(mounted)).toBeAttached();
  await search.press('Escape');
  await expect(tiles).toHaveCount(0);

  await search.fill('lemon');
  await expect(tiles).toHaveText(['lemon']);
  await search.press('ArrowDown');
  await search.press('Enter');
  await dialog.getByRole('textbox', { name: 'Background color' }).fill('fc0');
  await dialog.getByRole('combobox', { name: 'Style' }).press('Enter');
  await page.getByRole('option', { name: 'Dual Tone' }).press('Enter');
  await expect(dialog.getByRole('textbox', { name: 'Secondary color' })).toBeVisible();
  await expectAccessible(page);
  await button(dialog, 'Done').press('Enter');

  const saved = responseTo(page, 'SetSvgRoomIcon');
  await button(page, 'Save').click();
  expect((await (await saved).json()).data.setSvgRoomIcon.svgIcon).toMatchObject({
    name: 'faLemon',
    type: 'dualTone',
    backgroundColor: '#ffcc00',
  });
});

test("a chat's files upload one toast each, and a failed one says so", async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500/);
  const roomId = platform.control.colleague('jun').chatId('Saturday market');
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  await button(page, 'Attach file').click();
  const dialog = page.getByRole('dialog', { name: 'Add attachment' });

  const buffer = encodePNG(240, 80, new Uint8Array(240 * 80 * 3).fill(140));
  await choose(dialog, [{ name: 'stall.png', mimeType: 'image/png', buffer }]);
  await expect(dialog.getByAltText('stall.png')).toHaveJSProperty('naturalWidth', 240);
  await expectAccessible(page);
  await button(dialog, 'Remove stall.png').click();
  await choose(dialog, [textFile('prices.txt'), textFile('rota.txt')]);
  await expect(button(dialog, 'Upload')).toBeFocused();

  const upload = `POST /atoms/${roomId}/chat.json`;
  platform.control.fail(upload, { status: 500 });
  await page.keyboard.press('Enter');
  await expect(dialog).toHaveCount(0);
  const failed = page.getByRole('alert').filter({ hasText: 'This file could not be sent.' });
  await button(failed, 'Close').click();
  // The toasts have gone, and what is left is the message of the other file.
  await expect(page.locator('[data-message-id]').last()).toContainText(/(prices|rota)\.txt/);
  await expect(page.getByRole('status').filter({ hasText: '.txt' })).toHaveCount(0);
  expect(platform.control.calls(upload)).toHaveLength(2);
});
