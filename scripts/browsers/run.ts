import { resolve } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { createServer } from 'vite';
import { edit, KEYS } from '../../e2e/editorKeys';
import { BROWSERS, type Browser } from './drivers';

const PATIENCE_MS = 60_000;

const words = process.argv.slice(2);
const isBrowser = (word: string) => Object.hasOwn(BROWSERS, word);
const browsers = Object.entries(BROWSERS).filter(
  ([name]) => !words.some(isBrowser) || words.includes(name),
);
const wanted = words.filter((word) => !isBrowser(word));
const cases = KEYS.map(([start, keys, value, except], index) => ({
  number: index + 1,
  start,
  keys,
  value,
  except,
})).filter(
  ({ number, start, keys }) =>
    !wanted.length ||
    wanted.some((word) =>
      Number(word) ? Number(word) === number : `${start} ${keys}`.includes(word),
    ),
);

/** A page with nothing but the text editor. */
const server = await createServer({
  configFile: 'vite.config.ts',
  root: 'scripts/browsers/page',
  cacheDir: resolve('.cache/page'),
  logLevel: 'warn',
  server: { host: '127.0.0.1', hmr: false, watch: null },
});
await server.listen();
const url = server.resolvedUrls?.local[0] ?? '';

/** Resolves to the number of cases that failed. */
async function runIn(name: string, start: () => Promise<Browser>, key = '') {
  const open = async () => {
    const browser = await start();
    await browser.open(url);
    return browser;
  };
  let browser = await open();
  const attempt = async (text: string, keys: string) => {
    const tooLong = setTimeout(PATIENCE_MS, undefined, { ref: false }).then(() => {
      throw new Error('The browser does not answer');
    });
    try {
      return await Promise.race([edit(browser, text, keys), tooLong]);
    } catch (error) {
      await browser.close();
      browser = await open();
      throw error;
    }
  };

  let failed = 0;
  const expected = cases.filter(({ except, keys }) => except !== name && keys.includes(key));
  for (const { number, start: text, keys, value } of expected) {
    // The browsers' drivers crash now and then.
    const found = await attempt(text, keys).catch(() => attempt(text, keys).catch(String));
    if (found === value) continue;
    failed++;
    console.log(`\n${name} ${number}: ${text}  ${keys}\n  wanted ${value}\n  got    ${found}`);
  }
  await browser.close();
  console.log(`\n${name}: ${expected.length - failed} passed, ${failed} failed`);
  return failed;
}

const failures = await Promise.all(
  browsers.map(([name, { start, packages, key }]) =>
    runIn(name, start, key).catch((error) => {
      const isMissing = error.code === 'ENOENT';
      console.log(
        `\n${name}: ${isMissing ? `${error.path} is missing. Install Debian's ${packages}.` : error}`,
      );
      return 1;
    }),
  ),
);
process.exit(failures.some(Boolean) ? 1 : 0);
