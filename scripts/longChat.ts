import type { Page } from '@playwright/test';

export const MESSAGE = '[data-message-id]';
const SENTENCE = 'And one more line, at the very end of it all.';
const KEY_DELAY = 80;
const SENDS = 9;
const PAUSE = 500;

const composer = (page: Page) => page.locator('.chat-input');

function summarise(times: number[]) {
  const sorted = times.map(Math.round).sort((a, b) => a - b);
  return { median: sorted[sorted.length >> 1], slowest: sorted.at(-1) };
}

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

/** Times from each keystroke until the next paint. */
export async function typeInChat(page: Page) {
  const times = await composer(page).evaluateHandle((area) => {
    const measured: number[] = [];
    area.addEventListener('keydown', ({ timeStamp }) => {
      requestAnimationFrame(() => setTimeout(() => measured.push(performance.now() - timeStamp)));
    });
    return measured;
  });
  await composer(page).pressSequentially(SENTENCE, { delay: KEY_DELAY });
  return summarise(await times.jsonValue());
}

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
