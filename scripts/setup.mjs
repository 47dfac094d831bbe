import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const MINIMUM_NODE = [20, 19];
const STAMP = 'node_modules/.installed';

/** Prints the message and exits with an error. */
export function fail(message) {
  console.error(message);
  process.exit(1);
}

function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  const [wantedMajor, wantedMinor] = MINIMUM_NODE;
  if (major > wantedMajor || (major === wantedMajor && minor >= wantedMinor)) return;
  fail(`Node.js ${MINIMUM_NODE.join('.')} or later is needed; this is ${process.versions.node}.`);
}

/** Installs the packages of the lock file, unless they are there already. */
export function installPackages() {
  checkNode();
  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === wanted) return;
  console.log('Installing packages…');
  const install = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: ['ignore', 'ignore', 'pipe'],
    shell: process.platform === 'win32',
  });
  if (install.status !== 0) {
    const reason = String(install.stderr).match(/npm error (?!code)(.*)/)?.[1] ?? 'npm ci failed';
    fail(`The packages are missing and could not be installed (is there a network?): ${reason}`);
  }
  writeFileSync(STAMP, wanted);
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

/** Finds a browser for the tests, or installs Debian's package or else Playwright's build. */
export function installBrowser() {
  const given = process.env.CHROMIUM ?? onPath(BROWSERS);
  if (given) return given;
  console.log('Installing Chromium…');
  const root = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const apt = (...args) => {
    const [command, ...rest] = [...root, 'apt-get', ...args];
    return quietly(command, rest);
  };
  if (onPath(['apt-get'])) {
    apt('update');
    DEBIAN_BROWSERS.some((name) => apt('install', '-y', name));
    const installed = onPath(BROWSERS);
    if (installed) return installed;
  }
  if (quietly('npx', ['playwright', 'install', 'chromium'])) return '';
  fail(
    'Chromium is missing and could not be installed: put one on the PATH or name it in CHROMIUM.',
  );
}
