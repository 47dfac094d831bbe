import type { Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { ADA, expireSession, JUN, openAs, profileButton, sessionOf, signOut } from './members';
import { expect, expectAccessible, test } from './test';

const nameField = (page: Page) => page.getByPlaceholder('User name or e-mail');
const passwordField = (page: Page) => page.getByPlaceholder('Password');
const send = (page: Page) => page.getByRole('button', { name: 'Sign in' });

async function signIn(page: Page, username: string, password = username) {
  await nameField(page).fill(username);
  await passwordField(page).fill(password);
  await send(page).click();
}

/** The member data persisted in the browser. */
const storedData = (page: Page) =>
  page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('GraphQL-Cache');
      request.onsuccess = () => resolve(request.result);
    });
    const responses = await new Promise((resolve) => {
      const store = database.transaction('PostResponses').objectStore('PostResponses');
      const request = store.count();
      request.onsuccess = () => resolve(request.result);
    });
    database.close();
    const keys = ['session_key', 'shared_key'].map((key) => localStorage.getItem(key));
    return { responses, caches: await caches.keys(), keys };
  });

test('a member signs in by keyboard and arrives where the link pointed', async ({ page }) => {
  const consoleMessages: string[] = [];
  page.on('console', (message) => consoleMessages.push(message.text()));
  await page.goto('/calendar?tab=1');
  const visits = () => page.evaluate(() => history.length);
  const visitsBefore = await visits();
  await expect(page).toHaveURL('/login');
  await expect(nameField(page)).toBeVisible();
  await expectAccessible(page);

  await page.keyboard.press('Tab');
  await page.keyboard.type('ada');
  await page.keyboard.press('Tab');
  await page.keyboard.type('ada');
  await page.keyboard.press('Enter');
  await expect(profileButton(page, ADA)).toBeVisible();
  await expect(page).toHaveURL('/calendar?tab=1');
  expect(await visits(), 'going back does not lead to the form').toBe(visitsBefore);
  expect(consoleMessages.filter((text) => text.includes('Route not found'))).toEqual([]);
});

test('signing out clears all data before the next member signs in', async ({ page, platform }) => {
  await page.goto('/');
  await signIn(page, 'ada');
  await expect(profileButton(page, ADA)).toBeVisible();
  await page.evaluate(async () => {
    Object.assign(window, { isSamePage: true });
    await caches.open('pictures');
  });

  await signOut(page, ADA);
  await expect(send(page)).toBeVisible();
  expect(await storedData(page)).toEqual({ responses: 0, caches: [], keys: [null, null] });
  await signIn(page, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  await expect(profileButton(page, ADA)).toHaveCount(0);
  expect(await page.evaluate(() => 'isSamePage' in window)).toBe(true);

  expect(platform.control.calls('DELETE /login')).toHaveLength(1);
});

test('a member goes on where their session ended, and nobody else learns where', async ({
  page,
  platform,
}) => {
  const search = '/search?q=boathouse';
  await openAs(page, platform, 'jun', search);
  await expect(profileButton(page, JUN)).toBeVisible();
  await expireSession(page, platform.control);
  await expect(page.getByText('Your session has ended.')).toBeVisible();
  await signIn(page, 'jun');
  await expect(page).toHaveURL((url) => `${url.pathname}${url.search}`.startsWith(search));
  await expireSession(page, platform.control);
  await signIn(page, 'ada');
  await expect(profileButton(page, ADA)).toBeVisible();
  await expect(page).toHaveURL('/');
});

test.describe('a sign-in that fails', () => {
  test.use({ expectedErrors: [/Failed to load resource/] });

  const failures = [
    { title: 'wrong password', text: 'The user name or password is not right.' },
    {
      title: 'the sign-in method lookup fails',
      cut: '/auth_servers/1/login.json',
      text: 'Network Error',
    },
    {
      title: 'the sign-in request fails',
      cut: '/login.json',
      text: 'Signing in did not work. Please try again.',
    },
  ];
  for (const { title, cut, text } of failures) {
    test(`shows an error and keeps the user name: ${title}`, async ({ page, platform }) => {
      await page.goto('/');
      await page.route(
        ({ pathname }) => pathname === cut,
        (route) => route.abort(),
        { times: 1 },
      );
      await signIn(page, 'ada', cut ? 'ada' : 'secret-but-wrong');
      await expect(page.getByRole('alert')).toHaveText(text);
      await expect(nameField(page)).toHaveValue('ada');
      // Poll, because the form doesn't await the failure report.
      const reports = () =>
        JSON.stringify(platform.control.calls('PUT /failedSSOlogin/1/track.json'));
      await expect.poll(reports).toContain(text);
      expect(reports()).not.toContain('secret-but-wrong');

      await signIn(page, 'ada');
      await expect(profileButton(page, ADA)).toBeVisible();
    });
  }
});

test('a password entered in a second step can be corrected', async ({ page, platform }) => {
  platform.control.settings({ hide_password_field: 1 });
  await page.goto('/');
  await nameField(page).fill('ada');
  await expect(passwordField(page)).toHaveCount(0);
  await send(page).click();
  await expect(page.getByRole('alert')).toHaveText('Please enter your password.');
  await passwordField(page).fill('adda');
  await send(page).press('Enter');
  await expect(page.getByRole('alert')).toHaveText('The user name or password is not right.');
  await expect(send(page)).toBeFocused();
  await passwordField(page).fill('ada');
  await send(page).click();
  await expect(profileButton(page, ADA)).toBeVisible();
});

test('a quick typist presses Enter after the name and after the password', async ({
  page,
  platform,
}) => {
  await page.goto('/');
  const release = platform.control.hold('POST /login.json');
  await nameField(page).fill('ada');
  await nameField(page).press('Enter');
  await expect(send(page)).toBeDisabled();
  await passwordField(page).fill('ada');
  await passwordField(page).press('Enter');
  release();
  await expect(profileButton(page, ADA)).toBeVisible();
});

test('a double click signs in once', async ({ page, platform }) => {
  const release = platform.control.hold('POST /login.json');
  await page.goto('/');
  await nameField(page).fill('ada');
  await passwordField(page).fill('ada');
  await send(page).dblclick();
  release();
  await expect(profileButton(page, ADA)).toBeVisible();
  expect(platform.control.calls('POST /login.json')).toHaveLength(1);
});

test('a response that arrives after leaving the form is ignored', async ({ page, platform }) => {
  const release = platform.control.hold('POST /login.json');
  await page.goto('/');
  await signIn(page, 'ada');
  await expect.poll(() => platform.control.calls('POST /login.json')).toHaveLength(1);
  await page.getByRole('link', { name: 'Forgot your password?' }).click();
  const back = page.getByRole('link', { name: '« Back' });
  await expect(back).toBeVisible();
  await Promise.all([
    page.waitForEvent(
      'requestfinished',
      (request) => request.url() === `${platform.url}/login.json`,
    ),
    release(),
  ]);
  await back.click();
  await expect(nameField(page)).toHaveValue('ada');
  expect(await page.evaluate(() => localStorage.getItem('session_key'))).toBeNull();
});

test('each of two tabs keeps its own member', async ({ page, context }) => {
  const other = await context.newPage();
  await Promise.all([page.goto('/'), other.goto('/')]);
  // A tab that is still loading would pick up the first tab's session.
  await expect(nameField(other)).toBeVisible();
  await signIn(page, 'ada');
  await expect(profileButton(page, ADA)).toBeVisible();
  await signIn(other, 'jun');
  await expect(profileButton(other, JUN)).toBeVisible();

  await page.reload();
  await expect(profileButton(page, ADA)).toBeVisible();
  await signOut(page, ADA);
  await expect(send(page)).toBeVisible();
  await other.reload();
  await expect(profileButton(other, JUN)).toBeVisible();
});

test('a session that arrives in cookies replaces a live one only if the member agrees', async ({
  page,
  context,
  platform,
}) => {
  const openTab = async () => {
    const tab = await context.newPage();
    await openAs(tab, platform, 'jun');
    return { tab, question: tab.getByRole('dialog', { name: 'Switch account?' }) };
  };
  await openAs(page, platform, 'ada');
  await expect(profileButton(page, ADA)).toBeVisible();

  const first = await openTab();
  await first.question.getByRole('button', { name: 'Cancel' }).click();
  await expect(first.question).toBeHidden();
  await expect(profileButton(first.tab, ADA)).toBeVisible();

  const second = await openTab();
  await second.question.getByRole('button', { name: 'Switch account' }).click();
  await expect(profileButton(second.tab, JUN)).toBeVisible();
});

test('a work account signs in at the identity provider', async ({ page }) => {
  await page.goto('/login?method=POST&username=nobody');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('alert')).toContainText('not known here');

  await signIn(page, 'ingrid', 'typed by habit');
  await expect(page).toHaveURL(/\/login\?method=POST&username=ingrid$/);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('button', { name: /^Ingrid / })).toBeVisible();
});

test('a password-reset link leads to its form, not to the sign-in', async ({ page }) => {
  await page.goto('/?pw_token=a%26b&username=a%20b');
  await expect(page).toHaveURL('/new_password?token=a%26b&username=a%20b');
});

for (const { choice, visits } of [
  { choice: 'No, just this application', visits: 0 },
  { choice: 'Sign out Authenticator', visits: 1 },
]) {
  test(`signing out at the identity provider too: "${choice}"`, async ({ page }) => {
    let visited = 0;
    await page.route('**/provider/goodbye', (route) => {
      visited += 1;
      return route.fulfill({ contentType: 'text/html', body: 'Bye' });
    });
    await page.route('**/login', (route) =>
      route.request().method() === 'DELETE'
        ? route.fulfill({ json: { logoutUrl: '/provider/goodbye' } })
        : route.fallback(),
    );
    await page.goto('/');
    await signIn(page, 'ada');
    await signOut(page, ADA);
    await page.getByRole('button', { name: choice }).click();
    await expect(send(page)).toBeVisible();
    expect(visited).toBe(visits);
  });
}

test.describe('in the phone app', () => {
  test.beforeEach(async ({ page, platform }) => {
    await page.addInitScript(installFakeBridge, {});
    await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
    await page.goto('/');
  });

  test('signs in through the in-app browser, after a cancelled try', async ({ page, platform }) => {
    await page.route('**/auth_servers/**', (route) =>
      route.fulfill({
        json: { auth_servers: [{ type: 'saml20sp', settings: { webViewCapable: 1 } }] },
      }),
    );
    await signIn(page, 'ingrid', '');
    await expect(page.getByText('Waiting for your sign-in')).toBeVisible();
    await page.evaluate(() => window.fakeBridge?.browser.exit());
    await expect(page.getByRole('alert')).toHaveText(
      'External sign-in page failed. Please try again.',
    );

    await send(page).click();
    await expect(page.getByText('Waiting for your sign-in')).toBeVisible();
    const { session_key, shared_key } = await sessionOf(page, platform, 'ada');
    await page.evaluate(
      ([sessionKey, sharedKey]) => window.fakeBridge?.browser.message({ sessionKey, sharedKey }),
      [session_key, shared_key],
    );
    await expect(profileButton(page, ADA)).toBeVisible();
  });

  test('a deep link completes the sign-in from the single-button form', async ({
    page,
    platform,
  }) => {
    platform.control.settings({ quibp_id: 2537 });
    await page.emulateMedia({ colorScheme: 'dark' });
    await page.reload();
    const button = page.getByRole('button', { name: 'Sign in with your work account' });
    await expect(button).toBeVisible();
    await expectAccessible(page);
    await button.click();
    await expect(page.getByText('Waiting for your sign-in')).toBeVisible();
    const query = new URLSearchParams(await sessionOf(page, platform, 'ada'));
    await page.evaluate((url) => window.fakeBridge?.launch(url), `combrivellconnect://?${query}`);
    await expect(profileButton(page, ADA)).toBeVisible();
  });

  test('returns to the form when the identity provider times out', async ({ page }) => {
    await page.clock.install();
    await signIn(page, 'ingrid', '');
    await expect(page.getByText('Waiting for your sign-in')).toBeVisible();
    await page.clock.runFor(180_000);
    await expect(page.getByText('Authentication has failed. Please sign in again.')).toBeVisible();
    await expect(nameField(page)).toHaveValue('ingrid');
  });
});
