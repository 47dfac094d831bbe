import type { Page } from '@playwright/test';
import { composer, startPost, titleInput } from './composer';
import { button } from './controls';
import { JUN, openAs, profileButton, signOut } from './members';
import { roomName } from './roomForm';
import { expect, expectAccessible, test } from './test';

test.use({ expectedErrors: [/Failed to load resource|dynamically imported module/] });

/**
 * Responds as a server does once a deployment has replaced the matching scripts. Returns a function
 * that serves the new build from the next page load on.
 */
async function removeScripts(page: Page, name = '') {
  let isGone = true;
  await page.route(new RegExp(`/assets/${name}.*\\.js$`, 'i'), (route) =>
    isGone ? route.fulfill({ status: 404 }) : route.continue(),
  );
  return () =>
    page.on('request', (request) => {
      if (request.isNavigationRequest() && request.frame() === page.mainFrame()) isGone = false;
    });
}
const reloadButton = (page: Page) => page.getByRole('button', { name: 'Reload' });
const storedKeys = (page: Page) =>
  page.evaluate(() => JSON.stringify([localStorage, sessionStorage, document.cookie]));

for (const { what, script, url } of [
  { what: 'a screen', script: 'PostViews', url: '/bookmarks/0/posts' },
  { what: 'a dialog body', script: 'IframeModalBody', url: '/created/visitors' },
  { what: 'a preloaded post view', script: 'PostDetailsComponent', url: '/posts/1' },
]) {
  test(`${what} whose script is gone fails alone and offers a reload`, async ({
    page,
    platform,
  }) => {
    const updateWithNextPage = await removeScripts(page, script);
    await openAs(page, platform, 'jun', url);
    await expect(reloadButton(page)).toBeVisible();
    await expect(page.getByRole('button', { name: 'New post' }).first()).toBeVisible();
    await expectAccessible(page);
    updateWithNextPage();
    await Promise.all([page.waitForEvent('load'), reloadButton(page).click()]);
    await expect(page.getByRole('button', { name: 'New post' }).first()).toBeVisible();
    await expect(reloadButton(page)).toHaveCount(0);
  });
}

for (const script of ['CommentForm', 'PenwickEditor']) {
  test(`a comment is written on after the reload that the ${script} script needs`, async ({
    page,
    platform,
  }) => {
    const updateWithNextPage = await removeScripts(page, script);
    const thandi = platform.control.colleague('thandi');
    const { id } = thandi.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Which?</p>' });
    await openAs(page, platform, 'jun', `/posts/${id}`);
    await page.getByRole('button', { name: 'Type your comment...' }).click();
    await page.keyboard.type('Mint');
    await expect(reloadButton(page)).toBeVisible();
    await page.keyboard.type(' tea');
    await expectAccessible(page);
    updateWithNextPage();
    await reloadButton(page).click();
    await expect(page.getByRole('textbox', { name: /^Type your comment/ })).toHaveText('Mint tea');
  });
}

test('a draft and the edit of a room are open again after the reload that a new release asks for', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', '/rooms/2/details');
  await button(page, 'Edit room').first().click();
  await roomName(page).fill('High gardens');
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
  const updateWithNextPage = await removeScripts(page);
  await button(composer(page), 'Change').click();
  await expect(reloadButton(page)).toBeVisible();
  updateWithNextPage();
  await reloadButton(page).click();
  await expect(titleInput(page)).toHaveValue('Plum cake');
  await expect(roomName(page)).toHaveValue('High gardens');
  await expect(composer(page).locator(':focus')).toHaveCount(1);
});

for (const script of ['index', 'Root']) {
  test(`without the ${script} script, the page offers a reload`, async ({ page, platform }) => {
    const updateWithNextPage = await removeScripts(page, `${script}-`);
    await openAs(page, platform, 'jun');
    await expect(reloadButton(page)).toBeVisible();
    await expect(page.locator('#global-loader-container')).toHaveCSS('opacity', '0');
    updateWithNextPage();
    await reloadButton(page).click();
    await expect(profileButton(page, JUN)).toBeVisible();
  });
}

/** Lets scripts hang until the returned function is called. */
async function holdScripts(page: Page, path: RegExp) {
  await page.clock.install();
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(path, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

/** Time passes until the page says that it takes long. */
const waitLong = (page: Page) =>
  expect(async () => {
    await page.clock.fastForward(10_000);
    await expect(page.getByRole('alert')).toContainText('long', { timeout: 1000 });
  }).toPass();

for (const { what, path } of [
  { what: 'the phone shell’s script', path: /bridge\.js$/ },
  { what: 'the entry script', path: /index-.*\.js$/ },
  { what: 'the root', path: /root-.*\.js$/ },
]) {
  test(`while ${what} hangs, the page says so, and takes it when it arrives`, async ({
    page,
    platform,
  }) => {
    const release = await holdScripts(page, path);
    const opened = openAs(page, platform, 'jun');
    await waitLong(page);
    await expect(reloadButton(page)).toBeVisible();
    release();
    await opened;
    await expect(profileButton(page, JUN)).toBeVisible();
    await expect(reloadButton(page)).toBeHidden();
  });
}

test('a part whose script hangs is shown when it arrives, or reloaded with what was typed', async ({
  page,
  platform,
}) => {
  const release = await holdScripts(page, /InviteUsers.*\.js$/);
  const jun = platform.control.colleague('jun');
  const { id } = jun.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Which?</p>' });
  await openAs(page, platform, 'jun', `/posts/${id}`);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const title = page.getByRole('textbox', { name: /^Title/ });
  await title.fill('Mint tea');
  await page.getByRole('button', { name: 'Invite people' }).click();
  await waitLong(page);
  await expectAccessible(page);
  await reloadButton(page).click();
  await expect(title).toHaveValue('Mint tea');
  await page.getByRole('button', { name: 'Invite people' }).click();
  await waitLong(page);
  release();
  await expect(page.getByRole('button', { name: 'Send invitations' })).toBeVisible();
  await expect(reloadButton(page)).toHaveCount(0);
});

test('signing out needs no further script', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await profileButton(page, JUN).click();
  await page.getByRole('menuitem', { name: 'Sign out' }).press('Escape');
  await removeScripts(page);
  await signOut(page, JUN);
  await expect.poll(() => storedKeys(page)).not.toContain('session_key');
  expect(platform.control.calls('DELETE /login')).toHaveLength(1);
});

test('"Login" on the error page ends the session, even if the app stays broken', async ({
  page,
  platform,
}) => {
  await removeScripts(page, 'Root-');
  await openAs(page, platform, 'jun');
  const login = page.getByRole('button', { name: 'Login' });
  await expect(login).toBeVisible();
  await Promise.all([page.waitForEvent('load'), login.click()]);
  expect(await storedKeys(page)).not.toContain('session_key');
  await expect.poll(() => platform.control.calls('DELETE /login')).toHaveLength(1);
});

test('the client comes with the notices of its packages, icons and data', async ({
  request,
  platform,
}) => {
  const notices = await (await request.get(`${platform.url}/licenses.txt`)).text();
  const bundled = ['react-dom', 'leaflet', 'emoji-picker-element-data', 'world-atlas'];
  for (const name of [...bundled, '@fortawesome/free-solid-svg-icons']) {
    expect(notices).toMatch(new RegExp(`^${name} [\\d.]+: .+`, 'm'));
  }
});
