import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { delimiter, join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

const STAMP = 'node_modules/.installed';

/** Prints the message and exits with an error. */
export function fail(message) {
  console.error(message);
  process.exit(1);
}

const hashOf = (text) => createHash('sha256').update(text).digest('hex');

/** The bundler and the tests load packages in a way that these versions brought. */
function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major === 20 ? minor >= 19 : major > 22 || (major === 22 && minor >= 12)) return;
  fail(`Node.js 20.19, or 22.12 or later, is needed; this is ${process.versions.node}.`);
}

const LOCK_FOLDER = '.cache';
const LOCK = `${LOCK_FOLDER}/busy`;

/** The process that holds the lock, unless it was killed. */
function lockHolder() {
  try {
    const id = Number(readFileSync(LOCK, 'utf8'));
    if (id === process.pid) return undefined;
    process.kill(id, 0);
    return id;
  } catch {
    return undefined;
  }
}

function takeLock() {
  mkdirSync(LOCK_FOLDER, { recursive: true });
  try {
    writeFileSync(LOCK, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code === 'EEXIST') return false;
    throw error;
  }
}

/** Lets only one command at a time change what they share: the packages and the build. */
export async function alone(work) {
  for (let isTold = false; !takeLock(); isTold = true) {
    const holder = lockHolder();
    if (!holder) {
      rmSync(LOCK, { force: true });
      continue;
    }
    if (!isTold)
      console.log(`Waiting for the npm command that is at work here (process ${holder})…`);
    await setTimeout(500);
  }
  try {
    return await work();
  } finally {
    rmSync(LOCK, { force: true });
  }
}

/** An interrupted `npm install` may have left out some packages. */
function areInstalled(lockFile) {
  if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== hashOf(lockFile)) return false;
  return Object.entries(JSON.parse(lockFile).packages).every(
    ([folder, { optional }]) => optional || existsSync(join(folder, 'package.json')),
  );
}

/** Installs the packages of the lock file, unless they are there already. */
export function installPackages() {
  checkNode();
  const lockFile = readFileSync('package-lock.json', 'utf8');
  if (areInstalled(lockFile)) return;
  console.log('Installing packages, which takes some minutes…');
  const options = ['--no-audit', '--no-fund', '--loglevel=error', '--fetch-retry-maxtimeout=10000'];
  const install = spawnSync('npm', ['ci', ...options], {
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (install.status !== 0) fail('The packages could not be installed, for the reason above.');
  writeFileSync(STAMP, hashOf(lockFile));
}

function onPath(names) {
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {}
    }
  }
}

/** The headless shell comes first: it runs the tests in two thirds of the time. */
const DEBIAN_BROWSERS = ['chromium-headless-shell', 'chromium'];
const BROWSERS = [...DEBIAN_BROWSERS, 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function quietly(command, args) {
  try {
    execFileSync(command, args, { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
}

/** The oldest version with which all browser tests are known to pass. 153 fails one, 150 two. */
const PASSING_CHROMIUM = 156;

/** Starts the browser once: its version can't be had in another way on every system. */
async function checkBrowser(executablePath) {
  const { chromium } = await import('@playwright/test');
  const browser = await chromium
    .launch({ executablePath: executablePath || undefined })
    .catch(({ message }) =>
      fail(`${executablePath || 'Chromium'} does not start. Name another in CHROMIUM.\n${message}`),
    );
  const version = browser.version();
  await browser.close();
  if (Number.parseInt(version, 10) >= PASSING_CHROMIUM) return;
  console.log(
    `This is Chromium ${version}. Before ${PASSING_CHROMIUM}, tests may fail for faults of the browser: install a newer one, or name it in CHROMIUM.`,
  );
}

/** The browser for the tests. Says so if it is too old for them. */
export async function prepareBrowser() {
  const browser = findBrowser();
  await checkBrowser(browser);
  return browser;
}

/** Finds a browser, or installs Debian's package or else Playwright's build. */
function findBrowser() {
  const given = process.env.CHROMIUM || onPath(BROWSERS);
  if (given) return given;
  console.log('Installing Chromium…');
  const root = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const noQuestions = ['env', 'DEBIAN_FRONTEND=noninteractive'];
  const [command, ...before] = [...root, ...noQuestions, 'apt-get'];
  const apt = (...args) => quietly(command, [...before, ...args]);
  // What the package recommends includes a printer service and a desktop.
  const lean = ['install', '-y', '--no-install-recommends', 'fonts-liberation'];
  if (onPath(['apt-get'])) {
    apt('update');
    DEBIAN_BROWSERS.some((name) => apt(...lean, name));
    const installed = onPath(BROWSERS);
    if (installed) return installed;
  }
  if (quietly('npx', ['playwright', 'install', 'chromium'])) return '';
  fail(
    'Chromium is missing and could not be installed: put one on the PATH or name it in CHROMIUM.',
  );
}
