import type { Page } from '@playwright/test';
import { ADA, JUN, openAs, profileButton } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const MINUTE = 60_000;

const drawer = (page: Page) => page.locator('#right-drawer');
const edge = (page: Page, name: string) => page.getByRole('separator', { name });
const widthOf = async (page: Page, selector: string) =>
  Math.round((await page.locator(selector).boundingBox())?.width ?? 0);

/** Drags a resize handle to an x position. */
async function drag(page: Page, name: string, toX: number) {
  const grip = await edge(page, name).locator('> *').boundingBox();
  if (!grip) throw new Error(`No resize handle found for "${name}"`);
  await page.mouse.move(grip.x + grip.width / 2, grip.y + grip.height / 2);
  await page.mouse.down();
  await page.mouse.move(toX, grip.y, { steps: 4 });
  await page.mouse.up();
}

test('the right drawer takes and restores focus, and remembers its width', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  const opener = page.getByRole('button', { name: 'New post' });
  const panel = drawer(page).getByRole('region', { name: 'New post' });
  await opener.press('Enter');
  await expect(panel).toBeFocused();
  await expect.poll(() => widthOf(page, '#right-drawer')).toBe(650);
  await expectAccessible(page);

  await drag(page, 'Width of the panel', 100);
  await expect.poll(() => widthOf(page, '#right-drawer')).toBe(900);
  await panel.getByRole('button', { name: 'Close' }).press('Enter');
  await expect(opener).toBeFocused();
  await expect(drawer(page)).toBeHidden();

  await page.reload();
  await opener.click();
  await expect.poll(() => widthOf(page, '#right-drawer')).toBe(900);
  await page.getByRole('button', { name: 'Invite people' }).click();
  await expect.poll(() => widthOf(page, '#right-drawer')).toBe(466);
  await expect(edge(page, 'Width of the panel')).toHaveCount(0);

  await opener.click();
  await page.setViewportSize({ width: 700, height: 800 });
  await expect(panel.getByRole('button', { name: 'Close' })).toBeInViewport();
});

test('a member who only types is online', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  expect(platform.control.calls('NotifyUserIsOnline')).toHaveLength(0);
  await page.keyboard.press('a');
  await expect.poll(() => platform.control.calls('NotifyUserIsOnline').length).toBe(1);
});

test('the main area resizes with the menu', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await expect.poll(() => widthOf(page, 'main')).toBe(1300 - 320);
  await drag(page, 'Width of the menu', 450);
  await edge(page, 'Width of the menu').press('ArrowRight');
  const chosen = Number(await edge(page, 'Width of the menu').getAttribute('aria-valuenow'));
  expect(chosen).toBeGreaterThan(450);
  await page.reload();
  await expect.poll(() => widthOf(page, 'main')).toBe(1300 - chosen);

  for (const width of [600, 200]) {
    await edge(page, 'Width of the menu').locator('> *').dblclick();
    await expect.poll(() => widthOf(page, 'main')).toBe(1300 - width);
  }

  await page.setViewportSize({ width: 1000, height: 800 });
  await expect.poll(() => widthOf(page, 'main')).toBe(1000);
});

const themeEditing = (page: Page) => page.getByRole('button', { name: 'Choose what members see' });
const backEnd = (page: Page) => page.getByRole('button', { name: 'Use the managed back end' });

for (const { username, toggles } of [
  { username: 'tomasz', toggles: [0, 0] },
  { username: 'ada', toggles: [1, 0] },
  { username: 'appsupport', toggles: [1, 1] },
]) {
  test(`${username} sees only the toggles they may use`, async ({ page, platform }) => {
    platform.control.settings({ graphql_settings: { appSyncAvailable: true } });
    await openAs(page, platform, username);
    await expect(page.getByRole('treeitem', { name: /^Home/ })).toBeVisible();
    await expect(themeEditing(page)).toHaveCount(toggles[0] ?? 0);
    await expect(backEnd(page)).toHaveCount(toggles[1] ?? 0);
    await page.setViewportSize({ width: 1000, height: 800 });
    await expect(themeEditing(page)).toHaveCount(0);
  });
}

test('a failed switch to the managed back end changes nothing', async ({ page, platform }) => {
  platform.control.settings({ graphql_settings: { appSyncAvailable: true } });
  await openAs(page, platform, 'appsupport');
  platform.control.fail('TurnOnAppSync');
  await backEnd(page).click();
  await expect(page.getByRole('alert')).toHaveText(/That did not work/);
  await expect(backEnd(page)).toHaveAttribute('aria-pressed', 'false');
  expect(platform.control.calls('GET /app_settings.json')).toHaveLength(1);
});

test('an idle member is signed out unless they choose to stay', async ({ page, platform }) => {
  platform.control.settings({ auto_logout: true });
  await page.clock.install();
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  const question = page.getByRole('dialog');

  await page.clock.fastForward(28 * MINUTE);
  await page.keyboard.press('Shift');
  await page.clock.fastForward(28 * MINUTE);
  await expect(question).toHaveCount(0);
  await page.clock.fastForward(MINUTE);
  await question.getByRole('button', { name: 'Stay signed in' }).click();
  await expect(question).toHaveCount(0);

  await page.clock.fastForward(29 * MINUTE);
  await expect(question).toBeVisible();
  await page.clock.fastForward(MINUTE);
  await page.clock.runFor(3000);
  await expect(page.getByPlaceholder('User name or e-mail')).toBeVisible();
});

test('a member who is active in one tab stays signed in', async ({ page, platform, context }) => {
  platform.control.settings({ auto_logout: true });
  await context.clock.install();
  const other = await context.newPage();
  await openAs(page, platform, 'jun');
  await other.goto('/');
  for (const tab of [page, other]) await expect(profileButton(tab, JUN)).toBeVisible();

  await context.clock.fastForward(28 * MINUTE);
  await page.keyboard.press('Shift');
  await context.clock.fastForward(28 * MINUTE);
  await expect(other.getByRole('dialog')).toHaveCount(0);

  await context.clock.fastForward(MINUTE);
  await expect(other.getByRole('button', { name: 'Stay signed in' })).toBeVisible();
  await page.getByRole('button', { name: 'Stay signed in' }).click();
  await expect(other.getByRole('dialog')).toHaveCount(0);
});

test.describe('when startup requests fail', () => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  test('the layout renders and lists what failed to load', async ({ page, platform }) => {
    const missing = {
      GetMyMenu: 'the menu',
      GetPlugins: 'links and plugins',
      GetAllMyUnreadNotifications: 'unread counts',
      getOnlineUsers: 'who is online',
      GetShowHideSettings: 'display settings',
      GetClientSettings: 'your settings',
      GetManagers: 'accounts you manage',
    };
    const repair = await routeOperation(page, Object.keys(missing), (route) => route.abort());
    await openAs(page, platform, 'jun');
    const notice = page.getByRole('status').filter({ hasText: 'Could not be loaded' });
    for (const name of Object.values(missing)) {
      await expect(notice).toContainText(name);
    }
    await expect(profileButton(page, JUN)).toBeVisible();
    await expectAccessible(page);

    await repair();
    await notice.getByRole('button', { name: 'Try again' }).click();
    await expect(notice).toHaveCount(0);
    await expect(page.getByRole('treeitem', { name: /^Home/ })).toBeVisible();
  });

  test("an error page shows if the member's settings fail to load", async ({ page, platform }) => {
    platform.control.fail('GetMySettings', { message: 'No' });
    await openAs(page, platform, 'jun');
    await expect(page.getByText(/^No user settings\. Please contact \S+@\S+\.$/)).toBeVisible();
    await page.getByRole('button', { name: 'Reload' }).click();
    await expect(profileButton(page, JUN)).toBeVisible();
  });
});

test('changes missed while the socket was down appear after reconnecting', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  const rooms = page.getByRole('treeitem');
  await expect(page.getByRole('treeitem', { name: /^Home/ })).toBeVisible();
  // Wait for the subscriptions, so that there is a socket to drop.
  await expect.poll(() => platform.control.calls('MenuUpdates')).toHaveLength(2);
  const before = await rooms.count();
  platform.control.dropSockets();
  platform.control.addRooms('jun', 3);
  await expect.poll(() => rooms.count()).toBeGreaterThan(before);
});

test('navigating away closes an open dialog', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/calendar');
  await page.getByRole('treeitem', { name: 'Tasks' }).click();
  await expect(page.getByRole('treeitem', { name: 'Tasks' })).toHaveAttribute('aria-current');
  await themeEditing(page).click();
  await page.getByRole('button', { name: /nav-search$/ }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/calendar');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('follows an OAuth redirect, elsewhere only if the member agrees and without the session keys', async ({
  page,
  platform,
}) => {
  const visited: string[] = [];
  await page.route('**/authorise?*', (route) => {
    visited.push(route.request().url());
    return route.fulfill({ contentType: 'text/html', body: 'Authorised' });
  });
  for (const server of [platform.url, 'http://elsewhere.example']) {
    await page
      .context()
      .addCookies([
        { name: 'tmp-oauth2-redirect', value: `${server}/authorise?client=7`, url: platform.url },
      ]);
    await openAs(page, platform, 'ada');
    if (server !== platform.url) {
      await expect(page.getByRole('dialog')).toContainText('send you on to elsewhere.example');
      await page.getByRole('button', { name: 'Continue' }).click();
    }
    await expect(page.getByText('Authorised')).toBeVisible();
  }
  expect(visited[0]).toMatch(/\/authorise\?client=7&shared_key=\w+&session_key=\w+$/);
  expect(visited[1]).toBe('http://elsewhere.example/authorise?client=7');
  await openAs(page, platform, 'ada');
  await expect(profileButton(page, ADA)).toBeVisible();
});

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 400, height: 800 } });

  test('an edge swipe opens the menu instead of going back', async ({ page, platform }) => {
    await openAs(page, platform, 'jun', '/calendar');
    await expect(profileButton(page, JUN)).toBeVisible();
    const fingers = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
      fingers.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: xs.map((x) => ({ x, y: 400 })),
      });
    await touch('touchStart', 4);
    for (const x of [40, 120, 200, 280]) await touch('touchMove', x);
    await touch('touchEnd');
    await expect(page.getByRole('treeitem', { name: /^Calendar/ })).toBeInViewport();
  });
});
