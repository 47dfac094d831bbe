import type { Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { JUN, openAs, profileButton } from './members';
import { expect, expectAccessible, test } from './test';

/** Navigates through the global router without a page load, as legacy pages do. */
const navigateTo = (page: Page, path: string) =>
  page.evaluate((url) => {
    const router = window.OSTEL?.appRouter as {
      navigate(url: string, options: { trigger: boolean }): void;
    };
    router.navigate(url, { trigger: true });
  }, path);

/** The screen adds its search string once it has loaded. */
const SEARCH = /:\d+\/search(\?|$)/;

/** Consecutive rows need different targets, or the URL assertion would pass before navigating. */
const redirects: [path: string, end: string | RegExp][] = [
  ['/loops/12', '/rooms/12'],
  ['/loops/12/search', SEARCH],
  ['/loops/12/anything', '/rooms/12'],
  ['/folders/7/posts', '/'],
  ['/archived/5', '/rooms/5/archived'],
  ['/members/9/profiles', '/members/9/profile'],
  ['/platform', '/miniappmanagement'],
  ['/notifications/posts', '/notifications'],
  ['/search/posts', SEARCH],
  ['/rooms/5/edit', '/rooms/5/edit'],
  ['/MenuEditor/', '/MenuEditor/'],
  ['/forms', '/forms'],
  ['/languages', '/languages'],
];

test('legacy URLs redirect without adding history entries', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/loops/12/posts/34?x=1');
  await expect(page).toHaveURL('/rooms/12/posts/34');
  for (const [path, end] of redirects) {
    await navigateTo(page, path);
    await expect(page).toHaveURL(end);
  }
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL(SEARCH);
});

/** Expects a redirect to the home screen, with an alert that gives the reason. */
async function expectRedirectHome(page: Page, why: string) {
  await expect(page.getByRole('alert').filter({ hasText: why })).toBeVisible();
  await expect(page).toHaveURL('/');
}

const levels = [
  { member: 'marisol', closed: '/forms', opened: '/membermanagement', heading: /Member/ },
  { member: 'tomasz', closed: '/auditlog', opened: '/forms', heading: /Forms/ },
];

for (const { member, closed, opened, heading } of levels) {
  test(`${member} is redirected home from ${closed}, but can open ${opened}`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, member, closed);
    await expectRedirectHome(page, 'You are unauthorized to view this route. Redirected home...');
    await navigateTo(page, opened);
    await expect(page.getByRole('heading', { level: 1, name: heading })).toBeVisible();
    await expect(page).toHaveURL(opened);
    await expectAccessible(page);
    await navigateTo(page, '/xyz?a=1');
    await expectRedirectHome(page, 'Route not found: "/xyz?a=1." Redirected home.');
  });
}

test('a framed link opens on a cold start, and is notified before it closes', async ({
  page,
  platform,
}) => {
  const received: unknown[] = [];
  await page.exposeFunction('recordMessage', (data: unknown) => received.push(data));
  await page.clock.install();
  platform.control.delay('GetPlugins', 500);
  await openAs(page, platform, 'jun', '/created/harvest_calendar');
  const link = page.locator('iframe[name="brivell-link-frame"]');
  await expect(
    link.contentFrame().getByRole('heading', { name: 'Harvest calendar' }),
  ).toBeVisible();
  await page
    .frame('brivell-link-frame')
    ?.evaluate(() =>
      addEventListener('message', ({ data }) =>
        (window as never as MessageRecorder).recordMessage(data),
      ),
    );

  // The frame is removed right after the message, so pause the clock.
  await page.clock.pauseAt(Date.now() + 120_000);
  await navigateTo(page, '/support');
  await expect.poll(() => received).toEqual(['widePluginViewClosing']);
  await expect(page).toHaveURL('/created/harvest_calendar');
  await page.clock.resume();
  await expect(page).toHaveURL('/support');
  await expect(link).toHaveCount(0);

  await navigateTo(page, '/created/harvest_calendar/more');
  await expect(page.getByRole('alert')).toContainText('Route not found');
  const visits = platform.control.requests.filter(({ operation }) => /track/.test(operation));
  expect(visits).toHaveLength(1);
});

test('the phone app redirects home from a desktop-only link', async ({ page, platform }) => {
  await page.addInitScript(installFakeBridge, {});
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  await navigateTo(page, '/created/print_the_harvest_calendar');
  await expect(page.getByRole('alert')).toContainText('only available on a computer');
});

interface MessageRecorder {
  recordMessage(data: unknown): void;
}
