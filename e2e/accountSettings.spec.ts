/*
 * Drives the account settings in a browser, as the member concerned and as administrators of
 * different rank. Tests sign in through `openAs`, find controls by role and label, and use
 * `platform.control` to make operations fail and to read the recorded calls and mails. Steps
 * within a test build on one another: an address that was verified or a member who was disabled is
 * the starting point for what follows.
 */
import type { Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { button, confirm } from './controls';
import { JUN, openAs, profileButton } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });

/**
 * Whoever signs in, the page is the same, Jun's. Waiting for the table matters for checks such as
 * `toBeHidden`, which would pass at once on a page that is still empty.
 */
async function openJunsAccount(page: Page, platform: Platform, username: string) {
  await openAs(page, platform, username, '/members/4/profile#settings');
  await expect(page.getByRole('table')).toBeVisible();
}

test('a member adds an address, verifies it by its link and switches to it', async ({
  page,
  platform,
}) => {
  const address = 'jun@home.example';
  await openJunsAccount(page, platform, 'jun');
  const input = page.getByRole('textbox', { name: 'Enter an e-mail address' });
  await input.fill('jun@home');
  await expect(button(page, 'Add')).toBeHidden();
  // Enter submits even though the button is hidden, so the refusal must be explained here and the
  // typed text kept.
  await input.press('Enter');
  await expect(page.getByText('That is not an email address')).toBeVisible();
  await expect(input).toHaveValue('jun@home');

  await input.fill(address);
  await button(page, 'Add').click();
  const notify = toggle(page, `Send notifications to ${address}`);
  // Notifications can't be switched to an address before it is verified.
  await expect(notify).toBeDisabled();
  await expectAccessible(page);

  const link = platform.control.linkMailedTo(address);
  await page.goto(link);
  await expect(page.getByRole('heading')).toHaveText('Your address is verified');
  // The link works once; a second request for it gets the page for a used link.
  expect(await (await page.request.get(link)).text()).toContain('This link no longer works');

  await openJunsAccount(page, platform, 'jun');
  // Only the first attempt fails. The switch must go back to off, and the second attempt, by
  // keyboard, then succeeds.
  platform.control.fail('MakeEmailPrimary');
  await notify.click();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(notify).not.toBeChecked();
  // The wait for the response starts before the key press; started afterwards, it could miss a
  // quick answer.
  await Promise.all([responseTo(page, 'MakeEmailPrimary'), notify.press('Space')]);
  const remove = button(page, 'Remove jun@tarn-thistle.example');
  await Promise.all([responseTo(page, 'DeleteEmail'), remove.press('Enter')]);
  // After a reload, the page shows what the server has stored, not what was left in the client's
  // cache.
  await page.reload();
  await expect(notify).toBeChecked();
  await expect(remove).toBeHidden();
});

test('leaving a typed address asks first, also for another tab or language', async ({
  page,
  platform,
}) => {
  await openJunsAccount(page, platform, 'jun');
  const address = page.getByRole('textbox', { name: 'Enter an e-mail address' });
  const question = page.getByRole('dialog', { name: 'Unsaved Content' });
  const chooseGerman = async () => {
    await page.getByRole('combobox', { name: 'Language Setting' }).click();
    await page.getByRole('option', { name: /de-DE/ }).click();
  };
  await address.fill('jun@home');
  // Each way of leaving is cancelled first, and the typed text must survive both.
  for (const leave of [() => page.getByRole('tab').first().click(), chooseGerman]) {
    await leave();
    await button(question, 'Cancel').click();
    await expect(question).toBeHidden();
    await expect(address).toHaveValue('jun@home');
  }
  // Cancelling has to stop the language change itself, not just the reload that follows it.
  expect(platform.control.calls('SetLanguage')).toEqual([]);
  await chooseGerman();
  // Agreeing is enough: the browser doesn't ask again before the reload.
  await Promise.all([page.waitForEvent('load'), button(question, 'Confirm').click()]);
  await expect(page.locator('html')).toHaveAttribute('lang', /^de/);
});

test('an administrator changes an account, and a refused change is undone', async ({
  page,
  platform,
  expectedErrors,
}) => {
  // The answer dropped by `loseAnswer` below surfaces in the browser as this error, so the test
  // announces it in advance.
  expectedErrors.push(/ERR_FAILED/);
  await openJunsAccount(page, platform, 'tomasz');
  await expectAccessible(page);

  const external = toggle(page, 'External member');
  // The refusal applies to the first attempt only. The dialog must stay open with the server's
  // message, and the switch must be off after cancelling; the second attempt goes through.
  platform.control.fail('SetUserAsExternal', { message: 'Not today' });
  await external.click();
  await confirm(page);
  await expect(page.getByRole('dialog')).toContainText('Not today');
  await button(page, 'Cancel').click();
  await expect(external).not.toBeChecked();
  await external.click();
  await confirm(page);
  await expect(external).toBeChecked();

  // Although an answer is lost, the box must end up showing the chosen role.
  await loseAnswer(page, 'SetUserAdminLevel');
  await page.getByRole('combobox', { name: 'Account role' }).click();
  await page.getByRole('option', { name: 'Team administrator' }).click();
  await expect(page.getByRole('combobox', { name: 'Account role' })).toHaveText(
    'Team administrator',
  );

  await page.getByRole('combobox', { name: 'Select a group' }).fill('Route');
  await page.getByRole('option', { name: 'Route planners' }).click();
  await button(page, 'Add').click();
  // This button appears only for a group the member belongs to, so the click also proves that
  // adding worked.
  await button(page, 'Remove from Route planners').click();
  await expect(button(page, 'Remove from Route planners')).toBeHidden();

  await page.getByRole('textbox', { name: 'Enter an e-mail address' }).fill('j@home.example');
  await page.keyboard.press('Enter');
  // Here the administrator validates the address, with no mailed link involved.
  await page.getByRole('row', { name: 'j@home.example' }).getByText('Validate').click();
  await confirm(page);
  await toggle(page, 'Show j@home.example on the profile').click();
  await expect(toggle(page, 'Show j@home.example on the profile')).toBeChecked();

  await button(page, 'Disable member').click();
  await confirm(page);
  await expect(page.getByText(`User: "${JUN}" has been disabled.`)).toBeVisible();
  // Opening the account afresh shows that the disabled state was stored.
  await openJunsAccount(page, platform, 'tomasz');
  await button(page, 'Reactivate member').click();
  await confirm(page);
  await expect(button(page, 'Disable member')).toBeVisible();

  await button(page, 'Act as this member').click();
  // The page now counts as the member's own, so the button goes away and the profile button
  // carries Jun's name.
  await expect(button(page, 'Act as this member')).toBeHidden();
  await expect(profileButton(page, JUN).first()).toBeVisible();
});

test('an administrator is asked before giving up the role that could give it back', async ({
  page,
  platform,
}) => {
  // Member 2 is `tomasz`, so this is the signed-in administrator's own account.
  await openAs(page, platform, 'tomasz', '/members/2/profile#settings');
  const role = page.getByRole('combobox', { name: 'Account role' });
  await role.click();
  await page.getByRole('option', { name: 'Team administrator' }).click();
  await expect(page.getByRole('dialog')).toContainText('You are giving up rights of your own.');
  await button(page, 'Cancel').click();
  await expect(role).toHaveText('App administrator');
  // The question comes before the request, so cancelling must leave nothing sent.
  expect(platform.control.calls('SetUserAdminLevel')).toEqual([]);
});

test('the only super administrator is asked about her own account, and cannot disable it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/members/1/profile#settings');
  await button(page, 'Disable member').click();
  const question = page.getByRole('dialog');
  await expect(question).toContainText('This is your own account.');
  // Confirming is allowed; it is the step after it that refuses, and the reload shows the account
  // is still active.
  await button(question, 'Confirm').click();
  await expect(page.getByText('An organisation needs a super administrator')).toBeVisible();
  await page.reload();
  await expect(button(page, 'Disable member')).toBeVisible();
});

test('a member changes the language, then deletes the account', async ({ page, platform }) => {
  await openJunsAccount(page, platform, 'jun');
  await page.getByRole('combobox', { name: 'Language Setting' }).click();
  await page.getByRole('option', { name: 'de-DE' }).click();
  // The labels are German from here on, which also waits for the new language to take effect.
  await button(page, 'Mein Konto löschen').click();
  await button(page.getByRole('dialog'), 'Bestätigen').click();
  await expect(page.locator('input[name=username]')).toBeVisible();
  // The sign-in form alone would only show that the session ended. A login that yields no session
  // key shows that the account can't be used any more.
  const response = await page.request.post('/login.json', {
    data: { username: 'jun', password: 'jun' },
  });
  expect((await response.json()).auth_info?.session_key).toBeUndefined();
});

test('a team administrator gets a member back in, and cannot change the role', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openJunsAccount(page, platform, 'marisol');
  // This role may open the account and help the member back in, but sees the account role as
  // read-only.
  await expect(page.getByRole('combobox', { name: 'Account role' })).toBeDisabled();
  await button(page, 'Reset tutorials').click();
  await expect(page.getByText('The tutorials will be shown again.')).toBeVisible();
  await button(page, 'Sign out on all devices').click();
  await expect(page.getByText('The member has been signed out')).toBeVisible();

  // With the answer lost, nobody can tell whether the mail went out, so the dialog must say so
  // instead of reporting a plain failure. It stays open until cancelled.
  await loseAnswer(page, 'SendWelcomeEmail');
  await button(page, 'Send the welcome e-mail').click();
  await confirm(page);
  await expect(page.getByText('This may have worked all the same')).toBeVisible();
  await button(page.getByRole('dialog'), 'Cancel').click();
  for (const name of ['Send the welcome e-mail', 'Send a password reset e-mail']) {
    await button(page, name).click();
    await confirm(page);
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  // Only the last two mails are compared, because the attempt whose answer was lost may have sent
  // one as well.
  const subjects = platform.control.mails.slice(-2).map(({ subject }) => subject);
  expect(subjects).toEqual(['Welcome', 'Choose a new password']);

  const password = 'molten glass';
  await button(page, 'Set a new password').click();
  const fields = page.locator('input[type=password]');
  await fields.first().fill(password);
  await fields.last().fill(password);
  await fields.last().press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  // Signing in as `jun` with the new password proves that the server has stored it.
  const response = await page.request.post('/login.json', { data: { username: 'jun', password } });
  expect((await response.json()).auth_info.session_key).toBeTruthy();
});
