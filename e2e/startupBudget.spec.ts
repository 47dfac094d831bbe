import type { Page } from '@playwright/test';
import { budgets, markWhenShown, requestsUntilShown } from '../scripts/budgets';
import { openAs } from './members';
import { expect, moveToManagedBackEnd, test } from './test';

/** Returns a function that waits until every request has ended: the browser lists it only then. */
function watchRequests(page: Page) {
  const pending = new Set<unknown>();
  page.on('request', (request) => pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  return () => expect.poll(() => pending.size).toBe(0);
}

/** Opens a screen and returns what was requested until the selector first matched. */
async function loadUntil(page: Page, selector: string, open: () => Promise<unknown>) {
  await markWhenShown(page, selector);
  const requestsToEnd = watchRequests(page);
  await open();
  await page.waitForFunction(() => performance.getEntriesByName('shown').length);
  await requestsToEnd();
  return requestsUntilShown(page);
}

test('sign-in stays within its budget', async ({ page }) => {
  const { count, scriptBytes, listing } = await loadUntil(page, 'input', () => page.goto('/'));
  expect(scriptBytes, listing).toBeLessThanOrEqual(budgets.signIn.scriptBytes);
  expect(count, listing).toBeLessThanOrEqual(budgets.signIn.requests);
  expect(listing).not.toContain('/assets/member-');
});

const POST = 'a[href^="/home/posts/"]';

/** What waits for the first list gives up after some seconds, which a busy machine may exceed. */
const waitPatiently = (page: Page) =>
  page.addInitScript(() => {
    const { setTimeout } = window;
    const patient = (run: () => void, delay = 0) => setTimeout(run, delay < 3000 ? delay : 60_000);
    Object.assign(window, { setTimeout: patient });
  });

for (const { late, isManaged } of [
  { late: 'GetMyMenu' },
  { late: 'GetPostList' },
  { late: 'GetPostList', isManaged: true },
]) {
  const where = isManaged ? 'on the managed back end' : 'on the own server';
  test(`the first post stays within its budget ${where} when ${late} is late`, async ({
    page,
    platform,
  }) => {
    if (isManaged) moveToManagedBackEnd(platform);
    await waitPatiently(page);
    const release = platform.control.hold(late);
    const { count, scriptBytes, listing } = await loadUntil(page, POST, async () => {
      await openAs(page, platform, 'ada');
      // Neither waits for the other.
      if (late === 'GetPostList') await page.getByRole('treeitem', { name: 'Home' }).waitFor();
      else await page.waitForFunction(() => performance.getEntriesByName('shown').length);
      release();
    });
    expect(scriptBytes, listing).toBeLessThanOrEqual(budgets.homeFeed.scriptBytes);
    expect(count, listing).toBeLessThanOrEqual(budgets.homeFeed.requests);
    expect(listing).not.toMatch(/\/assets\/(signIn|frame|PostDetails|\S*Tooltip|\S*icon-names)/);
  });
}

test('a post in a room needs few scripts beyond the frame', async ({ page, platform }) => {
  /** Icons are in a folder of their own. */
  const scripts = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .flatMap(({ name }) => name.match(/\/assets\/[^/]+\.js$/)?.[0] ?? []),
    );
  const text = 'Descale them on Fridays.';
  const { id, roomId } = platform.control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Kettles', text: `<p>${text}</p>` });
  const requestsToEnd = watchRequests(page);
  await openAs(page, platform, 'ada', '/support');
  await expect.poll(scripts).toContainEqual(expect.stringContaining('/frame-'));
  await requestsToEnd();
  const frame = new Set(await scripts());
  await page.goto(`/rooms/${roomId}/posts/${id}`);
  await expect(page.getByRole('article').getByText(text)).toBeVisible();
  const own = (await scripts()).filter((name) => !frame.has(name));
  // The first screens' tests know the post's code by this name.
  expect(own).toContainEqual(expect.stringContaining('/PostDetails'));
  expect(own.length, own.join('\n')).toBeLessThanOrEqual(budgets.screen.scripts);
});
