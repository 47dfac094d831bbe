import type { Page } from '@playwright/test';
import { KEY_DELAY, timeKeystrokes } from './keystrokes';

const PARAGRAPHS = 200;
const PARAGRAPH = '<p>The <b>second flush</b> came in on Tuesday, and it smells of wet stone.</p>';
const SENTENCE = 'And one more line, typed at the very end of it all.';
/** Lets the text be reported and saved. */
const PAUSE = 400;

/** Time from pressing "New post", with its code preloaded, until the room picker is painted. */
export async function openComposer(page: Page) {
  const button = page.getByRole('button', { name: 'New post' });
  await button.hover();
  await page.waitForLoadState('networkidle');
  // The load state is reached only once, so it may not have covered the preload.
  await page.waitForTimeout(1000);
  return button.evaluate(async (element: HTMLElement) => {
    const pressed = performance.now();
    element.click();
    do await new Promise(requestAnimationFrame);
    while (!document.querySelector('#right-drawer [role=combobox]'));
    await new Promise((painted) => setTimeout(painted));
    return Math.round(performance.now() - pressed);
  });
}

/** Times the keystrokes in the open composer. */
export async function typeInLongPost(page: Page) {
  await page.getByRole('combobox', { name: 'Room' }).fill('Ideas');
  await page.getByRole('option', { name: 'Ideas' }).click();
  const editor = page.locator('#right-drawer [contenteditable=true]').first();
  await editor.click();
  await editor.evaluate((element, html) => {
    element.innerHTML = html;
  }, PARAGRAPH.repeat(PARAGRAPHS));
  await page.keyboard.press('Control+End');
  return timeKeystrokes(editor, async () => {
    for (const part of SENTENCE.split(',')) {
      await page.keyboard.type(part, { delay: KEY_DELAY });
      await page.waitForTimeout(PAUSE);
    }
  });
}
