import type { Page } from '@playwright/test';

/** Runs in the page. Focuses the field and types; measures until the first rows show icons. */
async function timeTiles(field: HTMLInputElement, text: string) {
  const started = performance.now();
  field.focus();
  document.execCommand('insertText', false, text);
  let [last, slowestFrame] = [started, 0];
  for (;;) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    slowestFrame = Math.max(slowestFrame, now - last);
    last = now;
    if (now - started > 30_000) throw new Error('No icons were shown');
    const tiles = [...document.querySelectorAll('[role=option]')].slice(0, 20);
    const isReady = tiles.every(
      (tile) => tile.querySelector('svg') && tile.textContent.replaceAll('-', '').includes(text),
    );
    if (tiles.length && isReady) break;
  }
  return { time: Math.round(last - started), slowestFrame: Math.round(slowestFrame) };
}

/** Opens a room's editor and returns the button that opens the icon designer. */
export async function showDesignButton(page: Page, url: string) {
  await page.goto(`${url}/rooms/2`);
  await page.getByRole('button', { name: 'Edit room' }).first().click();
  await page.getByRole('button', { name: 'Choose an icon' }).click();
  await page.waitForLoadState('networkidle');
  return page.getByRole('button', { name: /^(Edit|Design an) icon$/ });
}

/** Times a search in the icon designer; an empty text times the suggestions. */
export const searchIcons = (page: Page, text: string) =>
  page.getByRole('combobox', { name: 'Search for icon by name' }).evaluate(timeTiles, text);
