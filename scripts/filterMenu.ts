import type { Page } from '@playwright/test';

/** Runs in the page. Measures the time from input to filtered menu, and the slowest frame. */
async function timeFilter(field: HTMLInputElement, text: string) {
  const { length: rows } = document.querySelectorAll('[role=treeitem]');
  field.focus();
  const typed = performance.now();
  document.execCommand('insertText', false, text);
  let [last, slowestFrame] = [typed, 0];
  while (document.querySelectorAll('[role=treeitem]').length >= rows) {
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    slowestFrame = Math.max(slowestFrame, now - last);
    last = now;
    if (now - typed > 30_000) throw new Error('The menu was not filtered');
  }
  return { time: Math.round(last - typed), slowestFrame: Math.round(slowestFrame) };
}

/** Types into the menu's search field and times the filtering. */
export async function filterMenu(page: Page, text: string) {
  await page.getByRole('treeitem').first().waitFor();
  await page.waitForLoadState('networkidle');
  return page.getByRole('search').locator('input').evaluate(timeFilter, text);
}
