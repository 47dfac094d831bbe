import type { Page } from '@playwright/test';
import { KEY_DELAY, summarise, timeKeystrokes } from './keystrokes';

export const MESSAGE = '[data-message-id]';
const SENTENCE = 'And one more line, at the very end of it all.';
const SENDS = 9;
const PAUSE = 500;

const composer = (page: Page) => page.locator('.chat-input');

/** Loads every older page of the open chat. */
export async function loadWholeChat(page: Page) {
  await page.locator(MESSAGE).first().waitFor();
  await page.evaluate(async () => {
    const list = document.querySelector('main');
    while (!list?.textContent.includes('~ Showing All Messages ~')) {
      const buttons = [...(list?.querySelectorAll('button') ?? [])];
      buttons.find(({ textContent }) => textContent === 'Fetch more')?.click();
      await new Promise((next) => setTimeout(next, 50));
    }
  });
}

/** Times the keystrokes in the open chat. */
export const typeInChat = (page: Page) =>
  timeKeystrokes(composer(page), () =>
    composer(page).pressSequentially(SENTENCE, { delay: KEY_DELAY }),
  );

/** Times from Enter until the message is painted. */
export async function sendInChat(page: Page) {
  const times: number[] = [];
  for (let index = 0; index < SENDS; index++) {
    const text = `Sent at ${Date.now()}`;
    await composer(page).fill(text);
    await page.waitForTimeout(PAUSE);
    const watcher = await composer(page).evaluateHandle(watchSend, { selector: MESSAGE, text });
    await page.keyboard.press('Enter');
    times.push(await watcher.evaluate(({ time }) => time));
  }
  return summarise(times);
}

/** Runs in the page. The promise is wrapped, so that Playwright doesn't wait for it yet. */
function watchSend(area: Element, { selector, text }: { selector: string; text: string }) {
  const time = new Promise<Event>((pressed) => {
    area.ownerDocument.addEventListener('keydown', pressed, { capture: true, once: true });
  }).then(async ({ timeStamp }) => {
    do await new Promise(requestAnimationFrame);
    while (![...document.querySelectorAll(selector)].at(-1)?.textContent.includes(text));
    await new Promise((painted) => setTimeout(painted));
    return performance.now() - timeStamp;
  });
  return { time };
}
