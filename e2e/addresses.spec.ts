import type { Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { JUN, openAs, profileButton } from './members';
import { expect, expectAccessible, test } from './test';

/** Follows an address inside the running client, as legacy pages do. */
const follow = (page: Page, address: string) =>
  page.evaluate((url) => {
    const router = window.OSTEL?.appRouter as {
      navigate(url: string, options: { trigger: boolean }): void;
    };
    router.navigate(url, { trigger: true });
  }, address);

/** No two neighbours end alike, or the second would seem to have arrived before it has left. */
const addresses = [
  ['/loops/12', '/rooms/12'],
  ['/loops/12/search', '/search'],
  ['/loops/12/anything', '/rooms/12'],
  ['/folders/7/posts', '/'],
  ['/archived/5', '/rooms/5/archived'],
  ['/members/9/profiles', '/members/9/profile'],
  ['/platform', '/miniappmanagement'],
  ['/notifications/posts', '/notifications'],
  ['/search/posts', '/search'],
  ['/rooms', '/rooms/new'],
  ['/rooms/5/edit', '/rooms/5/edit'],
  ['/MenuEditor/', '/MenuEditor/'],
  ['/forms', '/forms'],
  ['/languages', '/languages'],
];

test('old addresses lead to the screens of today and leave no trace in the history', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/loops/12/posts/34?x=1');
  await expect(page).toHaveURL('/rooms/12/posts/34');
  for (const [address = '', end = ''] of addresses) {
    await follow(page, address);
    await expect(page).toHaveURL(end);
  }
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await expect(page).toHaveURL('/rooms/new');
});

/** The member is home again and has been told why. */
async function expectSentHome(page: Page, why: string) {
  await expect(page.getByRole('alert').filter({ hasText: why })).toBeVisible();
  await expect(page).toHaveURL('/');
}

const levels = [
  {
    member: 'marisol',
    closed: '/forms',
    opened: ['/membermanagement', '/branding', '/menuEditor'],
  },
  { member: 'tomasz', closed: '/auditlog', opened: ['/forms'] },
];

for (const { member, closed, opened } of levels) {
  test(`${member} is sent home from ${closed}, but reaches ${opened}`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, member, closed);
    await expectSentHome(page, 'You are unauthorized to view this route. Redirected home...');
    for (const address of opened) {
      await follow(page, address);
      await expect(page).toHaveURL(address);
    }
    await expectAccessible(page);
    await follow(page, '/xyz?a=1');
    await expectSentHome(page, 'Route not found: "/xyz?a=1." Redirected home.');
  });
}

test('a link that opens in the main area is there on a cold start, and hears when it is left', async ({
  page,
  platform,
}) => {
  const heard: unknown[] = [];
  await page.exposeFunction('hear', (data: unknown) => heard.push(data));
  await page.clock.install();
  platform.control.delay('GetPlugins', 500);
  await openAs(page, platform, 'jun', '/created/harvest_calendar');
  const frame = page.frameLocator('iframe[name="brivell-link-frame"]');
  await expect(frame.getByRole('heading', { name: 'Harvest calendar' })).toBeVisible();
  await page
    .frame('brivell-link-frame')
    ?.evaluate(() =>
      addEventListener('message', ({ data }) => (window as never as Hearing).hear(data)),
    );

  // The page has only a moment to hear it, so the time stands still.
  await page.clock.pauseAt(Date.now() + 120_000);
  await follow(page, '/support');
  await expect.poll(() => heard).toEqual(['widePluginViewClosing']);
  await expect(page).toHaveURL('/created/harvest_calendar');
  await page.clock.resume();
  await expect(page).toHaveURL('/support');
  await expect(page.locator('iframe')).toHaveCount(0);

  await follow(page, '/created/harvest_calendar/more');
  await expect(page.getByRole('alert')).toContainText('Route not found');
  const visits = platform.control.requests.filter(({ operation }) => /track/.test(operation));
  expect(visits).toHaveLength(1);
});

test('the phone app leads home from a link that is meant for computers', async ({
  page,
  platform,
}) => {
  await page.addInitScript(installFakeBridge, {});
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  await follow(page, '/created/print_the_harvest_calendar');
  await expect(page.getByRole('alert')).toContainText('only available on a computer');
});

interface Hearing {
  hear(data: unknown): void;
}
