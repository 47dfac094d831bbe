import { spawn } from 'node:child_process';
import { readdirSync, renameSync, rmSync } from 'node:fs';
import os from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { stripVTControlCharacters } from 'node:util';
import { alone, fail, installPackages, prepareBrowser } from './setup.mjs';

process.chdir(join(dirname(fileURLToPath(import.meta.url)), '..'));

const tool = (name) => join('node_modules', '.bin', name);

/**
 * Runs a command, streaming its output or, with `gather`, buffering it for parallel runs.
 * With `errorsOnly`, only the error output is streamed.
 */
function run(command, args, { gather = false, errorsOnly = false, env = {} } = {}) {
  const stream = gather ? 'pipe' : 'inherit';
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      stdio: ['ignore', errorsOnly ? 'ignore' : stream, stream],
      env: { ...process.env, ...env },
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', (error) => resolve({ code: 1, output: error.message }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

async function must(command, args, options) {
  const { code, output } = await run(command, args, options);
  if (code === 0) return;
  process.stderr.write(output);
  process.exit(code);
}

const generate = () =>
  alone(() => must(tool('graphql-codegen'), ['--config', 'codegen.ts'], { gather: true }));

/** Built here first, so that `npm start` can serve the last build while the next one is made. */
const NEW_BUILD = resolve('dist.new');
const BUILD = [tool('vite'), ['build', '--logLevel', 'warn', '--outDir', NEW_BUILD]];

function replaceBuild() {
  rmSync('dist', { recursive: true, force: true });
  renameSync(NEW_BUILD, 'dist');
}

const build = () =>
  alone(async () => {
    console.log('Building the client…');
    await must(...BUILD, { gather: true });
    replaceBuild();
  });

const serve = (args) => run(process.execPath, ['--import', 'tsx', 'platform/main.ts', ...args]);

/** Reruns a script whenever a module that it imports, or a file in one of the folders, changes. */
function watch(folders, script, options) {
  const flags = [
    '--clear-screen=false',
    ...folders.map((folder) => `--include=${folder}`),
    '--exclude=**/generated/**',
    '--exclude=**/*.test.ts',
  ];
  return run(tool('tsx'), ['watch', ...flags, ...script], options);
}

/** Runs a check and prints its heading and output together when it finishes. */
async function check(name, command, args, env) {
  const started = Date.now();
  const { code, output } = await run(command, args, { gather: true, env });
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  console.log(`\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s)`);
  if (code !== 0 || process.env.VERBOSE) console.log(output.trim());
  return { name, code, output: stripVTControlCharacters(output) };
}

/** Parses pass and fail counts. Vitest prints one "Tests" line, Playwright a line for each. */
function tally(output) {
  const count = (word) =>
    Number(output.match(new RegExp(`^\\s*(?:Tests\\s.*?)?(\\d+) ${word}\\b`, 'm'))?.[1] ?? 0);
  return { passed: count('passed') + count('flaky'), failed: count('failed') };
}

/** The browser tests that failed at first, as Playwright lists them below their number. */
const repeatedTests = (output) =>
  (output.match(/^ +\d+ flaky\n((?: {4}.*\n)+)/m)?.[1].match(/\S.*/g) ?? []).map((line) =>
    line.replace(/[ ─]+$/, ''),
  );

/** The test files whose path contains one of the words, in any case. Exits if a word has none. */
function testFilesOf(words) {
  const files = ['app', 'lib', 'platform', 'scripts', 'e2e']
    .flatMap((top) => readdirSync(top, { recursive: true }).map((file) => `${top}/${file}`))
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => /\.(test|spec)\.tsx?$/.test(file));
  return words.flatMap((word) => {
    const matches = files.filter((file) => file.toLowerCase().includes(word.toLowerCase()));
    if (matches.length === 0) fail(`No test file has "${word}" in its path.`);
    return matches;
  });
}

const unitTests = (files = [], env = {}) =>
  check('unit tests', tool('vitest'), ['run', '--silent=passed-only', ...files], env);

async function browserTests(files = [], workers = {}) {
  const env = { CHROMIUM: await prepareBrowser(), ...workers };
  const built = await alone(async () => {
    const result = await check('build', ...BUILD);
    if (result.code === 0) replaceBuild();
    return result;
  });
  if (built.code !== 0) return [built];
  return [built, await check('browser tests', tool('playwright'), ['test', ...files], env)];
}

/**
 * Each worker of the unit tests first loads the whole client, so a few get by with less work. The
 * browser tests take longest and get the other cores.
 */
function shareCores() {
  const cores = os.availableParallelism();
  const unit = Math.max(1, Math.floor(cores / 4));
  const env = (workers) => ({ TEST_WORKERS: process.env.TEST_WORKERS || String(workers) });
  return { unit: env(unit), browser: env(Math.max(1, cores - unit)) };
}

function allChecks() {
  const workers = shareCores();
  return [
    check('types', tool('tsc'), ['--noEmit']),
    check('lint', tool('biome'), ['ci', '--colors=off', '.']),
    check('imports', process.execPath, ['scripts/imports/check.mjs']),
    unitTests([], workers.unit),
    browserTests([], workers.browser),
  ];
}

function areaChecks(words) {
  const files = testFilesOf(words);
  const browser = files.filter((file) => file.startsWith('e2e/'));
  const unit = files.filter((file) => !browser.includes(file));
  return [unit.length ? unitTests(unit) : [], browser.length ? browserTests(browser) : []];
}

/** Runs every check in parallel, or only the tests of the areas named, then prints totals. */
async function test(words) {
  await generate();
  const results = (await Promise.all(words.length ? areaChecks(words) : allChecks())).flat();

  const tallies = results.filter(({ name }) => name.endsWith('tests')).map((r) => tally(r.output));
  const total = (key) => tallies.reduce((sum, tally) => sum + tally[key], 0);
  // A check can fail without a failed test, such as by an error that nobody has caught.
  const failed = results.filter(({ code }) => code !== 0).map(({ name }) => name);
  const checks = failed.length ? `. FAILED: ${failed.join(', ')}` : '';
  console.log(`\n${total('passed')} passed, ${total('failed')} failed${checks}`);
  const repeated = results.flatMap(({ output }) => repeatedTests(output));
  if (repeated.length) console.log(`Passed only when repeated: ${repeated.join('; ')}`);
  process.exit(failed.length ? 1 : 0);
}

/** Runs a script that opens the built client in the tests' browser. */
async function inBrowser(script, args = []) {
  const env = { CHROMIUM: await prepareBrowser() };
  await generate();
  await build();
  process.exit((await run(process.execPath, ['--import', 'tsx', script, ...args], { env })).code);
}

const commands = {
  async start(args) {
    await generate();
    await build();
    process.exit((await serve(args)).code);
  },
  async dev() {
    await generate();
    const codegen = ['node_modules/@graphql-codegen/cli/cjs/bin.js', '--config', 'codegen.ts'];
    watch(['platform/schema', 'platform/phrases', 'lib/phrases', 'app/vantor/gql/src'], codegen, {
      errorsOnly: true,
    });
    process.exit((await watch(['platform'], ['platform/main.ts', '--dev'])).code);
  },
  async build() {
    await generate();
    await build();
    console.log('The client is in dist/');
  },
  test,
  async 'test:browsers'(args) {
    await generate();
    const script = ['--import', 'tsx', 'scripts/browsers/run.ts', ...args];
    process.exit((await run(process.execPath, script)).code);
  },
  bench: (args) => inBrowser('scripts/bench.ts', args),
  screenshots: () => inBrowser('scripts/screenshots.ts'),
};

const [name = 'start', ...args] = process.argv.slice(2);
await alone(installPackages);
await commands[name](args);
