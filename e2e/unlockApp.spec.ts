import type { Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { openAs } from './members';
import { expect, expectAccessible, test } from './test';

const promptCount = (page: Page) =>
  page.evaluate(
    () => window.fakeBridge?.calls.filter(([name]) => name === 'biometrics.prompt').length,
  );
const pass = (page: Page) => page.evaluate(() => window.fakeBridge?.check.pass());
const fail = (page: Page) => page.evaluate(() => window.fakeBridge?.check.fail('Cancelled'));
const resume = (page: Page) => page.evaluate(() => window.fakeBridge?.fire('resume'));

/** Whether a blurring overlay covers the centre of the page. */
const isCovered = (page: Page) =>
  page.evaluate(() => {
    const top = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    return top !== null && getComputedStyle(top).backdropFilter !== 'none';
  });

test.use({ viewport: { width: 400, height: 800 } });

test.beforeEach(async ({ page, platform }) => {
  platform.control.settings({ biometrics: { enabled: true } });
  await page.addInitScript(installFakeBridge, { platform: 'ios' as const, biometrics: 'face' });
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
});

test('biometric unlock is offered until the member enables it', async ({ page, platform }) => {
  await openAs(page, platform, 'ada');
  const offer = page.getByRole('dialog', { name: 'Sign in with your face' });
  await expect(offer).toBeVisible();
  await expectAccessible(page);
  await offer.getByRole('button', { name: 'Not now' }).click();
  await expect(offer).toBeHidden();

  await page.reload();
  await offer.getByRole('button', { name: 'Use my face' }).click();
  await expect(offer).toBeHidden();
  expect(await promptCount(page)).toBe(0);
  await resume(page);
  expect(await promptCount(page)).toBe(1);
});

test('the app stays covered until the biometric check passes', async ({ page, platform }) => {
  // Once, since signing out reloads the page.
  await page.addInitScript(() => {
    sessionStorage.enrolled ??= localStorage.biometricsAuth = '"true"';
  });
  await openAs(page, platform, 'ada');
  await expect.poll(() => promptCount(page)).toBe(1);
  expect(await isCovered(page)).toBe(true);

  await fail(page);
  const failure = page.getByRole('dialog', {
    name: 'Biometric authentication failed: "Cancelled"',
  });
  await expect(failure).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  await resume(page);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  expect(await promptCount(page)).toBe(1);

  await failure.getByRole('button', { name: 'Try again' }).click();
  await expect(failure).toBeHidden();
  expect(await isCovered(page)).toBe(true);
  await pass(page);
  await expect.poll(() => isCovered(page)).toBe(false);

  await resume(page);
  await expect.poll(() => isCovered(page)).toBe(true);
  await fail(page);
  await failure.getByRole('button', { name: 'Sign out' }).click();

  // Whoever can never pass the check gets in by password.
  await page.getByPlaceholder('User name or e-mail').fill('ada');
  await page.getByPlaceholder('Password').fill('ada');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByRole('button', { name: 'Not now' }).click();
  await expect.poll(() => isCovered(page)).toBe(false);
});
