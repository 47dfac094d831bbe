import type { Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { startPost } from './composer';
import { installFakeBridge } from './fakeBridge';
import { ADA, JUN, profileButton, sessionOf } from './members';
import { expect, expectAccessible, test } from './test';

const fire = (page: Page, event: string) =>
  page.evaluate((name) => window.fakeBridge?.fire(name), event);

test.beforeEach(async ({ page, platform }) => {
  await page.addInitScript(installFakeBridge, {});
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  await page.goto('/');
  await page.getByPlaceholder('User name or e-mail').fill('jun');
  await page.getByPlaceholder('Password').fill('jun');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(profileButton(page, JUN)).toBeVisible();
});

/** Opens the app with a deep link that carries another member's session. */
async function followForeignLink(page: Page, platform: Platform) {
  const query = new URLSearchParams(await sessionOf(page, platform, 'ada'));
  await page.evaluate((url) => window.fakeBridge?.launch(url), `combrivellconnect://?${query}`);
}

test("a deep link with another member's session prompts before switching accounts", async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500/);
  await followForeignLink(page, platform);
  const question = page.getByRole('dialog', { name: 'Switch account?' });
  await expect(question).toBeVisible();
  await expectAccessible(page);
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toBeHidden();
  await page.reload();
  await expect(profileButton(page, JUN)).toBeVisible();

  platform.control.fail('CreatePostDraft', { times: Infinity });
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await followForeignLink(page, platform);
  await question.getByRole('button', { name: 'Switch account' }).click();
  await page.getByRole('button', { name: 'Discard draft' }).click();
  await expect(profileButton(page, ADA)).toBeVisible();
  await expect(profileButton(page, JUN)).toHaveCount(0);
});

test('the offline notice closes on reconnect and leaves other dialogs open', async ({
  page,
  platform,
}) => {
  await followForeignLink(page, platform);
  const question = page.getByText('belongs to another account');
  const notice = page.getByText('You are offline.');
  await expect(question).toBeVisible();
  await fire(page, 'offline');
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeVisible();
  await fire(page, 'online');
  await expect(notice).toBeHidden();
  await expect(question).toBeVisible();
});
