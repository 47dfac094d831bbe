import type { Locator, Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { announcements } from './controls';
import { openAs } from './members';
import { responseTo, routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const rows = (page: Page) =>
  page.getByRole('listitem').and(page.locator(':not([data-comment-id])'));
const post = (page: Page, title: string | RegExp) => page.getByRole('link', { name: title });
const openedPost = (page: Page, title: string | RegExp) =>
  page.getByRole('article').getByRole('heading', { name: title });
/** The scroll container of the home screen's lists. */
const panel = (page: Page) => page.getByRole('tabpanel').locator('..');
const scroll = (page: Page, to: number) =>
  panel(page).evaluate((element, offset) => element.scrollTo(0, offset), to);
const topOf = async (element: Locator) => Math.round((await element.boundingBox())?.y ?? -1);

interface Run {
  page: Page;
  platform: Platform & { control: PlatformControl };
}

/** Opens the home screen and waits until it has subscribed to new posts. */
async function openHome(run: Run, url?: string) {
  await openAs(run.page, run.platform, 'jun', url);
  await expect(rows(run.page).first()).toBeVisible();
  await expect
    .poll(() => run.platform.control.calls('PostPublishedInHomefeed'))
    .not.toHaveLength(0);
  // New posts are detected by a change in the unread counts, so wait for the initial counts.
  await expect(run.page.getByRole('button', { name: 'Mark all read' })).toBeVisible();
}

test('a member reads unread posts one by one', async ({ page, platform }) => {
  await openHome({ page, platform });
  const frost = post(page, 'Frost tonight');
  await expect(frost).toContainText('unread');
  await expectAccessible(page);

  await frost.click();
  await expect(page).toHaveURL(/\/home\/posts\/\d+$/);
  await expect(openedPost(page, 'Frost tonight')).toBeVisible();
  await expect(frost).not.toContainText('unread');

  await page.keyboard.press('ArrowDown');
  await expect(openedPost(page, 'Kiln two is back')).toBeVisible();
  await expect(post(page, 'Kiln two is back')).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await expect(openedPost(page, 'Frost tonight')).toBeVisible();
  await expect(frost).toHaveAttribute('aria-current', 'true');
});

test('a post is read by keyboard alone, and screen readers hear where they are', async ({
  page,
  platform,
}) => {
  const said = await announcements(page);
  await openHome({ page, platform });
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('main')).toBeFocused();

  const cake = post(page, 'There is cake');
  await cake.focus();
  await page.keyboard.press('Enter');
  await expect(openedPost(page, 'There is cake')).toBeVisible();
  const details = page.getByRole('region', { name: 'There is cake' });
  await expect(details).toBeFocused();
  await expect.poll(() => said.at(-1)).toMatch(/There is cake/);

  // There the arrow keys scroll.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Tab');
  await expect(details.locator(':focus')).toHaveCount(1);
  await expect(openedPost(page, 'There is cake')).toBeVisible();
  await page.goBack();
  await expect(cake).toBeFocused();

  const invitation = page.getByRole('link', { name: '1 invitation to answer' });
  await invitation.press('Enter');
  await expect(page.locator('[role=region]:focus').getByRole('article')).toBeVisible();
  await page.goBack();
  await expect(invitation).toBeFocused();
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 400, height: 800 }, hasTouch: true });

  test('a post replaces the list, and going back restores it', async ({ page, platform }) => {
    await openHome({ page, platform });
    await scroll(page, 1500);
    const row = post(page, 'First flush, first cup');
    await row.tap();
    await expect(openedPost(page, 'First flush, first cup')).toBeInViewport();
    await expect(row).not.toBeInViewport();
    await page.getByRole('button', { name: 'Back to the list' }).tap();
    await expect(row).toBeInViewport();
    await expectAccessible(page);
  });
});

test('a colleague’s post appears live without shifting the visible rows', async ({
  page,
  platform,
}) => {
  const run = { page, platform };
  const publish = (title: string) =>
    platform.control.colleague('greta').publishPost({ room: 'Glassworks', title });
  await openHome(run);
  publish('Kiln three is warm');
  await expect(rows(page).first()).toContainText('Kiln three is warm');

  await scroll(page, 1500);
  const row = post(page, 'First flush, first cup');
  await expect(row).toBeInViewport();
  // Wait for the header to collapse, which shifts the list and shows the floating button.
  await expect(page.getByRole('button', { name: 'Personalize' }).nth(1)).toBeInViewport();
  const offset = await topOf(row);
  publish('Kiln four is warm');
  // The list grows above the viewport.
  await expect.poll(() => panel(page).evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(1500);
  expect(await topOf(row)).toBe(offset);
  await scroll(page, 0);
  await expect(rows(page).first()).toContainText('Kiln four is warm');
});

test('the feed shows both of two posts within a second', async ({ page, platform }) => {
  await openHome({ page, platform });
  // Without new unread counts, only the feed's own signal can trigger the refetch.
  platform.control.hold('GetCountForRoom');
  for (const title of ['Kiln three', 'Kiln four']) {
    const refetched = responseTo(page, 'GetPostList');
    platform.control.colleague('greta').publishPost({ room: 'Glassworks', title });
    await refetched;
  }
  await expect(rows(page)).toContainText(['Kiln four', 'Kiln three']);
});

test('the open inbox shows all of three posts 1.5 seconds apart, and drops a deleted one', async ({
  page,
  platform,
}) => {
  const greta = platform.control.colleague('greta');
  await openAs(page, platform, 'jun', '/notifications/?type=priority');
  await expect(post(page, 'Kiln two is back')).toBeVisible();
  await expect.poll(() => platform.control.calls('NotificationListHasNewPost')).not.toHaveLength(0);
  for (const [index, title] of ['Kiln three', 'Kiln four', 'Kiln five'].entries()) {
    // The gap is the scenario under test, not a wait for the page.
    if (index) await page.waitForTimeout(1500);
    greta.publishPost({ room: 'Glassworks', title });
  }
  await expect(rows(page)).toContainText(['Kiln five', 'Kiln four', 'Kiln three']);

  const { id } = greta.publishPost({ room: 'Glassworks', title: 'Kiln six' });
  await expect(post(page, 'Kiln six')).toBeVisible();
  greta.deletePost(id);
  await expect(post(page, 'Kiln six')).toHaveCount(0);
});

test('the unread filter shows only unread posts, and "mark all read" empties it', async ({
  page,
  platform,
}) => {
  const said = await announcements(page);
  await openHome({ page, platform });
  await page.getByRole('switch', { name: 'Only unread' }).click();
  await expect(page).toHaveURL('/?unread=1');
  await expect(page.getByPlaceholder('Filter')).toHaveCount(0);
  await expect(rows(page).first()).toBeVisible();
  await expect(rows(page).filter({ hasNotText: 'unread' })).toHaveCount(0);

  // The open post stays in the list, so the arrow keys can move on from it.
  await post(page, 'There is cake').click();
  await expect(openedPost(page, 'There is cake')).toBeVisible();
  await page.keyboard.press('ArrowDown');
  await expect(openedPost(page, 'Frost tonight')).toBeVisible();
  await expect(post(page, 'There is cake')).toHaveCount(0);

  await page.getByRole('button', { name: 'Mark all read' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Mark all read' })).toHaveCount(0);
  await expect.poll(() => said).toContain('Everything here is marked as read.');
  await expect(rows(page)).toHaveCount(1);
  // The focus stays close to where it was, on something with a short name.
  await expect(page.locator(':focus')).toHaveAccessibleName('Home');
  await page.getByRole('switch', { name: 'Only unread' }).click();
  await expect(post(page, 'There is cake')).not.toContainText('unread');
  await expect(post(page, 'Kiln two is back')).not.toContainText('unread');
});

test('a text filter narrows the feed, and clearing it applies immediately', async ({
  page,
  platform,
}) => {
  await openHome({ page, platform });
  await page.getByPlaceholder('Filter').fill('kiln two');
  await expect(page).toHaveURL('/?q=kiln+two');
  await expect(post(page, 'Kiln two is back')).toBeVisible();
  await expect(post(page, 'There is cake')).toHaveCount(0);
  await expect(page.getByRole('switch', { name: 'Only unread' })).toHaveCount(0);
  // Crossing the phone breakpoint, as turning a phone does, keeps the filter.
  await page.setViewportSize({ width: 400, height: 800 });
  await expect(page.getByRole('separator', { name: /list/i })).toBeHidden();
  await expect(page.getByPlaceholder('Filter')).toHaveValue('kiln two');
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page).toHaveURL('/');
  await expect(post(page, 'There is cake')).toBeVisible();
});

test('a notification opens its post next to the list', async ({ page, platform }) => {
  await openHome({ page, platform });
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await expect(page).toHaveURL('/notifications/?type=priority');
  await expect(page.getByRole('tab', { name: 'Notifications', selected: true })).toBeVisible();
  await expectAccessible(page);
  await post(page, 'Kiln two is back').click();
  await expect(page).toHaveURL(/\/notifications\/posts\/\d+$/);
  await expect(openedPost(page, 'Kiln two is back')).toBeVisible();
  await expect(post(page, 'Kiln two is back')).not.toContainText('unread');

  // A notification that arrives while the other tab is active shows after switching back.
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByPlaceholder('Filter')).toBeVisible();
  platform.control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln three' });
  await page.getByRole('tab', { name: 'Notifications' }).click();
  await expect(rows(page).first()).toContainText(/Kiln three.*a room you follow/);
});

test.describe('when requests fail', () => {
  test.use({ expectedErrors: [/Failed to load resource|GraphQL|rejected|Internal/i] });

  test('loaded posts stay, and the next page can be retried', async ({ page, platform }) => {
    const run = { page, platform };
    await openHome(run);
    const end = () => panel(page).evaluate((element) => element.scrollTo(0, element.scrollHeight));
    const height = () => panel(page).evaluate(({ scrollHeight }) => scrollHeight);
    const requestsWith = (text: string) =>
      platform.control
        .calls('GetPostList')
        .filter(({ variables }) => JSON.stringify(variables).includes(text));
    const laterPages = () => requestsWith('cursor');
    const first = await height();
    await end();
    await expect.poll(height).toBeGreaterThan(first + 1000);

    // The list beside the feed must not take the failure.
    await expect.poll(() => requestsWith('featuredPosts')).toHaveLength(1);
    platform.control.fail('GetPostList');
    await scroll(page, 0);
    await end();
    const again = page.getByRole('button', { name: 'Try again' });
    await expect(again).toBeVisible();
    await scroll(page, 0);
    await end();
    await expect(again).toBeVisible();
    expect(laterPages()).toHaveLength(2);
    await expectAccessible(page);
    await again.click();
    await expect(again).toHaveCount(0);
    await expect.poll(laterPages).toHaveLength(3);
  });

  test('a failed feed and a failed "mark all read" can be retried', async ({ page, platform }) => {
    // Fail every request: the list reuses the prefetch only while it is in flight, so there may be
    // two.
    const repair = await routeOperation(page, 'GetPostList', (route) =>
      route.fulfill({ json: { errors: [{ message: 'rejected' }] } }),
    );
    await openAs(page, platform, 'jun');
    const again = page.getByRole('button', { name: 'Try again' });
    await expect(again).toBeVisible();
    await repair();
    await again.click();
    await expect(rows(page).first()).toBeVisible();

    platform.control.fail('MarkAllRead');
    const markAllRead = page.getByRole('button', { name: 'Mark all read' });
    await markAllRead.click();
    await expect(page.getByRole('alert')).toHaveText(/That did not work/);
    await expect(rows(page).first()).toContainText('unread');
    await markAllRead.click();
    await expect(markAllRead).toHaveCount(0);
  });
});
