import type { Page } from '@playwright/test';
import { button } from './controls';

export const picture = {
  name: 'picture.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"/>'),
};

export const roomName = (page: Page) => page.getByRole('textbox', { name: 'Room name' });
export const folderNames = (page: Page) => page.getByRole('textbox', { name: 'Folder name' });

export async function pickPicture(page: Page, name: string, file = picture) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(file);
}
