/*
 * Starts the platform from the command line and prints its URL. With `PLATFORM_URL` set, only the
 * client's pages go to `serveForRealServer`, and neither the seed nor `printLink` is used.
 * Otherwise `createPlatform` gets the pages, a seeded store and the console as its mailbox.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { deserialize, serialize } from 'node:v8';
import { seedDemo } from './demo';
import { seedLargeDemo } from './demo/large';
import { demoClaim, demoSignIns } from './demo/signIns';
import type { Seed } from './engine';
import { staticPages } from './pages/static';
import { serveForRealServer } from './realServer';
import { createPlatform } from './server';
import type { Mail } from './store/mails';
import type { Sessions } from './store/sessions';

const SESSIONS_FILE = fileURLToPath(new URL('../node_modules/.sessions', import.meta.url));

/** Resumes the sessions of the last process, and leaves these to the next one. */
function keepSessions({ bySessionKey }: Sessions): void {
  // The first start finds no file and begins with an empty map.
  const kept: typeof bySessionKey = existsSync(SESSIONS_FILE)
    ? deserialize(readFileSync(SESSIONS_FILE))
    : new Map();
  for (const [key, session] of kept) bySessionKey.set(key, session);
  // Exit handlers can't wait for asynchronous work, so the file has to be written synchronously.
  process.on('exit', () => writeFileSync(SESSIONS_FILE, serialize(bySessionKey)));
}

const DEFAULT_PORT = 8080;
/**
 * `||` also covers an empty `PORT`, which `Number` would turn into 0. The text "0" is truthy and
 * stays 0.
 */
const port = Number(process.env.PORT || DEFAULT_PORT);
const target = process.env.PLATFORM_URL;

/** Serves the client from its sources, and keeps members signed in when the platform restarts. */
const isDevelopment = process.argv.includes('--dev');

async function chosenPages() {
  if (isDevelopment) {
    // Imported on demand, so that the development module is loaded only with `--dev`.
    return (await import('./pages/development')).developmentPages();
  }
  return staticPages(fileURLToPath(new URL('../dist', import.meta.url)));
}

/** No mail leaves this machine, so the console is the mailbox. */
const printLink = ({ to, subject, values }: Mail) =>
  console.log(`Mail to ${to}: ${subject}\n  ${values.link}\n`);

const seed: Seed = (store) => {
  if (process.argv.includes('--large')) seedLargeDemo(store);
  else seedDemo(store);
  if (isDevelopment) keepSessions(store.sessions);
};

async function start(): Promise<string> {
  const pages = await chosenPages();
  if (target) {
    const { url } = await serveForRealServer({ port, target, pages });
    return `${url}, with the platform at ${target}`;
  }
  const { url } = await createPlatform({ port, pages, seed, onLinkMailed: printLink });
  return `${url}\n\n${demoSignIns}\n\n${demoClaim}`;
}

try {
  console.log(`\n${await start()}\n`);
} catch (error) {
  const { code, message } = error as NodeJS.ErrnoException;
  console.error(
    code === 'EADDRINUSE'
      ? `Port ${port} is taken: choose another one with PORT.`
      : `Cannot start: ${message}`,
  );
  // Ends the process with a failure code, even if something that was already started would keep it
  // alive.
  process.exit(1);
}
