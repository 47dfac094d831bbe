import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page, type Route } from '@playwright/test';
import { createPlatform, type Platform, type PlatformControl } from '../platform/server';
import { routeOperation } from './operations';

interface Fixtures {
  /** A fresh platform per test, with controls to delay or fail requests and drop sockets. */
  platform: Platform & { control: PlatformControl };
  /**
   * Console messages that a test provokes on purpose; every other error fails it. Give `test.use` a
   * single pattern: Playwright takes the second item of an array for options.
   */
  expectedErrors: RegExp[];
}

/** Moves the organisation to the managed back end, for the clients that start from now on. */
export function moveToManagedBackEnd({ url, control }: Platform) {
  const appSyncUri = `${url}/graphql/managed`;
  control?.settings({ graphql_settings: { useAppSync: true, appSyncUri, appSyncApiKey: 'key' } });
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
  platform: async ({}, use) => {
    const platform = await createPlatform({ port: 0, control: true });
    if (!platform.control) throw new Error('The platform was started without test controls');
    if (process.env.TEST_BACK_END === 'managed') moveToManagedBackEnd(platform);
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

/** Collects a page's console errors and uncaught exceptions. */
export function watchErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  return errors;
}

/**
 * Lets the next request for an operation or a URL reach the server, and loses what it answers. A query
 * that would tell what became of it can fail too, until the returned function is called.
 */
export async function loseAnswer(page: Page, request: string | RegExp, query?: string) {
  let restore = async () => {};
  const lose = async (route: Route) => {
    await route.fetch();
    if (query) restore = await routeOperation(page, query, (next) => next.fulfill({ status: 400 }));
    await route.abort();
  };
  if (typeof request === 'string') await routeOperation(page, request, lose, { times: 1 });
  else await page.route(request, lose, { times: 1 });
  return () => restore();
}

/**
 * Lets the next request for an operation reach the server, and holds what it answers until the returned
 * function is called. (The platform's own `hold` has the server answer later, with what is true then.)
 */
export async function holdAnswer(page: Page, operation: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const hold = async (route: Route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  };
  await routeOperation(page, operation, hold, { times: 1 });
  return release;
}

/** Sends nothing over the page's socket until the returned function is called. */
export async function holdSocket(page: Page) {
  let connect = () => {};
  const mayConnect = new Promise<void>((resolve) => {
    connect = resolve;
  });
  await page.routeWebSocket(/graphql/, (socket) => {
    const server = socket.connectToServer();
    socket.onMessage((message) => mayConnect.then(() => server.send(message)));
  });
  return connect;
}

// It comes with the package that drives it.
const driver = createRequire(import.meta.url).resolve('@axe-core/playwright');
const axeScript = createRequire(driver).resolve('axe-core/axe.min.js');

/** Loading axe takes longer than running it, so each document does it once. */
const axeSource = `if (!('axe' in window)) {${readFileSync(axeScript, 'utf8')}}`;

/** Runs axe on the current screen. */
export async function expectAccessible(page: Page) {
  expect(await accessibilityFaults(page)).toEqual([]);
}

/** What axe finds on the current screen, as text. */
export async function accessibilityFaults(page: Page) {
  // A toast may leave during the check, and would be found half faded.
  const hasFaults = (await findFaults(page)).length > 0;
  return hasFaults ? findFaults(page) : [];
}

async function findFaults(page: Page) {
  // Wait for animations, or contrast would be measured mid-fade. Some start a frame late.
  await page.evaluate(async () => {
    const isStill = () =>
      document
        .getAnimations()
        .every(
          ({ playState, effect }) =>
            playState !== 'running' || effect?.getComputedTiming().endTime === Infinity,
        );
    for (let frames = 0; frames < 3; frames = isStill() ? frames + 1 : 0) {
      await new Promise(requestAnimationFrame);
    }
  });
  // Legacy mode runs in the page itself; the default opens a second page for every check.
  const { violations } = await new AxeBuilder({ page, axeSource })
    .setLegacyMode()
    .options({ resultTypes: ['violations'] })
    // Only the phone app disables zoom.
    .disableRules((await page.evaluate(() => 'deviceBridge' in window)) ? ['meta-viewport'] : [])
    .analyze();
  return violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join(' ')}`);
}

export { expect };
