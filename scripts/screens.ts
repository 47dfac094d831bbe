import type { Browser } from '@playwright/test';
import { signIn } from '../e2e/members';
import { ADMINISTRATOR, urlsFor } from '../e2e/routeUrls';
import { seedLargeDemo } from '../platform/demo/large';
import { createPlatform, type Platform } from '../platform/server';
import { budgets } from './budgets';

/**
 * In tenths of a second; longer than code that waits for the first list is held back where there is
 * none. They are counted one by one, so that a busy machine isn't taken for a page that has loaded.
 */
const QUIET_TIME = 35;
/** Pages open at once. Only their own processor time counts, so they hardly disturb each other. */
const PAGES = 4;
/** What may differ by chance. */
const LEAST = { processor: 0.1, bytes: 20_000 };

const ADMIN = 'ada';

interface Cost {
  /** Compressed sizes of the scripts, by URL. */
  scripts: Map<string, number>;
  /** Compressed bytes of everything that was loaded. */
  bytes: number;
  /** Seconds of work in the page's main thread. */
  processor: number;
}

/** What a screen loads and costs until it has come to rest. */
async function costOf(browser: Browser, platform: Platform, url: string): Promise<Cost> {
  const page = await browser.newPage({ baseURL: platform.url });
  await signIn(page, platform, ADMIN);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.addInitScript(() => performance.setResourceTimingBufferSize(10_000));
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
  const files = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ name, encodedBodySize }) => [name, encodedBodySize] as const),
  );
  const { metrics } = await devtools.send('Performance.getMetrics');
  await page.close();
  return {
    scripts: new Map(files.filter(([name]) => name.endsWith('.js'))),
    bytes: files.reduce((sum, [, size]) => sum + size, 0),
    processor: metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0,
  };
}

async function costsOf(browser: Browser, platform: Platform, urls: string[]): Promise<Cost[]> {
  const costs: Cost[] = [];
  const waiting = [...urls.entries()];
  const measureNext = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      costs[next[0]] = await costOf(browser, platform, next[1]);
    }
  };
  await Promise.all(Array.from({ length: PAGES }, measureNext));
  return costs;
}

const urlsOn = ({ control }: Platform) =>
  control
    ? ['/support', ...new Set(urlsFor({ username: ADMIN, rights: ADMINISTRATOR }, control))]
    : [];

/**
 * Lists what each screen loads beyond the empty frame: scripts, bytes and the three largest files.
 * Then names the screens that cost much more in an organisation of 5,000 members.
 */
export async function compareScreens(
  browser: Browser,
  report: (name: string, value: string) => void,
) {
  const demo = await createPlatform({ control: true });
  const urls = urlsOn(demo);
  const costs = await costsOf(browser, demo, urls);
  await demo.close();

  console.log("each screen's own scripts and their size (gzip), beyond the frame's");
  const [frame] = costs;
  costs.forEach(({ scripts }, index) => {
    if (!index) return;
    const own = [...scripts].filter(([name]) => !frame?.scripts.has(name));
    const total = own.reduce((sum, [, size]) => sum + size, 0);
    const largest = own
      .sort(([, one], [, other]) => other - one)
      .slice(0, 3)
      .map(([name, size]) => `${name.replace(/.*\/|-[^-]*$/g, '')} ${Math.round(size / 1000)}`);
    const count = `${own.length} of ${budgets.screen.scripts}`;
    report(`  ${urls[index]}`, `${count}, ${Math.round(total / 1000)} kB: ${largest.join(', ')}`);
  });

  const large = await createPlatform({ control: true, seed: seedLargeDemo });
  const grown = await costsOf(browser, large, urlsOn(large));
  await large.close();

  const { processor, bytes } = budgets.largeOrganisation;
  console.log(`screens that cost over ${processor} × the processor time or ${bytes} × the bytes`);
  console.log('in an organisation of 5,000 members');
  grown.forEach((after, index) => {
    const before = costs[index];
    if (!before) return;
    const exceeds = (key: 'processor' | 'bytes') =>
      after[key] > before[key] * budgets.largeOrganisation[key] + LEAST[key];
    if (!exceeds('processor') && !exceeds('bytes')) return;
    const seconds = `${before.processor.toFixed(1)} → ${after.processor.toFixed(1)} s`;
    const kilobytes = `${Math.round(before.bytes / 1000)} → ${Math.round(after.bytes / 1000)} kB`;
    report(`  ${urls[index]}`, `${seconds}, ${kilobytes}`);
  });
}
