import type { Page } from '@playwright/test';
import { installFakeBridge } from './fakeBridge';
import { expect, expectAccessible, test } from './test';

const ADA = 'Ada Okonkwo-Lindqvist';

const asked = (page: Page) =>
  page.evaluate(
    () => window.fakeBridge?.calls.filter(([name]) => name === 'biometrics.prompt').length,
  );
const pass = (page: Page) => page.evaluate(() => window.fakeBridge?.check.pass());
const fail = (page: Page) => page.evaluate(() => window.fakeBridge?.check.fail('Cancelled'));
const resume = (page: Page) => page.evaluate(() => window.fakeBridge?.fire('resume'));

/** What lies on top in the middle of the page: the member's screen, or something that hides it. */
const isCovered = (page: Page) =>
  page.evaluate(() => {
    const top = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    return top !== null && getComputedStyle(top).backdropFilter !== 'none';
  });

test.use({ viewport: { width: 400, height: 800 } });

test('a member locks the app behind their face', async ({ page, platform }) => {
  platform.control.settings({ biometrics: { enabled: true } });
  await page.addInitScript(installFakeBridge, { platform: 'ios' as const, biometrics: 'face' });
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  await page.goto('/');
  await page.getByPlaceholder('User name or e-mail').fill('ada');
  await page.getByPlaceholder('Password').fill('ada');
  await page.getByRole('button', { name: 'Sign in' }).click();

  const offer = page.getByRole('dialog', { name: 'Sign in with your face' });
  await expect(offer).toBeVisible();
  await expectAccessible(page);
  await offer.getByRole('button', { name: 'Not now' }).click();
  await expect(offer).toBeHidden();
  await resume(page);
  expect(await asked(page)).toBe(0);

  await page.reload();
  await offer.getByRole('button', { name: 'Use my face' }).click();
  await expect(offer).toBeHidden();
  expect(await asked(page)).toBe(0);

  await page.reload();
  await expect.poll(() => asked(page)).toBe(1);
  expect(await isCovered(page)).toBe(true);
  await fail(page);
  const failure = page.getByRole('dialog', {
    name: /^Biometric authentication failed: "Cancelled"$/,
  });
  await expect(failure).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  await resume(page);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  expect(await asked(page)).toBe(1);

  await failure.getByRole('button', { name: 'Try again' }).click();
  await expect(failure).toBeHidden();
  expect(await isCovered(page)).toBe(true);
  await pass(page);
  await expect.poll(() => isCovered(page)).toBe(false);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await resume(page);
  await expect.poll(() => isCovered(page)).toBe(true);
  await fail(page);
  await failure.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByPlaceholder('Password')).toBeVisible();
  await expect(page.getByText(ADA)).toHaveCount(0);
});
