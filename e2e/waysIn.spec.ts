import { devices, type Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { JUN, openAs, profileButton, requestAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

const JUNS_ADDRESS = 'jun@tarn-thistle.example';
const PLUGIN = '/plugincore/index.php/plugins/zzz_test_playground';

const field = (page: Page, hint: string) => page.getByPlaceholder(hint, { exact: true });
const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

async function choosePassword(page: Page, password: string, repeated = password) {
  await page.locator('[name=password]').fill(password);
  await field(page, 'Repeat the password').fill(repeated);
  await page.keyboard.press('Enter');
}

test('a forgotten password is replaced through a link that works once', async ({
  page,
  platform,
}) => {
  await page.goto('/login?username=jun');
  await page.getByRole('link', { name: /password/i }).click();
  await press(page, 'Send reset link');
  await expect(page.getByText('Check your inbox')).toBeVisible();
  await expectAccessible(page);

  const link = platform.control.linkMailedTo(JUNS_ADDRESS);
  await page.goto(link);
  await choosePassword(page, 'heather', 'feather');
  await expect(field(page, 'Repeat the password')).toHaveAccessibleDescription('Password Mismatch');
  await choosePassword(page, 'tea');
  await expect(page.getByRole('alert')).toContainText('was not accepted');
  await expectAccessible(page);
  await choosePassword(page, 'heather');
  await expect(profileButton(page, JUN)).toBeVisible();
  await expect(page).toHaveURL('/');

  await page.evaluate(() => [localStorage, sessionStorage].map((storage) => storage.clear()));
  await page.context().clearCookies();
  await page.goto(link);
  await choosePassword(page, 'thistle');
  await expect(page.getByRole('alert')).toContainText('expired or was already used');
});

for (const username of ['jun', 'ada']) {
  test(`Jun's password link works while ${username} is signed in`, async ({ page, platform }) => {
    await openAs(page, platform, username);
    await page.request.get('/login.json?reset_request=jun');
    await page.goto(platform.control.linkMailedTo(JUNS_ADDRESS));
    await choosePassword(page, 'heather');
    await expect(profileButton(page, JUN)).toBeVisible();
    await expect(page).toHaveURL('/');
  });
}

test('without an answer, signing in tells what became of a new password', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  let [reset, signIn] = ['lost', 'lost'];
  await page.route('**/login.json', async (route) => {
    const method = route.request().method();
    const fate = { PUT: reset, POST: signIn }[method];
    if (!fate) return route.fallback();
    if (method === 'PUT') reset = '';
    else signIn = '';
    if (fate === 'lost') await route.fetch();
    await route.abort();
  });
  await page.request.get('/login.json?reset_request=jun');
  await page.goto(platform.control.linkMailedTo(JUNS_ADDRESS));
  await choosePassword(page, 'heather');
  await expect(page.getByRole('alert')).toHaveText('Check your connection and try again.');
  await choosePassword(page, 'thistle');
  await expect(profileButton(page, JUN)).toBeVisible();
  await expect(page.getByText('the password that you entered first counts')).toBeVisible();

  reset = 'never sent';
  await page.request.get('/login.json?reset_request=jun');
  await page.goto(platform.control.linkMailedTo(JUNS_ADDRESS));
  await choosePassword(page, 'thistle');
  await expect(page.getByRole('alert')).toContainText('The request did not arrive');
  await expect(page.getByRole('button', { name: 'Send reset link' })).toBeHidden();
  await page.keyboard.press('Enter');
  await expect(profileButton(page, JUN)).toBeVisible();
});

test('an expired link can be replaced by a new one', async ({ page, platform }) => {
  await page.request.get('/login.json?reset_request=jun');
  platform.control.expireLinks();
  await page.goto(platform.control.linkMailedTo(JUNS_ADDRESS));
  await choosePassword(page, 'heather');
  await press(page, 'Send reset link');
  await expect(page.getByText('A new link is on its way')).toBeVisible();
  await page.goto(platform.control.linkMailedTo(JUNS_ADDRESS));
  await choosePassword(page, 'heather');
  await expect(profileButton(page, JUN)).toBeVisible();
});

test('an invited guest chooses a password and finds the room', async ({ page, platform }) => {
  const roomId = platform.control.room('Town shop').id;
  const members = [{ id: 'unknown-kim@else.example' }];
  const invite =
    'mutation ($input: AddRoomMembersInput!) { addRoomMembers(input: $input) { __typename } }';
  await requestAs(page, platform, 'ada', invite, { input: { roomId, members } });
  await page.goto(platform.control.linkMailedTo('kim@else.example'));
  await choosePassword(page, 'heather');
  await expect(page.getByRole('navigation').getByText('Town shop')).toBeVisible();
});

test('a password that the organisation manages cannot be reset', async ({ page }) => {
  await page.goto('/send_reset_password_request?username=ingrid');
  await press(page, 'Send reset link');
  await expect(page.getByRole('alert')).toContainText('We cannot reset the password');
  await expect(page).toHaveURL('/login');
});

test("an administrator sets a member's password", async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/members/4/profile#settings');
  await press(page, 'Set a new password');
  const dialog = page.getByRole('dialog');
  await dialog.getByLabel('New password').fill('heather');
  await expect(dialog.getByRole('button', { name: 'Save new password' })).toBeDisabled();
  const confirmation = dialog.getByLabel('Repeat the password');
  await confirmation.fill('feather');
  await page.keyboard.press('Enter');
  await expect(confirmation).toHaveAccessibleDescription('Password Mismatch');
  await expectAccessible(page);
  await confirmation.fill('heather');
  await page.keyboard.press('Enter');
  await expect(page.getByText('The password was changed.')).toBeVisible();
  await expect(dialog).toBeHidden();
  const data = { username: 'jun', password: 'heather' };
  expect(await (await page.request.post('/login.json', { data })).json()).toHaveProperty(
    'auth_info',
  );
});

test('a newcomer joins, after a refusal that keeps their address', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await page.goto('/join');
  await field(page, 'E-mail').fill('kim+tea@else.example');
  await page.context().route('**/terms', (route) => route.fulfill({ body: 'Terms' }));
  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'terms of use' }).click();
  const terms = await opened;
  // The browser may not close a page that is still loading.
  await expect(terms.getByText('Terms')).toBeVisible();
  await terms.close();
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await page.getByRole('checkbox').check();
  await expectAccessible(page);
  await choosePassword(page, 'heather', 'feather');
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('not the same');

  await page.goBack();
  await page.getByRole('checkbox').check();
  await loseAnswer(page, /public_user_create/);
  await choosePassword(page, 'heather');
  await expect(profileButton(page, 'kim+tea')).toBeVisible();
});

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('an employee claims their account', async ({ page, expectedErrors }) => {
    expectedErrors.push(/ERR_FAILED/);
    await page.goto('/claim');
    await field(page, 'Employee ID').fill('E1042');
    await field(page, 'Date of birth').fill('1980-04-07');
    await field(page, 'E-mail address').fill('robin@tarn-thistle.example');
    await field(page, 'Phone number').fill('01539496142');
    await choosePassword(page, 'heather');
    await expect(page.getByRole('alert')).toContainText('match no account');
    await expectAccessible(page);
    await field(page, 'Date of birth').fill('1980-07-04');
    await loseAnswer(page, /verifyjoinnow/);
    await press(page, 'Join now');
    await expect(profileButton(page, 'Robin Achterberg')).toBeVisible();
  });
});

test('a browser is taken to the organisation that it picks', async ({ page }) => {
  await page.goto('/find?username=nobody');
  await press(page, 'Find my organization');
  await expect(page.getByText('We found no organization')).toBeVisible();
  await page.locator('[name=username]').fill('noor');
  await press(page, 'Find my organization');
  await expect(page.getByRole('listitem')).toHaveCount(5);
  await expectAccessible(page);
  await field(page, 'Search associated apps').fill('TARN');
  await expect(page.getByRole('listitem')).toHaveCount(1);
  await press(page, 'Tarn & Thistle');
  await expect(page).toHaveURL('/login');
  await expect(field(page, 'User name or e-mail')).toHaveValue('noor');
});

test.describe('the generic phone app', () => {
  test.use({ expectedErrors: [/status of 500/] });
  test.beforeEach(async ({ page }) => {
    await page.addInitScript(installFakeBridge, {});
    await page.goto('/');
  });

  test('restarts on the only organisation that knows the name', async ({ page, platform }) => {
    await press(page, 'Sign in');
    await page.locator('[name=username]').fill('jun');
    await press(page, 'Find my organization');
    await expect(page.getByRole('img', { name: 'Tarn & Thistle' })).toBeVisible();
    await expect(field(page, 'User name or e-mail')).toHaveValue('jun');
    expect(await page.evaluate(() => localStorage.main_domain)).toBe(platform.url);
  });

  test('requests access, and keeps a message that failed', async ({ page, platform }) => {
    platform.control.fail(`POST ${PLUGIN}/contact_us_app.json`);
    await page.getByRole('link', { name: 'Get access' }).click();
    await field(page, 'Name').fill('Kim');
    await field(page, 'E-mail').fill('kim@else.example');
    const message = page.getByRole('textbox', { name: 'How can we help?' });
    await message.pressSequentially('Let me in');
    await expectAccessible(page);
    await press(page, 'Send');
    await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
    await expect(page.getByRole('alert')).toContainText('There was an issue requesting access.');

    await page.getByRole('link', { name: 'Back' }).click();
    await page.getByRole('link', { name: 'Get access' }).click();
    await expect(message).toHaveText('Let me in');
    await press(page, 'Send');
    await expect(page.getByText('We will be in touch')).toBeVisible();
    expect(platform.control.mails.map(({ values }) => values)).toEqual([
      { name: 'Kim', email: 'kim@else.example', message: '<p>Let me in</p>' },
    ]);
  });
});

test.describe("a phone's browser", () => {
  test.use({ userAgent: devices['iPhone 15'].userAgent, viewport: { width: 400, height: 700 } });
  test.beforeEach(({ platform }) =>
    platform.control.settings({
      mobile_versions: { hide_mobile_overlay: ['android'] },
      mobile_info: { itunes_app_link: 'https://store.example/tarn', apple_native_link: 'tarn:/' },
    }),
  );

  test('is invited to the app until it declines', async ({ page, platform }) => {
    await page.addInitScript(() => {
      window.open = (url) => {
        sessionStorage.opened = url;
        return null;
      };
    });
    await openAs(page, platform, 'jun', '/search?q=tea#top');
    const overlay = page.getByRole('dialog', { name: 'Open the app' });
    await overlay.getByRole('link', { name: 'Open the app' }).click();
    expect(await page.evaluate(() => sessionStorage.opened)).toBe('tarn://search?q=tea#top');
    await overlay.getByRole('button', { name: 'Close' }).focus();
    await expectAccessible(page);
    await page.keyboard.press('Enter');
    await expect(overlay).toBeHidden();
    await page.goto('/');
    await expect(profileButton(page, JUN)).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('is left alone on the password pages', async ({ page }) => {
    await page.goto('/?pw_token=a&username=b');
    await expect(page.getByRole('heading', { name: 'Choose a new password' })).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.goto('/');
    await expect(page).toHaveURL('/login');
    await expect(page.getByRole('dialog', { name: 'Open the app' })).toBeVisible();
  });
});
