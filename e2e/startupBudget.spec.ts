import type { Page } from '@playwright/test';
import { budgets, markWhenShown, requestsUntilShown } from '../scripts/budgets';
import { openAs } from './members';
import { expect, test } from './test';

/** Opens a screen and returns what was requested until the selector first matched. */
async function loadUntil(page: Page, selector: string, open: () => Promise<unknown>) {
  await markWhenShown(page, selector);
  const pending = new Set<unknown>();
  page.on('request', (request) => pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  await open();
  await page.waitForFunction(() => performance.getEntriesByName('shown').length);
  // A request is listed only once it has ended.
  await expect.poll(() => pending.size).toBe(0);
  return requestsUntilShown(page);
}

test('sign-in stays within its budget', async ({ page }) => {
  const { count, scriptBytes, listing } = await loadUntil(page, 'input', () => page.goto('/'));
  expect(scriptBytes, listing).toBeLessThanOrEqual(budgets.signIn.scriptBytes);
  expect(count, listing).toBeLessThanOrEqual(budgets.signIn.requests);
  expect(listing).not.toContain('/assets/member-');
});

test('the first post stays within its budget and does not wait for the menu', async ({
  page,
  platform,
}) => {
  // Held, or the count would depend on which response wins: the menu's icons are requests too.
  const releaseMenu = platform.control.hold('GetMyMenu');
  const post = 'a[href^="/home/posts/"]';
  const { count, scriptBytes, listing } = await loadUntil(page, post, async () => {
    await openAs(page, platform, 'ada');
    await page.waitForFunction(() => performance.getEntriesByName('shown').length);
    releaseMenu();
  });
  expect(scriptBytes, listing).toBeLessThanOrEqual(budgets.homeFeed.scriptBytes);
  expect(count, listing).toBeLessThanOrEqual(budgets.homeFeed.requests);
  expect(listing).not.toMatch(/\/assets\/(signIn|PostDetails|\S*icon-names)/);
});
