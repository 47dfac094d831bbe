import type { Locator } from '@playwright/test';

/** A fast typist. */
export const KEY_DELAY = 80;

export function summarise(times: number[]) {
  const sorted = times.map(Math.round).sort((a, b) => a - b);
  return { median: sorted[sorted.length >> 1], slowest: sorted.at(-1) };
}

/** Times from each keystroke in a field until the next paint, while `type` runs. */
export async function timeKeystrokes(field: Locator, type: () => Promise<unknown>) {
  const times = await field.evaluateHandle((element) => {
    const measured: number[] = [];
    element.addEventListener('keydown', ({ timeStamp }) => {
      requestAnimationFrame(() => setTimeout(() => measured.push(performance.now() - timeStamp)));
    });
    return measured;
  });
  await type();
  return summarise(await times.jsonValue());
}
