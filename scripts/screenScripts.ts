import type { Page } from '@playwright/test';
import { ADMINISTRATOR, urlsFor } from '../e2e/routeUrls';
import type { PlatformControl } from '../platform/server';
import { budgets } from './budgets';

/**
 * In tenths of a second; longer than code that waits for the first list is held back where there is
 * none. They are counted one by one, so that a busy machine isn't taken for a page that has loaded.
 */
const QUIET_TIME = 35;

/** The scripts that a page has loaded, by file name, with their compressed sizes. */
async function scriptsOf(page: Page, url: string) {
  await page.goto(url);
  await page.evaluate(async (quietTime) => {
    let loaded = 0;
    for (let quiet = 0; quiet < quietTime; quiet++) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      const { length } = performance.getEntriesByType('resource');
      if (length !== loaded) quiet = 0;
      loaded = length;
    }
  }, QUIET_TIME);
  const entries = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ name, encodedBodySize }) => [name, encodedBodySize] as const),
  );
  await page.close();
  return new Map(entries.filter(([name]) => name.endsWith('.js')));
}

/** Lists what each screen loads beyond the empty frame: scripts, bytes and the three largest files. */
export async function listScreenScripts(
  open: () => Promise<Page>,
  control: PlatformControl,
  report: (name: string, value: string) => void,
) {
  const frame = await scriptsOf(await open(), '/support');
  for (const url of new Set(urlsFor({ username: 'ada', rights: ADMINISTRATOR }, control))) {
    const own = [...(await scriptsOf(await open(), url))].filter(([name]) => !frame.has(name));
    const total = own.reduce((sum, [, size]) => sum + size, 0);
    const largest = own
      .sort(([, one], [, other]) => other - one)
      .slice(0, 3)
      .map(([name, size]) => `${name.replace(/.*\/|-[^-]*$/g, '')} ${Math.round(size / 1000)}`);
    const count = `${own.length} of ${budgets.screen.scripts}`;
    report(`  ${url}`, `${count}, ${Math.round(total / 1000)} kB: ${largest.join(', ')}`);
  }
}
