import { spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  accessSync,
  copyFileSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { chromium } from '@playwright/test';
import WebSocket from 'ws';
import type { DrivenPage } from '../../e2e/editorKeys';

/** A browser with one page. */
export interface Browser extends DrivenPage {
  open(url: string): Promise<unknown>;
  close(): Promise<void>;
}

/** The characters that stand for keys in both browsers' protocols. */
const KEYS: Record<string, string> = {
  Backspace: '\uE003',
  Tab: '\uE004',
  Enter: '\uE006',
  Shift: '\uE008',
  Control: '\uE009',
  Alt: '\uE00A',
  Escape: '\uE00C',
  Space: ' ',
  PageUp: '\uE00E',
  PageDown: '\uE00F',
  End: '\uE010',
  Home: '\uE011',
  ArrowLeft: '\uE012',
  ArrowUp: '\uE013',
  ArrowRight: '\uE014',
  ArrowDown: '\uE015',
  Delete: '\uE017',
};

/** Both protocols describe keys and the mouse in the same way. */
function input(act: (actions: object[]) => Promise<unknown>): Omit<DrivenPage, 'evaluate'> {
  const [down, up] = [
    { type: 'pointerDown', button: 0 },
    { type: 'pointerUp', button: 0 },
  ];
  const move = (x: number, y: number) => ({
    type: 'pointerMove',
    x: Math.round(x),
    y: Math.round(y),
    duration: 0,
  });
  const moveMouse = (...actions: object[]) =>
    act([{ type: 'pointer', id: 'mouse', parameters: { pointerType: 'mouse' }, actions }]);
  return {
    async press(keys) {
      const values = keys.split(/\+(?=.)/).map((key) => KEYS[key] ?? key);
      const down = values.map((value) => ({ type: 'keyDown', value }));
      const up = values.toReversed().map((value) => ({ type: 'keyUp', value }));
      await act([{ type: 'key', id: 'keyboard', actions: [...down, ...up] }]);
    },
    // Sooner, browsers would take a double click after another for a triple one.
    click: (x, y, count = 1) =>
      moveMouse(
        { type: 'pause', duration: 600 },
        move(x, y),
        ...Array.from({ length: count }, () => [down, up]).flat(),
      ),
    drag: (x, y, toX, toY) => moveMouse(move(x, y), down, move(toX, toY), up),
  };
}

/** Starts a program, and waits until it writes where it can be reached. */
async function start(command: string, args: string[], pattern: RegExp) {
  const program = spawn(command, args, { stdio: ['ignore', 'ignore', 'pipe'] });
  const address = await new Promise<string>((resolve, reject) => {
    let text = '';
    program.stderr.on('data', (part) => {
      text += part;
      const found = text.match(pattern);
      if (found) resolve(found[0]);
    });
    program.on('error', reject).on('exit', () => reject(new Error(`${command} stopped: ${text}`)));
  });
  return { program, address };
}

async function firefox(): Promise<Browser> {
  const profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  const args = ['--headless', '--remote-debugging-port=0', '--profile', profile];
  const { program, address } = await start('firefox-esr', args, /ws:\S+/);
  const exited = once(program, 'exit');
  const socket = new WebSocket(`${address}/session`);
  const end = new AbortController();
  socket.on('close', () => end.abort());
  await once(socket, 'open');
  /** Answers come in order, and nothing else does. */
  const call = async (method: string, params: object) => {
    socket.send(JSON.stringify({ id: 1, method, params }));
    const [data] = await once(socket, 'message', end);
    const { result, message } = JSON.parse(String(data));
    if (!result) throw new Error(message);
    return result;
  };
  await call('session.new', { capabilities: {} });
  // Only a new tab gets the focus, without which the arrow keys do nothing.
  const { context } = await call('browsingContext.create', { type: 'tab' });
  return {
    ...input((actions) => call('input.performActions', { context, actions })),
    open: (url) => call('browsingContext.navigate', { context, url, wait: 'complete' }),
    async evaluate(script) {
      const expression = `JSON.stringify(${script}) ?? 'null'`;
      const params = { expression, target: { context }, awaitPromise: false };
      const { result, exceptionDetails } = await call('script.evaluate', params);
      if (!result) throw new Error(exceptionDetails.text);
      return JSON.parse(result.value);
    },
    async close() {
      program.kill();
      await exited;
      rmSync(profile, { recursive: true, force: true });
    },
  };
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const address = server.address();
  server.close();
  return typeof address === 'object' && address ? address.port : 0;
}

/** On Linux, this engine has no name for Shift+Tab, which is "Tab" in Safari. */
const nameShiftTab = `addEventListener('keydown', (event) => {
  if (event.code === 'Tab') Object.defineProperty(event, 'key', { value: 'Tab' });
}, true)`;

/** Safari's engine, on a screen of its own. */
async function webkit(): Promise<Browser> {
  const screen = await start('Xvfb', ['-displayfd', '2'], /\d+(?=\n)/);
  const port = await freePort();
  const env = { ...process.env, DISPLAY: `:${screen.address}` };
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], { stdio: 'ignore', env });
  await once(driver, 'spawn');
  const call = async (path: string, body?: object) => {
    const response = await fetch(`http://127.0.0.1:${port}${path}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
    });
    const { value } = await response.json();
    if (value?.error) throw new Error(value.message);
    return value;
  };
  while (!(await call('/status').catch(() => false))) await setTimeout(50);
  const { sessionId } = await call('/session', { capabilities: {} });
  const session = `/session/${sessionId}`;
  const evaluate = (script: string) =>
    call(`${session}/execute/sync`, { script: `return ${script}`, args: [] });
  return {
    ...input((actions) => call(`${session}/actions`, { actions })),
    async open(url) {
      await call(`${session}/url`, { url });
      await evaluate(nameShiftTab);
    },
    evaluate,
    async close() {
      driver.kill();
      screen.program.kill();
    },
  };
}

const CHROMIUM = '/usr/lib/chromium';

const FONTS = '/usr/share/fonts/truetype/liberation';

/** Of all Chromiums, only the shell for its own tests can edit by the rules of another system. */
async function shellFor(system: 'win' | 'android'): Promise<Browser> {
  accessSync(FONTS);
  accessSync(`${CHROMIUM}/chromium-shell`);
  // The shell looks for fonts below the folder that it is in.
  const home = mkdtempSync(join(tmpdir(), 'shell-'));
  const shell = join(home, 'chromium-shell');
  copyFileSync(`${CHROMIUM}/chromium-shell`, shell);
  for (const name of readdirSync(CHROMIUM))
    if (name !== 'chromium-shell') symlinkSync(join(CHROMIUM, name), join(home, name));
  symlinkSync('/usr', join(home, 'usr'));
  mkdirSync(join(home, 'etc/fonts'), { recursive: true });
  const fonts = `<fontconfig><dir>${FONTS}</dir><cachedir>/fonts</cachedir></fontconfig>`;
  writeFileSync(join(home, 'etc/fonts/fonts.conf'), fonts);
  // It ends with its first page, and has no calls for others before that has loaded.
  const waiting = 'data:text/html,<script>testRunner.waitUntilDone()</script>';
  const args = ['--run-web-tests', '--ozone-platform=headless', '--no-sandbox'];
  const { program, address } = await start(
    shell,
    [...args, '--remote-debugging-port=0', waiting],
    /ws:\S+/,
  );
  const exited = once(program, 'exit');
  const browser = await chromium.connectOverCDP(address, { timeout: 0 });
  const [context = await browser.newContext()] = browser.contexts();
  const [first = await context.waitForEvent('page')] = context.pages();
  await first.waitForFunction('window.testRunner');
  const page = await context.newPage();
  return {
    async open(url) {
      await page.goto(url, { timeout: 0 });
      await page.evaluate(`internals.settings.setEditingBehavior('${system}')`);
    },
    evaluate: (script) => page.evaluate(script),
    async press(keys) {
      // Android's keyboards press no Backspace: they ask the browser to delete.
      const isCall =
        system === 'android' &&
        keys === 'Backspace' &&
        // An arrow key before it takes until the next frame.
        (await page.evaluate(
          'new Promise(requestAnimationFrame).then(() => getSelection().isCollapsed)',
        ));
      if (isCall) await page.evaluate('textInputController.deleteSurroundingText(1, 0)');
      else await page.keyboard.press(keys);
    },
    click: (x, y, clickCount) => page.mouse.click(x, y, { clickCount }),
    async drag(x, y, toX, toY) {
      await page.mouse.move(x, y);
      await page.mouse.down();
      await page.mouse.move(toX, toY);
      await page.mouse.up();
    },
    async close() {
      program.kill();
      await exited;
      rmSync(home, { recursive: true, force: true });
    },
  };
}

/** By name, with the Debian packages that each needs, and the only key in which it differs from Chromium. */
export const BROWSERS: Record<
  string,
  { start: () => Promise<Browser>; packages: string; key?: string }
> = {
  firefox: { start: firefox, packages: 'firefox-esr' },
  webkit: { start: webkit, packages: 'webkit2gtk-driver xvfb' },
  windows: { start: () => shellFor('win'), packages: 'chromium-shell fonts-liberation' },
  android: {
    start: () => shellFor('android'),
    packages: 'chromium-shell fonts-liberation',
    key: 'Backspace',
  },
};
