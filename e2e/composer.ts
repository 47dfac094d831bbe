import type { Locator, Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { requestAs } from './members';
import { expect } from './test';

export const composer = (page: Page) => page.locator('#right-drawer');

export const titleInput = (page: Page) => composer(page).getByRole('textbox', { name: /^Title/ });

/** Where a post opens beside its list. */
export const openedPost = (page: Page, title: string) => page.getByRole('region', { name: title });

/** The first rich-text editor. */
export const textEditor = (page: Page) => composer(page).locator('[contenteditable=true]').first();

export const publishButton = (page: Page) =>
  composer(page).getByRole('button', { name: 'Publish', exact: true });

/**
 * Chooses an option in a picker. On a phone the typing goes to the picker's own dialog. Something else may
 * happen once the list is open.
 */
export async function pick(picker: Locator, option: string, meanwhile?: () => Promise<unknown>) {
  const page = picker.page();
  // On a phone the input is inert, under a button that opens the dialog.
  const isCovered = await picker.evaluate((input) => Boolean(input.closest('[inert]')));
  await picker.click({ force: isCovered });
  await expect(page.getByRole('option').first()).toBeVisible();
  await meanwhile?.();
  await page.keyboard.type(option);
  await page.getByRole('option', { name: option }).first().click();
}

/** The form of most discussions, with a single field. */
const DISCUSSION = 3;

interface FieldInput {
  /** Of a stored field that stays. */
  formFieldId?: number;
  type?: string;
  name?: string;
  label?: { input: string };
  required?: boolean;
}

/** An administrator changes a form while somebody is filling it in. */
export async function changeForm(
  page: Page,
  platform: Platform,
  fields: FieldInput[],
  formId = DISCUSSION,
) {
  const update = 'mutation ($input: UpdateFormInput!) { updateForm(input: $input) { id } }';
  await requestAs(page, platform, 'ada', update, { input: { formId, fields } });
}

interface NewPost {
  room: string;
  /** Needed only if the room has several. */
  folder?: string;
  title?: string;
}

/** Opens the composer and chooses a destination, so that the form's fields show. */
export async function startPost(page: Page, { room, folder, title }: NewPost) {
  await page.getByRole('button', { name: 'New post' }).click();
  await pick(composer(page).getByRole('combobox', { name: 'Room' }), room);
  if (folder) await pick(composer(page).getByRole('combobox', { name: 'Folder' }), folder);
  await expect(publishButton(page)).toBeVisible();
  if (title) await composer(page).locator('input[required]').first().fill(title);
  return composer(page);
}

/** Publishes, waits until the post is open, and returns its id. */
export async function publish(page: Page) {
  await publishButton(page).click();
  await expect(publishButton(page)).toBeHidden();
  await page.waitForURL(/posts\/\d+$/);
  return Number(page.url().split('/').pop());
}

/** Pastes pictures of 60 by 40 pixels into a rich-text editor. */
export const pasteImages = (text: Locator, count: number) =>
  text.evaluate(async (area, length) => {
    const canvas = new OffscreenCanvas(60, 40);
    canvas.getContext('2d')?.fillRect(0, 0, 60, 40);
    const image = await canvas.convertToBlob();
    const clipboardData = new DataTransfer();
    for (let index = 0; index < length; index++) {
      clipboardData.items.add(new File([image], `${index}.png`, { type: image.type }));
    }
    area.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  }, count);
