import type { Page } from '@playwright/test';
import { confirm, menuLink } from './controls';
import { ADA, expireSession, JUN, openAs, profileButton, signOut } from './members';
import { expect, expectAccessible, test } from './test';

const nameField = (page: Page) => page.getByPlaceholder('User name or e-mail');

async function signIn(page: Page, username: string, name: string) {
  await nameField(page).fill(username);
  await page.getByPlaceholder('Password').fill(username);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(profileButton(page, name)).toBeVisible();
}

for (const prefer_session_storage of [0, 1]) {
  test(`signing out ends the member's other tabs, prefer_session_storage ${prefer_session_storage}`, async ({
    page,
    context,
    platform,
  }) => {
    platform.control.settings({ prefer_session_storage });
    const [ownSession, colleague] = [await context.newPage(), await context.newPage()];
    for (const tab of [ownSession, colleague]) {
      await tab.goto('/');
      await expect(nameField(tab)).toBeVisible();
    }
    await openAs(page, platform, 'ada');
    const sameSession = await context.newPage();
    await sameSession.goto('/');
    await expect(profileButton(page, ADA)).toBeVisible();
    await expect(profileButton(sameSession, ADA)).toBeVisible();
    await signIn(ownSession, 'ada', ADA);
    await signIn(colleague, 'jun', JUN);

    await signOut(page, ADA);
    for (const tab of [page, sameSession, ownSession]) await expect(nameField(tab)).toBeVisible();
    await expect.poll(() => platform.control.calls('DELETE /login')).toHaveLength(2);
    await expect(profileButton(colleague, JUN)).toBeVisible();
    await colleague.reload();
    await expect(profileButton(colleague, JUN)).toBeVisible();
  });
}

test('a tab with a half-written comment goes on there after a sign-out in another one', async ({
  page,
  context,
  platform,
}) => {
  const { id } = platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Tea' });
  await openAs(page, platform, 'ada', `/home/posts/${id}`);
  await page.getByRole('button', { name: 'Type your comment...' }).click();
  const comment = page.getByRole('textbox', { name: /^Type your/ });
  await comment.pressSequentially('Mint');
  const other = await context.newPage();
  await other.goto('/');
  await signOut(other, ADA);
  await signIn(page, 'ada', ADA);
  await expect(page).toHaveURL(`/home/posts/${id}`);
  await expect(comment).toHaveText('Mint');
});

test('a sign-out by a link that is written in another way lets the next member in', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/Logout/');
  await signIn(page, 'jun', JUN);
});

const keptIn = (page: Page) =>
  page.evaluate(() =>
    [localStorage, sessionStorage].map((store) => Object.keys(store).join().includes('keptWork ')),
  );

test('a sign-out asks about a chat text, and then nothing of it stays', async ({
  page,
  platform,
}) => {
  const roomId = platform.control.colleague('jun').chatId('Saturday market');
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  const input = page.getByRole('textbox', { name: 'Message', exact: true });
  await input.fill('Who has the key?');
  // The chat has closed, but its text waits there.
  await menuLink(page, 'Tasks').click();
  await expect(input).toBeHidden();
  await signOut(page, JUN);
  const question = page.getByRole('dialog');
  await expect(question).toContainText('neither sent nor saved');
  await question.getByRole('button', { name: 'Cancel' }).click();
  await page.goBack();
  await expect(input).toHaveValue('Who has the key?');

  await menuLink(page, 'Tasks').click();
  await expect(input).toBeHidden();
  await signOut(page, JUN);
  await confirm(page);
  await expect(nameField(page)).toBeVisible();
  expect(await keptIn(page)).toEqual([false, false]);
});

test('where sessions end with the tab, so does an edit that one has interrupted', async ({
  page,
  platform,
}) => {
  platform.control.settings({ prefer_session_storage: 1 });
  const { id } = platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Tea' });
  await openAs(page, platform, 'ada', `/home/posts/${id}`);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const title = page.getByRole('textbox', { name: 'Title' });
  await title.fill('Tea at five');
  await expireSession(page, platform.control);
  await expect(nameField(page)).toBeVisible();
  expect(await keptIn(page)).toEqual([false, true]);
  await signIn(page, 'ada', ADA);
  await expect(title).toHaveValue('Tea at five');
});

const PRIYA = 'Priya Raghunathan';
const MARISOL = 'Marisol Ibarra';

async function choose(page: Page, member: string, item: string) {
  await profileButton(page, member).click();
  await page.getByRole('menuitem', { name: item }).click();
}

const sessionIn = (page: Page) =>
  page.evaluate(() => ({
    'x-ostel-session-key': sessionStorage.session_key as string,
    'x-ostel-shared-key': sessionStorage.shared_key as string,
  }));

for (const signsOutAs of [PRIYA, MARISOL]) {
  test(`acting as another member ends with a sign-out as ${signsOutAs}`, async ({
    page,
    context,
    platform,
  }) => {
    await openAs(page, platform, 'priya');
    const acting = await context.newPage();
    await acting.goto('/');
    await Promise.all([acting.waitForEvent('load'), choose(acting, PRIYA, MARISOL)]);
    await expect(profileButton(acting, MARISOL)).toBeVisible();
    const sessions = [await sessionIn(page), await sessionIn(acting)];

    await signOut(signsOutAs === PRIYA ? page : acting, signsOutAs);
    for (const tab of [page, acting]) await expect(nameField(tab)).toBeVisible();
    const next = await context.newPage();
    await next.goto('/');
    await expect(nameField(next)).toBeVisible();
    for (const headers of sessions) {
      const settings = await page.request.get('/app_settings.json', { headers });
      expect(await settings.json()).not.toHaveProperty('user_settings');
    }
  });
}

test("signing out in another site's frame leaves no cookie behind", async ({
  page,
  context,
  platform,
}) => {
  const [app, portal] = ['https://app.example', 'https://portal.example'];
  // Only https pages get cookies there. They may load from the platform only with this permission.
  await context.grantPermissions(['local-network-access']);
  await context.route(`${app}/**`, async (route) => {
    const url = route.request().url().replace(app, platform.url);
    const response = await route.fetch({ url });
    // As a server whose organisation has the app in its portal.
    const headers = { ...response.headers(), 'content-security-policy': '' };
    await route.fulfill({ response, headers });
  });
  const body = `<iframe src="${app}" allow="local-network-access" width="1300" height="800"></iframe>`;
  await context.route(portal, (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto(portal);
  const frame = page.frameLocator('iframe');
  await frame.getByPlaceholder('User name or e-mail').fill('ada');
  await frame.getByPlaceholder('Password').fill('ada');
  await frame.getByRole('button', { name: 'Sign in' }).click();
  await frame.getByRole('button', { name: ADA }).click();
  expect(await context.cookies(app)).toHaveLength(2);
  await frame.getByRole('menuitem', { name: 'Sign out' }).click();
  await expect(frame.getByPlaceholder('Password')).toBeVisible();
  expect(await context.cookies(app)).toEqual([]);
});

test.describe('when the server refuses', () => {
  test.use({ expectedErrors: [/Failed to load resource|Error Logging out/] });

  test('a sign-out can be given up or retried', async ({ page, platform }) => {
    platform.control.fail('DELETE /login', { status: 500, times: 2 });
    await openAs(page, platform, 'jun');
    await signOut(page, JUN);
    await expect(page.getByRole('alert')).toContainText('You are still signed in');
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Stay signed in' }).click();
    await signOut(page, JUN);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(nameField(page)).toBeVisible();
  });

  test('a switch of account says so, in either direction', async ({ page, platform }) => {
    const refuse = (url: string) =>
      page.route(url, (route) => route.fulfill({ status: 500 }), { times: 1 });
    const failure = page.getByText('The account could not be switched');
    await openAs(page, platform, 'priya');
    await refuse('**/su/**');
    await choose(page, PRIYA, MARISOL);
    await expect(failure).toBeVisible();

    await Promise.all([page.waitForEvent('load'), choose(page, PRIYA, MARISOL)]);
    await refuse('**/exit/**');
    await choose(page, MARISOL, 'Return to my account');
    await expect(failure).toBeVisible();
  });
});
