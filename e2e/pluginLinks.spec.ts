import type { Browser, Locator, Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { menuLink } from './controls';
import { openAs, signIn } from './members';
import { responseTo } from './operations';
import { createPlugin, deletePlugin, openPluginManager, pluginCard } from './pluginManager';
import { expect, expectAccessible, test } from './test';

/** Has fatou, but not jun. */
const onlyFor = 'Route planners';
const field = (form: Locator, name: string) => form.getByRole('textbox', { name });
const check = (form: Locator, name: string) => form.getByRole('checkbox', { name });
const showMore = (form: Locator) => form.getByRole('switch', { name: 'Show more' });
const homeFrame = (page: Page) => page.getByTitle('HomeScreen');
const feed = (page: Page) => page.getByRole('tab').first();

async function pageOf(browser: Browser, platform: Platform, username: string) {
  const page = await (await browser.newContext({ baseURL: platform.url })).newPage();
  await openAs(page, platform, username);
  return page;
}

async function choose(form: Locator, select: string, option: string) {
  await form.getByRole('combobox', { name: select }).click();
  await form.page().getByRole('option', { name: option, exact: true }).click();
}

for (const type of ['HomeScreen', 'MainPane']) {
  test(`a ${type} plugin frames a page for one group`, async ({ page, platform, browser }) => {
    await openAs(page, platform, 'ada');
    await createPlugin(page, {
      type,
      label: 'Start page',
      onlyFor,
      async fill(form) {
        await field(form, 'Homepage URL').fill(`${platform.pluginServerUrl}/?a=1#top`);
        await check(form, 'Send session').check();
        await expectAccessible(page);
      },
    });

    const jun = await pageOf(browser, platform, 'jun');
    await expect(feed(jun)).toBeVisible();
    await expect(homeFrame(jun)).toBeHidden();

    const fatou = await pageOf(browser, platform, 'fatou');
    await expect(homeFrame(fatou)).toHaveAttribute('src', /:\d+\?a=1&shared_key=\w+$/);
    const app = homeFrame(fatou).contentFrame();
    await expect(app.getByText('Hello, Fatou')).toBeVisible();
    await app.getByRole('button', { name: 'Send', exact: true }).click();
    await expect(app.getByRole('log')).toContainText('deviceInfo');
    await expect(feed(fatou)).toBeVisible({ visible: type === 'HomeScreen' });

    await deletePlugin(page, 'Start page');
    await expect(homeFrame(fatou)).toBeHidden();
  });
}

for (const url of ['http://[', 'tea']) {
  test(`a framed home page at "${url}" says that it is invalid`, async ({ page, platform }) => {
    platform.control.addPlugin('MainPane', { url });
    await openAs(page, platform, 'jun');
    await expect(page.getByText('Invalid MainPane URL')).toBeVisible();
    await expectAccessible(page);
  });
}

test('a framed home page that leads to the app does not nest', async ({ page, platform }) => {
  platform.control.addPlugin('MainPane', { url: '/nowhere' });
  await openAs(page, platform, 'jun');
  await expect(homeFrame(page).contentFrame().getByText('Invalid MainPane URL')).toBeVisible();
});

test('an outside page opens whenever its link is followed, but not on the way back', async ({
  page,
  context,
  platform,
}) => {
  await openAs(page, platform, 'ada');
  const follow = async () => {
    const opened = context.waitForEvent('page');
    await menuLink(page, 'Ferry times').click();
    await opened;
  };
  await follow();
  await menuLink(page, 'Calendar').first().click();
  await expect(page).toHaveURL('/calendar');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Open Link again' })).toBeVisible();
  await follow();
  expect(context.pages()).toHaveLength(3);
});

test('a page whose window the browser blocks opens at a press', async ({ page, platform }) => {
  await signIn(page, platform, 'ada');
  // The browser for tests has no popup blocker.
  await page.addInitScript(() => {
    const { open } = window;
    window.open = (...to) => (event?.type === 'click' ? open.apply(window, to) : null);
  });
  await page.context().route(/\/greenhouse$/, (route) => route.fulfill({ body: '' }));
  // The second is in ada's profile, which takes a request to read.
  for (const [path, url] of [
    ['ferry_times', /\/ferry.html/],
    ['my_pages', /\/greenhouse$/],
  ] as const) {
    await page.goto(`/created/${path}`);
    await expect(page.getByText('Your browser has blocked a new window.')).toBeVisible();
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Open link' }).click();
    const tab = await opened;
    await tab.waitForURL(url);
    expect(await tab.evaluate('opener')).toBeNull();
    await expect(page.getByText('This link has opened in an external window')).toBeVisible();
  }
});

test('a link with a broken alias leaves the others working', async ({ page, platform }) => {
  platform.control.addPlugin('MenuLink', { routeAlias: 7 });
  const options = { url: platform.pluginServerUrl, routeAlias: '/tea', screenType: 'wide' };
  platform.control.addPlugin('MenuLink', options);
  await openAs(page, platform, 'jun', '/tea');
  await expect(page.locator('main iframe')).toBeVisible();
});

test('a menu link gets a free route and opens for one group', async ({
  page,
  platform,
  browser,
}) => {
  await openAs(page, platform, 'ada');
  await createPlugin(page, {
    type: 'MenuLink',
    label: 'Playground!',
    onlyFor,
    async fill(form) {
      await showMore(form).uncheck();
      await form.getByRole('button', { name: 'Create plugin' }).click();
      await expect(field(form, 'Link URL'), 'a link without a target is not created').toBeFocused();
      await expect(form.getByRole('alert')).toHaveText('Please fill in this field.');

      await field(form, 'Link URL').fill('sales portal');
      await form.getByRole('button', { name: 'Create plugin' }).click();
      await expect(form.getByRole('alert')).toContainText('Enter the whole address');

      const route = field(form, 'Route');
      await expect(route).toHaveValue('/created/playground_2');
      await field(form, 'Custom label').fill('Play');
      await expect(route).toHaveValue('/created/play');
      await field(form, 'Custom label').fill('Playground!');
      await expect(route).toHaveValue('/created/playground_2');
      await field(form, 'Link URL').fill(`${platform.strangerUrl}#/rota`);
      await route.fill('Search');
      await expect(form.getByRole('alert')).toHaveText('This is a reserved system route!');
      await route.fill('created/visitors');
      await expect(form.getByRole('alert')).toContainText('already used');
      await expect(check(form, 'Is SSO link')).toBeHidden();

      await check(form, 'Send session').check();
      await form.getByRole('button', { name: 'Add param' }).press('Enter');
      await page.keyboard.press('Enter');
      await form.getByRole('button', { name: 'Remove parameter' }).first().click();
      await field(form, 'Param name').fill('who');
      await choose(form, 'User property', 'id');
      await choose(form, 'Open this link in', 'IFrame (requires https)');
      await expectAccessible(page);
      await route.fill('tea');
    },
  });

  const link = (member: Page, name: string) => member.getByRole('treeitem', { name, exact: true });
  const jun = await pageOf(browser, platform, 'jun');
  await expect(link(jun, 'Visitors')).toBeVisible();
  await expect(link(jun, 'Playground!')).toBeHidden();

  const fatou = await pageOf(browser, platform, 'fatou');
  await link(fatou, 'Playground!').click();
  await expect(fatou).toHaveURL('/tea');
  // The server is not a trusted one, so it gets no key.
  await expect(fatou.locator('main iframe')).toHaveAttribute('src', /:\d+\?who=\d+#\/rota$/);

  await deletePlugin(page, 'Playground!');
  await expect(link(fatou, 'Playground!')).toBeHidden();

  // A colleague's link, which the open list doesn't show yet.
  platform.control.addPlugin('MenuLink', { routeAlias: '/created/rota' });
  const read = responseTo(page, 'GetAllPlugins');
  await page.getByRole('button', { name: 'New link' }).click();
  await read;
  const form = page.getByRole('dialog', { name: 'New link' });
  await field(form, 'Custom label').fill('Rota');
  await expect(field(form, 'Route')).toHaveValue('/created/rota_2');
});

for (const username of ['ada', 'appsupport']) {
  test(`a sign-on link's advanced settings, as ${username}`, async ({ page, platform }) => {
    await openAs(page, platform, username);
    await openPluginManager(page, 'MenuLink');
    const card = pluginCard(page, 'Payslips');
    await card.getByRole('button', { name: /^Edit/ }).click();
    if (username === 'ada') {
      await expect(showMore(card)).toBeDisabled();
      await expect(card.getByRole('alert')).toContainText('Only support');
    } else {
      await showMore(card).check();
      await expect(check(card, 'Submit with POST')).toBeChecked();
      await expect(check(card, 'Allow on mobile')).toBeChecked();
    }
    await expect(card.getByRole('button', { name: 'Save' })).toBeHidden();
    await expectAccessible(page);
  });
}

test('a sign-on link posts the form that the plugin server prepares', async ({
  page,
  platform,
}) => {
  platform.control.addPlugin('MenuLink', {
    url: `${platform.pluginServerUrl}/payslips.json`,
    routeAlias: '/pay',
    screenType: 'wide',
    isSSOLink: true,
    submitType: 'POST',
  });
  await page.route('https://payslips.tarn-thistle.example/session', (route) =>
    route.fulfill({ contentType: 'text/plain', body: route.request().postData() ?? '' }),
  );
  await openAs(page, platform, 'jun', '/pay');
  await expect(page.locator('main iframe').contentFrame().locator('body')).toContainText(
    'user=jun&ticket=',
  );
});
