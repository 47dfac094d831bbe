import type { Locator, Page } from '@playwright/test';
import { openAs, sessionOf } from './members';
import { expect, expectAccessible, test } from './test';

const PLAYGROUND = '/created/playground';
const playground = (page: Page) => page.locator('main iframe').first().contentFrame();
const appOf = (page: Page) => playground(page).locator('body');
const replies = (app: Locator) => app.getByRole('log').locator('pre');
const lastReply = (app: Locator) => replies(app).first();

async function send(app: Locator, message: unknown) {
  await app.getByRole('textbox', { name: 'Message' }).fill(JSON.stringify(message));
  await app.getByRole('button', { name: 'Send', exact: true }).click();
}

const setItem = (namespaceId: string, name: string) => ({
  action: 'setItem',
  namespaceId,
  name,
  value: [1],
});
const stored = (page: Page, key: string) => page.evaluate((key) => localStorage.getItem(key), key);

/** Messages are handled in order, so all earlier ones have been by the time this one is answered. */
async function roundTrip(app: Locator) {
  await send(app, { action: 'getDeviceInfo', plugin: 'sync' });
  await expect(lastReply(app)).toContainText('"plugin":"sync"');
}

async function openedBy(page: Page, action: () => Promise<unknown>) {
  const [opened] = await Promise.all([page.context().waitForEvent('page'), action()]);
  await opened.waitForURL(/^(http|blob)/);
  const url = opened.url();
  await opened.close();
  return url;
}

test('a framed app gets answers, but not the app’s own storage', async ({ page, platform }) => {
  const warnings: string[] = [];
  page.on('console', (message) => message.type() === 'warning' && warnings.push(message.text()));
  await openAs(page, platform, 'fatou', PLAYGROUND);
  const app = appOf(page);
  await expect(app).toContainText('Hello, Fatou');
  await expectAccessible(page);

  await send(app, { action: 'getItem', namespaceId: 'tea', name: 'cups' });
  await expect(lastReply(app)).toContainText('"key":"tea-cups","value":null');
  await send(app, setItem('tea', 'cups'));
  await expect(lastReply(app)).toContainText('Value set for tea-cups');
  await send(app, { action: 'getItem', namespaceId: 'tea', name: 'cups' });
  await expect(lastReply(app)).toContainText('"value":[1]');

  for (const message of [
    setItem('sidebar', 'width'),
    setItem('tmp', 'oauth2-redirect'),
    setItem('tmp', 'info_message'),
    { action: 'getItem', namespaceId: 'graphql', name: 'cache' },
    { ...setItem('tea', 'pots'), source: 'react-devtools-bridge' },
    { action: 'heightChange' },
    { action: 'changeUrl' },
    { action: 'changeUrl', url: '/logout' },
    { action: 'changeUrl', url: { pathname: '/Logout/' } },
    { action: 'changeUrl', url: { pathname: PLAYGROUND, search: { charAt: 1 } } },
    { action: 'constructor' },
    null,
  ]) {
    await send(app, message);
  }
  await app.evaluate(() => {
    const value = 'x'.repeat(1_000_000);
    for (const name of '123456') {
      parent.postMessage({ action: 'setItem', namespaceId: 'flood', name, value }, '*');
    }
  });
  await roundTrip(app);
  await expect(lastReply(app)).toContainText('"device":"DESKTOP","isNative":false');
  // Three of the six large values were stored, which leaves room for the app.
  await expect(replies(app)).toHaveCount(7);
  expect(await stored(page, 'sidebar-width')).not.toBe('[1]');
  expect(warnings.join()).toContain('heightChange in qFrame has not been implemented yet.');
});

test('only pages that the app opened are heard', async ({ page, platform }) => {
  await openAs(page, platform, 'fatou', PLAYGROUND);
  const app = appOf(page);
  await expect(app).toContainText('Hello');

  // The app's own window, and an iframe that is on the trusted origin but was not registered.
  await page.evaluate((message) => postMessage(message, '*'), setItem('tea', 'own'));
  await page.evaluate((src) => {
    const frame = Object.assign(document.createElement('iframe'), { src, id: 'intruder' });
    document.body.append(frame);
  }, platform.pluginServerUrl);
  const intruder = page.locator('#intruder').contentFrame().locator('body');
  await expect(intruder).toContainText('Hello');
  await intruder.evaluate((_, message) => parent.postMessage(message, '*'), setItem('tea', 'new'));

  // The registered iframe, after it has moved to another site.
  const moveTo = (url: string) => app.evaluate((_, url) => location.assign(url), url);
  await moveTo(platform.strangerUrl);
  await expect(app).toContainText('Hello, stranger');
  await send(app, setItem('tea', 'moved'));
  const { shared_key } = await sessionOf(page, platform, 'fatou');
  await moveTo(`${platform.pluginServerUrl}?shared_key=${shared_key}`);
  await expect(app).toContainText('Hello, Fatou');
  await roundTrip(app);

  for (const name of ['own', 'new', 'moved']) expect(await stored(page, `tea-${name}`)).toBeNull();
  await expect(replies(intruder)).toHaveCount(0);
});

test('links and files open without exposing the session', async ({ page, platform }) => {
  const { pluginServerUrl, strangerUrl } = platform;
  await openAs(page, platform, 'fatou', PLAYGROUND);
  const app = appOf(page);
  const open = (href: string) => () =>
    send(app, { action: 'bridgeway.InAppBrowser.open', href, addAuthParams: true });
  const openFile = (type: string) => () =>
    send(app, { action: 'openSystemFile', arraybuffer: '<p>Tea', type, file_name: '../tea.html' });

  expect(await openedBy(page, open(`${pluginServerUrl}/?z=a b&a=1#top`))).toMatch(
    /\/\?a=1&session_key=\w+&shared_key=\w+&z=a%20b$/,
  );
  expect(await openedBy(page, open(strangerUrl))).toBe(`${strangerUrl}/?`);
  expect(await openedBy(page, openFile('text/plain'))).toMatch(/^blob:/);

  await open('javascript:alert(1)')();
  await open(`${platform.url}/logout`)();
  for (const type of ['text/html', 'image/svg+xml', 'audio/x+xml', 'text/plain,text/html']) {
    const [download] = await Promise.all([page.waitForEvent('download'), openFile(type)()]);
    expect(download.suggestedFilename()).toBe('tea.html');
  }
  expect(page.context().pages()).toHaveLength(1);
});

test('a link that the browser blocks is offered in a toast', async ({ page, platform }) => {
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await openAs(page, platform, 'fatou', PLAYGROUND);
  await send(appOf(page), { action: 'bridgeway.InAppBrowser.open', href: platform.strangerUrl });
  const link = page.getByRole('link', { name: 'Open link' });
  expect(await openedBy(page, () => link.click())).toBe(`${platform.strangerUrl}/?`);
  await expect(link).toBeHidden();
});

test('a framed app opens posts, the composer and URLs', async ({ page, platform }) => {
  const ada = platform.control.colleague('ada');
  const post = (title: string) => ada.publishPost({ room: 'Lakeside news', title, text: title });
  const [kept, deleted] = [post('Kettle found'), post('Kettle lost')];
  ada.deletePost(deleted.id);
  await openAs(page, platform, 'fatou', `${PLAYGROUND}?a=1`);
  const app = appOf(page);

  await send(app, { action: 'changeHash', value: 'mint' });
  await expect(page).toHaveURL(`${PLAYGROUND}#mint`);

  await send(app, { action: 'openModalPost', value: 'tea' });
  await send(app, { action: 'openModalPost', value: deleted.id });
  await expect(page.getByRole('alert')).toHaveText([
    'The value is not a post id',
    'Post has been deleted',
  ]);
  await send(app, { action: 'openModalPost', value: String(kept.id) });
  await expect(page.getByRole('dialog')).toContainText('Kettle found');
  await page.keyboard.press('Escape');

  await send(app, { action: 'changeUrl', url: '/search' });
  // The screen has loaded once it has completed its address.
  await expect(page).toHaveURL(/\/search\?/);
  await page.goBack();

  await send(app, {
    action: 'privateMessages.loadInMember',
    sendingTo: [{ user_id: 1, display_user_name: 'Ada O.' }, null],
    title: 'Tea at four?',
    body: '<p onclick="alert(1)">The kettle is on.</p>',
  });
  await expect(page.getByText('Ada O.', { exact: true })).toBeVisible();
  await expect(page.getByRole('textbox', { name: /title/i })).toHaveValue('Tea at four?');
  const editor = page.getByRole('textbox', { name: 'Text' });
  await expect(editor.getByText('The kettle is on.')).not.toHaveAttribute('onclick');
});

test('a full-screen link’s navigation adds one history entry', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/created/visitors');
  const framed = page.getByRole('dialog').locator('iframe').contentFrame().locator('body');
  await expect(framed).toContainText('Visitors');
  await framed.evaluate(() => parent.postMessage({ action: 'changeUrl', url: '/tasks' }, '*'));
  await expect(page).toHaveURL('/tasks');
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL('/created/visitors');
});

for (const place of ['iframe', 'window']) {
  test(`a course in its ${place} unlocks the lesson’s answer`, async ({ page, platform }) => {
    await openAs(page, platform, 'zeynep', '/mytraining');
    await page.getByRole('link', { name: 'New here?' }).press('Enter');
    await page.getByText('Your first pot').click();
    const locked = page.getByRole('button', { name: 'Please complete required material' });
    await expect(locked).toBeVisible();

    let course = page.getByTitle('scormIframe').contentFrame().locator('body');
    if (place === 'window') {
      const popup = page.waitForEvent('popup');
      await page.getByRole('button', { name: /window/i }).click();
      course = (await popup).locator('body');
    }
    await expect(course).toContainText('Taking part');
    await course.evaluate(() =>
      (window.opener ?? parent).postMessage({ action: 'triggerTrainingComplete' }, '*'),
    );
    await expect(locked).toBeHidden();
  });
}

test('the login redirect leads to trusted servers only', async ({ page, platform }) => {
  const redirectTo = (url: string) => `/login/0/plugins/7/?redirect_url=${encodeURIComponent(url)}`;
  await openAs(page, platform, 'jun', redirectTo(platform.strangerUrl));
  await page.waitForLoadState('networkidle');
  await expect(page).toHaveURL(redirectTo(platform.strangerUrl));
  await page.goto(redirectTo(`${platform.pluginServerUrl}/?from=app`), { waitUntil: 'commit' });
  await expect(page).toHaveURL(`${platform.pluginServerUrl}/?from=app`);
});
