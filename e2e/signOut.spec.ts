import type { Page } from '@playwright/test';
import { ADA, JUN, openAs, profileButton, signOut } from './members';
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
    const choose = async (member: string, item: string) => {
      await profileButton(page, member).click();
      await page.getByRole('menuitem', { name: item }).click();
    };
    const refuse = (url: string) =>
      page.route(url, (route) => route.fulfill({ status: 500 }), { times: 1 });
    const failure = page.getByText('The account could not be switched');
    await openAs(page, platform, 'priya');
    await refuse('**/su/**');
    await choose('Priya Raghunathan', 'Marisol Ibarra');
    await expect(failure).toBeVisible();

    await Promise.all([page.waitForEvent('load'), choose('Priya Raghunathan', 'Marisol Ibarra')]);
    await refuse('**/exit/**');
    await choose('Marisol Ibarra', 'Return to my account');
    await expect(failure).toBeVisible();
  });
});
