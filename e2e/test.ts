import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import { createPlatform, type Platform, type PlatformControl } from '../platform/server';

interface Fixtures {
  /** A platform of this test's own, with the switches that delay, refuse and cut. */
  platform: Platform & { control: PlatformControl };
  /** Console messages that a test provokes on purpose; every other error fails it. */
  expectedErrors: RegExp[];
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
  platform: async ({}, use) => {
    const platform = await createPlatform({ port: 0, control: true });
    if (!platform.control) throw new Error('The platform was started without its switches');
    await use({ ...platform, control: platform.control });
    await platform.close();
  },
  baseURL: async ({ platform }, use) => use(platform.url),
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
  expectedErrors: async ({}, use) => use([]),
  page: async ({ page, expectedErrors }, use) => {
    const errors = watchErrors(page);
    await use(page);
    const unexpected = errors.filter((error) => !expectedErrors.some((known) => known.test(error)));
    expect(unexpected, 'errors in the console').toEqual([]);
  },
});

/** Gathers what a page writes as an error, exceptions included. */
export function watchErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  return errors;
}

/**
 * Every screen a test opens is readable for everyone. The page itself is fixed in size, because it is
 * the phone app's screen as well.
 */
export async function expectAccessible(page: Page) {
  // What still fades in would be judged by the colours of that moment.
  await page.waitForFunction(() =>
    document
      .getAnimations()
      .every(
        ({ playState, effect }) =>
          playState !== 'running' || effect?.getComputedTiming().endTime === Infinity,
      ),
  );
  const { violations } = await new AxeBuilder({ page }).disableRules('meta-viewport').analyze();
  const found = violations.map(
    ({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`,
  );
  expect(found).toEqual([]);
}

export { expect };
