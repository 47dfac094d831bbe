import { type Browser, chromium, type Page } from '@playwright/test';
import { createPlatform } from '../platform/server';

const SLOWDOWN = 4;

interface Load {
  /** Compressed bytes of script that came over the network. */
  script: number;
  requests: string[];
}

/** Slows the processor and counts what a page loads from then on. */
async function measure(page: Page) {
  const load: Load = { script: 0, requests: [] };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const scripts = new Set<string>();
  devtools.on('Network.responseReceived', ({ requestId, type, response }) => {
    load.requests.push(new URL(response.url).pathname);
    if (type === 'Script') scripts.add(requestId);
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) load.script += encodedDataLength;
  });
  return load;
}

const report = (name: string, value: string) => console.log(`${name.padEnd(44)} ${value}`);
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;

async function signInScreen(browser: Browser, url: string) {
  const page = await browser.newPage();
  const load = await measure(page);
  const started = Date.now();
  await page.goto(url);
  await page.getByRole('textbox').first().click();
  const usable = Date.now() - started;
  await page.waitForLoadState('networkidle');
  report('sign-in: script (gzip)', kilobytes(load.script));
  report(`sign-in: first usable field, processor / ${SLOWDOWN}`, `${usable} ms`);
  report('sign-in: requests', `${load.requests.length}`);
  await page.close();
}

const platform = await createPlatform();
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
await signInScreen(browser, platform.url);
await browser.close();
await platform.close();
