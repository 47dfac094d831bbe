import { type Browser, chromium, type Page } from '@playwright/test';
import { signIn } from '../e2e/members';
import type { Colleague } from '../platform/colleague';
import { createPlatform, type PlatformControl } from '../platform/server';
import { budgets, markWhenShown, requestsUntilShown } from './budgets';
import {
  COMMENT,
  commentsRenderedBy,
  loadWholeThread,
  openThread,
  watchRenders,
} from './commentThread';
import { openComposer, typeInLongPost } from './composePost';
import { filterMenu } from './filterMenu';
import { loadWholeChat, MESSAGE, sendInChat, typeInChat } from './longChat';
import { typeInLabel } from './longForm';
import { compareScreens } from './screens';
import { scrollPosts, showLongestRoom } from './scrollPosts';
import { searchIcons, showDesignButton } from './searchIcons';

const SLOWDOWN = 4;
/** Pause between posts: real users don't click the next one as soon as one appears. */
const READING_TIME = 2000;

interface Load {
  /** Compressed bytes of script that came over the network. */
  script: number;
  /** The part of `script` spent on icons that the organisation chose. */
  icons: number;
  requests: string[];
}

/** Throttles the CPU and records what the page loads from then on. */
async function measure(page: Page) {
  const load: Load = { script: 0, icons: 0, requests: [] };
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const scripts = new Map<string, string>();
  devtools.on('Network.responseReceived', ({ requestId, type, response }) => {
    load.requests.push(new URL(response.url).pathname);
    if (type === 'Script') scripts.set(requestId, response.url);
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const script = scripts.get(requestId);
    if (script) load.script += encodedDataLength;
    if (script?.includes('/icons-')) load.icons += encodedDataLength;
  });
  return load;
}

const report = (name: string, value: string) => console.log(`${name.padEnd(44)} ${value}`);
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
const limit = (text?: string | number) => (text ? ` (limit ${text})` : '');

async function signInScreen(browser: Browser, url: string) {
  const page = await browser.newPage();
  const load = await measure(page);
  const started = Date.now();
  await page.goto(url);
  await page.getByRole('textbox').first().click();
  const usable = Date.now() - started;
  const requests = load.requests.length;
  await page.waitForLoadState('networkidle');
  report(
    'sign-in: script (gzip)',
    kilobytes(load.script) + limit(kilobytes(budgets.signIn.scriptBytes)),
  );
  report(`sign-in: first usable field, CPU / ${SLOWDOWN}`, `${usable} ms`);
  report('sign-in: requests until then', requests + limit(budgets.signIn.requests));
  await page.close();
}

async function signedInPage(browser: Browser, url: string, username = 'ada') {
  const page = await browser.newPage({ baseURL: url });
  await signIn(page, { url }, username);
  return page;
}

interface Screen {
  name: string;
  path: string;
  /** Selector of the first meaningful content. */
  first: string;
  budget?: { scriptBytes: number; requests: number };
}

async function signedInScreen(browser: Browser, url: string, screen: Screen) {
  const { name, path, first, budget } = screen;
  const page = await signedInPage(browser, url);
  const load = await measure(page);
  await markWhenShown(page, first);
  const started = Date.now();
  await page.goto(`${url}${path}`);
  await page.locator(first).first().waitFor();
  const usable = Date.now() - started;
  await page.waitForLoadState('networkidle');
  const { count, scriptBytes } = await requestsUntilShown(page);
  const scriptLimit = limit(budget && kilobytes(budget.scriptBytes));
  report(`${name}: script (gzip)`, kilobytes(scriptBytes) + scriptLimit);
  report(`${name}: script loaded afterwards`, kilobytes(load.script - scriptBytes));
  report(`${name}: chosen icons, of both`, kilobytes(load.icons));
  report(`${name}: first content, CPU / ${SLOWDOWN}`, `${usable} ms`);
  report(`${name}: requests until then`, count + limit(budget?.requests));
  await page.close();
}

/** In the list only: what stands above it may link to a post too. */
const POST = '[role=listitem] a[href^="/home/posts/"]';
const screens: Screen[] = [
  { name: 'frame', path: '/support', first: '[role=treeitem]' },
  { name: 'home feed', path: '/', first: POST, budget: budgets.homeFeed },
];

/** Runs in the page, since polling from Playwright would add its own latency. */
async function timeClick(row: HTMLElement) {
  const title = row.firstChild?.textContent ?? '';
  const clicked = performance.now();
  row.click();
  let known = 0;
  for (;;) {
    await new Promise(requestAnimationFrame);
    const post = [...document.querySelectorAll('article :is(h1, h2)')]
      .find(({ textContent }) => textContent === title)
      ?.closest('article');
    const passed = Math.round(performance.now() - clicked);
    if (post) known ||= passed;
    if (post?.querySelector('footer')) return { known, whole: passed };
    if (passed > 30_000) throw new Error(`"${title}" did not open`);
  }
}

/** Time from clicking a post in the home feed until its title, then its footer, is rendered. */
async function openPost(browser: Browser, url: string) {
  const page = await signedInPage(browser, url);
  await measure(page);
  await page.goto(url);
  const posts = page.locator(POST);
  await posts.first().waitFor();
  await page.waitForLoadState('networkidle');
  for (const [index, name] of ['first post', 'next post'].entries()) {
    const { known, whole } = await posts.nth(index).evaluate(timeClick);
    report(`${name}: title, CPU / ${SLOWDOWN}`, `${known} ms`);
    report(`${name}: all of it, CPU / ${SLOWDOWN}`, `${whole} ms`);
    await page.waitForTimeout(READING_TIME);
  }
  await page.close();
}

/** The home feed with some 5,000 posts in it. */
async function longFeed(browser: Browser, url: string) {
  const page = await signedInPage(browser, url);
  await showLongestRoom(page, url);
  await page.goto(url);
  const devtools = await page.context().newCDPSession(page);
  const frames = await scrollPosts(page, devtools, SLOWDOWN);
  const seconds = frames.reduce((sum, frame) => sum + frame, 0) / 1000;
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  const speed = `${Math.round(frames.length / seconds)} frames a second`;
  report(`scrolling 5,000 posts, CPU / ${SLOWDOWN}`, speed);
  report('  slowest frame', `${Math.round(Math.max(...frames))} ms`);
  report('  memory', `${Math.round(usedSize / 1e6)} MB`);
  await page.close();
}

/** Time from the last keystroke in the menu's search field until the menu is filtered. */
async function longMenu(browser: Browser, url: string) {
  const page = await signedInPage(browser, url);
  await measure(page);
  await page.goto(`${url}/support`);
  const { time, slowestFrame } = await filterMenu(page, 'terrace 200');
  report(`filtering 300 rooms, CPU / ${SLOWDOWN}`, `${time} ms, debounce included`);
  report('  slowest frame', `${slowestFrame} ms`);
  await page.close();
}

/** The icon designer's search: its suggestions, then a search that matches hundreds of icons. */
async function iconPicker(browser: Browser, url: string) {
  const page = await signedInPage(browser, url);
  const design = await showDesignButton(page, url);
  const load = await measure(page);
  await design.click();
  const opened = await searchIcons(page, '');
  report(`icon picker: first icons, CPU / ${SLOWDOWN}`, `${opened.time} ms`);
  report('  slowest frame', `${opened.slowestFrame} ms`);
  report('  script until then (gzip)', kilobytes(load.script));
  const filtered = await searchIcons(page, 'o');
  report(`icon picker: filtering, CPU / ${SLOWDOWN}`, `${filtered.time} ms, debounce included`);
  report('  slowest frame', `${filtered.slowestFrame} ms`);
  await page.close();
}

/** Opening the composer, and typing in a long post. The limits are for an unthrottled CPU. */
async function composer(browser: Browser, url: string) {
  const page = await signedInPage(browser, url);
  await page.goto(url);
  report('composer: ready after the press', `${await openComposer(page)} ms${limit('300 ms')}`);
  const { median, slowest } = await typeInLongPost(page);
  report('keystroke in 200 paragraphs', `${median} ms${limit('50 ms')}`);
  report('  slowest', `${slowest} ms`);
  await page.close();
}

/** Opening threads of several lengths, and what re-renders once all of the longest is loaded. */
async function longThread(browser: Browser, url: string, colleague: Colleague) {
  const threads = [1, 5, 30, 500].map((length) => {
    const title = `A thread of ${length} comments`;
    const { id: postId } = colleague.publishPost({ room: 'Ideas', title, text: '<p>Well?</p>' });
    const comments = Array.from({ length }, () =>
      colleague.comment({ postId, body: '<p>Yes.</p>' }),
    );
    return { title, lastId: comments.at(-1)?.id ?? 0 };
  });
  const page = await signedInPage(browser, url);
  await watchRenders(page);
  await page.goto(url);
  // Until then the list may replace the rows below the window.
  await page.waitForLoadState('networkidle');
  for (const [index, { title }] of threads.entries()) {
    const { post, comments } = await openThread(page, title);
    // The first one only loads the code.
    if (index) report(title.toLowerCase(), `post ${post} ms, comments ${comments} ms`);
    await page.waitForTimeout(READING_TIME);
  }

  await loadWholeThread(page);
  await page.getByText('Type your comment...').click();
  await page.locator('[contenteditable=true]').click();
  const byTyping = await commentsRenderedBy(page, async () => {
    const saved = page.waitForResponse(/op=SavePostCommentDraft/);
    await page.keyboard.type('One more,', { delay: 80 });
    await page.waitForTimeout(READING_TIME);
    await page.keyboard.type(' from me.', { delay: 80 });
    await saved;
  });
  report(
    '  comments re-rendered by typing',
    `${byTyping} of ${await page.locator(COMMENT).count()}${limit('0')}`,
  );
  const byEdit = await commentsRenderedBy(page, async () => {
    colleague.editComment(threads.at(-1)?.lastId ?? 0, '<p>On second thoughts.</p>');
    await page.getByText('On second thoughts.').waitFor();
  });
  report("  by a colleague's edit", byEdit + limit(1));
  await page.close();
}

/** Sending and typing in the demo's longest chat. The limits are for an unthrottled CPU. */
async function longChat(browser: Browser, url: string, colleague: Colleague) {
  const page = await signedInPage(browser, url, 'jun');
  await page.goto(`${url}/rooms/${colleague.chatId('Early shift')}/chat`);
  await page.locator(MESSAGE).last().waitFor();
  const sent = await sendInChat(page);
  report('chat: Enter until the message shows', `${sent.median} ms${limit('50 ms')}`);
  report('  slowest', `${sent.slowest} ms`);
  await loadWholeChat(page);
  const { median, slowest } = await typeInChat(page);
  const loaded = await page.locator(MESSAGE).count();
  report(`keystroke with ${loaded} messages loaded`, `${median} ms${limit('50 ms')}`);
  report('  slowest', `${slowest} ms`);
  report('  Enter until the message shows', `${(await sendInChat(page)).median} ms`);
  await page.close();
}

/** Typing a field's label in the form builder. The limit is for an unthrottled CPU. */
async function longForm(browser: Browser, url: string, control: PlatformControl) {
  const [form, copies] = [8, 45];
  for (let index = 0; index < copies; index++) control.copyFirstField(form, `copy${index}`);
  const page = await signedInPage(browser, url);
  await page.goto(`${url}/forms/${form}`);
  const { median, slowest } = await typeInLabel(page);
  report('keystroke in a form of 50 fields', `${median} ms${limit('50 ms')}`);
  report('  slowest', `${slowest} ms`);
  await page.close();
}

const platform = await createPlatform({ control: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || undefined });
await signInScreen(browser, platform.url);
for (const screen of screens) await signedInScreen(browser, platform.url, screen);
await openPost(browser, platform.url);
await composer(browser, platform.url);
await iconPicker(browser, platform.url);
await longFeed(browser, platform.url);
platform.control?.addRooms('ada', 300);
await longMenu(browser, platform.url);
if (platform.control) await longThread(browser, platform.url, platform.control.colleague('jun'));
if (platform.control) await longChat(browser, platform.url, platform.control.colleague('jun'));
if (platform.control) await longForm(browser, platform.url, platform.control);
await platform.close();
await compareScreens(browser, report);
await browser.close();
