import type { Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { announcements, button } from './controls';
import { installFakeBridge } from './fakeBridge';
import { ADA, JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const list = (page: Page) => page.getByRole('log');
const messages = (page: Page) => list(page).locator('[data-message-id]');
const input = (page: Page) => page.locator('.chat-input');
const distanceToEnd = (page: Page) =>
  list(page).evaluate((one) => one.scrollHeight - one.scrollTop - one.clientHeight);
const scrollTo = (page: Page, top: number) =>
  list(page).evaluate((one, y) => one.scrollTo(0, y), top);

/** Opens a chat, and waits until it is loaded and subscribed. */
async function openChat(
  page: Page,
  platform: Platform & { control: PlatformControl },
  name: string,
  username = 'jun',
) {
  const { control } = platform;
  const roomId = control.colleague(username).chatId(name);
  const subscribed = control.calls('ChatMessageUpdated').length;
  await openAs(page, platform, username, `/rooms/${roomId}/chat`);
  await expect.poll(() => control.calls('ChatMessageUpdated').length).toBeGreaterThan(subscribed);
  await expect(list(page)).toHaveAttribute('aria-busy', 'false');
  return roomId;
}

test('twenty messages from each of two browsers end up in one order, each once', async ({
  page,
  platform,
  browser,
}) => {
  const otherContext = await browser.newContext({ baseURL: platform.url });
  const other = await otherContext.newPage();
  await openChat(page, platform, 'greta');
  await openChat(other, platform, 'jun', 'greta');

  const textsBy = (name: string) => Array.from({ length: 20 }, (_, index) => `${name}-${index}`);
  async function write(one: Page, name: string) {
    await input(one).focus();
    for (const text of textsBy(name)) await one.keyboard.type(`${text}\n`);
  }
  await Promise.all([write(page, 'jun'), write(other, 'greta')]);

  async function shownIn(one: Page) {
    await expect(list(one).locator('[data-message-id]:not([data-message-id="0"])')).toHaveCount(40);
    await expect(messages(one)).toHaveCount(40);
    return messages(one)
      .getByText(/^(jun|greta)-/)
      .allTextContents();
  }
  const shown = await shownIn(page);
  expect(await shownIn(other)).toEqual(shown);
  for (const name of ['jun', 'greta']) {
    expect(shown.filter((text) => text.startsWith(name))).toEqual(textsBy(name));
  }
  await otherContext.close();
});

test('after a cut socket the chat catches up on more than a page, edits included', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const greta = control.colleague('greta');
  const roomId = greta.chatId('jun');
  const edited = greta.sendMessage(roomId, 'At nine');
  const deleted = greta.sendMessage(roomId, 'Wrong chat');
  await openChat(page, platform, 'greta');
  await expect(messages(page)).toHaveCount(2);

  control.dropSockets();
  greta.editMessage(edited.id, 'At ten');
  greta.deleteMessage(deleted.id);
  for (let count = 1; count <= 60; count++) greta.sendMessage(roomId, `Missed ${count}`);

  await expect(messages(page)).toHaveCount(61);
  await expect(messages(page).first()).toContainText('At ten');
  await expect(list(page).getByText('Missed 60')).toBeInViewport();
});

test('a chat that was empty catches up on everything', async ({ page, platform }) => {
  const roomId = await openChat(page, platform, 'greta');
  const greta = platform.control.colleague('greta');
  platform.control.dropSockets();
  for (let count = 1; count <= 60; count++) greta.sendMessage(roomId, `Missed ${count}`);
  await expect(messages(page)).toHaveCount(60);
});

test('an open edit keeps its text and focus when its message changes group', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const jun = control.colleague('jun');
  const roomId = jun.chatId('greta');
  const first = jun.sendMessage(roomId, 'One');
  const second = list(page).locator(`[data-message-id="${jun.sendMessage(roomId, 'Two').id}"]`);
  await openChat(page, platform, 'greta');
  await second.getByRole('button', { name: 'Edit message' }).press('Enter');
  await page.keyboard.type(' and');

  jun.editMessage(first.id, 'One!');
  await expect(list(page).getByText('One!')).toBeVisible();
  await page.keyboard.type(' three!\n');
  await expect(second.locator('textarea')).toHaveCount(0);
  await expect(second).toHaveText('Two and three!');
});

test('an older page and its pictures move nothing; a new message scrolls down', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  let releasePictures = () => {};
  const pictures = new Promise<void>((resolve) => {
    releasePictures = resolve;
  });
  await page.route('**/pictures/*', (route) => pictures.then(() => route.continue()));
  const roomId = await openChat(page, platform, 'Early shift');
  await expect(messages(page)).toHaveCount(50);
  await expect.poll(() => distanceToEnd(page)).toBeLessThan(1);
  await expectAccessible(page);

  const id = await messages(page).nth(1).getAttribute('data-message-id');
  const top = async () => (await list(page).locator(`[data-message-id="${id}"]`).boundingBox())?.y;
  const release = control.hold('GetChatMessages');
  await scrollTo(page, 0);
  const before = await top();
  await expect(list(page).getByRole('button', { name: 'Fetch more' })).toBeHidden();
  expect(await top()).toBe(before);
  release();
  await expect(messages(page)).toHaveCount(100);
  expect(await top()).toBeCloseTo(before ?? 0, 0);

  releasePictures();
  const picture = list(page).locator('img[src*="/pictures/"]').first();
  await expect(picture).not.toHaveJSProperty('naturalWidth', 0);
  expect(await top()).toBeCloseTo(before ?? 0, 0);
  // A picture inside a text has no reserved height, and grows like this.
  await messages(page)
    .nth(5)
    .evaluate((one) => one.style.setProperty('height', '333px'));
  await expect.poll(top).toBeCloseTo(before ?? 0, 0);

  control.colleague('greta').sendMessage(roomId, 'Down here');
  await expect(list(page).getByText('Down here')).toBeInViewport();
});

test('the unread mark goes once a focused window has shown the newest messages', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 1300, height: 1500 });
  const roomId = await openChat(page, platform, 'ada');
  const open = page.getByRole('treeitem', { name: ADA });
  const unread = page.getByRole('treeitem', { name: 'Kwabena Asante' });
  await expect(unread).toContainText('1');

  const ada = platform.control.colleague('ada');
  const marked = () => platform.control.calls('MarkAllChatMessagesRead').length;
  const before = marked();
  ada.sendMessage(roomId, 'One more thing');
  await expect.poll(marked).toBeGreaterThan(before);
  await expect(open).not.toContainText('1');

  await page.evaluate(() => {
    document.hasFocus = () => false;
  });
  ada.sendMessage(roomId, 'Are you there?');
  await list(page).getByText('Are you there?').hover();
  await expect(open).toContainText('1');
  await page.evaluate(() => {
    document.hasFocus = () => true;
    window.dispatchEvent(new FocusEvent('focus'));
  });
  await expect(open).not.toContainText('1');

  await unread.click();
  await expect(list(page).getByText('There is room in the kiln')).toBeInViewport();
  await expect(unread).not.toContainText('1');
});

test('a failed load can be retried, and the phone app reloads when it resumes', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await page.addInitScript(installFakeBridge, { platform: 'ios' as const });
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  const { control } = platform;
  await openAs(page, platform, 'jun');
  // The phone app has no URLs to open.
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByPlaceholder('Find rooms').fill('Early');
  await page.getByRole('treeitem', { name: 'Early shift' }).click();
  await expect(list(page).getByText('Extractor goes off')).toBeInViewport();
  await scrollTo(page, 500);
  control.fail('GetChatMessages', { times: Number.POSITIVE_INFINITY });
  await page.evaluate(() => window.fakeBridge?.fire('resume'));
  await expect(list(page).getByRole('alert')).toHaveText('Error Loading Chat messages');

  control.fail('GetChatMessages', { times: 0 });
  await list(page).getByRole('button', { name: 'Try again' }).click();
  await expect(list(page).getByText('Extractor goes off')).toBeInViewport();

  // With an edit open, it catches up in place instead.
  const jun = control.colleague('jun');
  const { id } = jun.sendMessage(jun.chatId('Early shift'), 'Back at');
  const own = list(page).locator(`[data-message-id="${id}"]`);
  await own.getByRole('button', { name: 'More actions' }).press('Enter');
  await page.getByRole('menuitem', { name: 'Edit message' }).click();
  await expect(own.getByRole('textbox')).toBeFocused();
  const loads = control.calls('GetChatMessages').length;
  control.hold('GetChatMessages');
  await page.evaluate(() => window.fakeBridge?.fire('resume'));
  await expect.poll(() => control.calls('GetChatMessages').length).toBeGreaterThan(loads);
  await page.keyboard.type(' six');
  await expect(own.getByRole('textbox')).toHaveValue('Back at six');
});

test('a chat is read and answered by keyboard, and only what arrives is read out', async ({
  page,
  platform: { control },
  platform,
}) => {
  const said = await announcements(page);
  await openAs(page, platform, 'jun');
  const subscribed = control.calls('ChatMessageUpdated').length;
  await page.getByRole('treeitem', { name: 'Early shift' }).press('Enter');
  await expect(input(page)).toBeFocused();
  await expect(messages(page)).toHaveCount(50);
  await expect.poll(() => control.calls('ChatMessageUpdated').length).toBeGreaterThan(subscribed);
  await expect(list(page)).toHaveAttribute('aria-busy', 'false');

  const newest = messages(page).last();
  const [roomId] = page.url().match(/\d+(?=\/chat)/) ?? [];
  control.colleague('greta').sendMessage(Number(roomId), 'Down here');
  await expect.poll(() => said.at(-1)).toBe('Greta Zuckschwerdt: Down here');
  await page.keyboard.type('Coming\n');
  await expect.poll(() => said.at(-1)).toBe(`${JUN}: Coming`);

  await page.keyboard.press('Shift+Tab');
  await expect(newest).toBeFocused();
  await expect(newest).toHaveAccessibleName(new RegExp(`^${JUN} .* Coming$`));
  await page.keyboard.press('ArrowUp');
  await expect(list(page).locator(':focus')).toHaveAccessibleName(/^Greta .* Down here$/);
  await page.keyboard.press('Tab');
  await expect(input(page)).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  for (const name of ['Edit message', 'Delete message']) {
    await page.keyboard.press('Tab');
    await expect(button(newest, name)).toBeFocused();
  }
  await page.keyboard.press('Tab');
  await expect(input(page)).toBeFocused();

  const oldest = await messages(page).first().getAttribute('data-message-id');
  await messages(page).first().focus();
  await page.keyboard.press('ArrowUp');
  await expect(messages(page)).toHaveCount(102);
  await page.keyboard.press('ArrowDown');
  await expect(list(page).locator(`[data-message-id="${oldest}"]`)).toBeFocused();
  expect(said.filter((text) => text.includes(': '))).toHaveLength(2);
});
