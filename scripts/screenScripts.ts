import type { Page } from '@playwright/test';
import { ADMINISTRATOR, urlsFor } from '../e2e/routeUrls';
import type { PlatformControl } from '../platform/server';

/** The scripts that a page has loaded, by file name, with their compressed sizes. */
async function scriptsOf(page: Page, url: string) {
  await page.goto(url);
  await page.waitForLoadState('networkidle');
  const entries = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ name, encodedBodySize }) => [name, encodedBodySize] as const),
  );
  await page.close();
  return new Map(entries.filter(([name]) => name.endsWith('.js')));
}

/** Lists what each screen loads beyond the empty frame, and its three largest files. */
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
    report(`  ${url}`, `${Math.round(total / 1000)} kB: ${largest.join(', ')}`);
  }
}
