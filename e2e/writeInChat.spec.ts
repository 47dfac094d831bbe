import { devices, type Locator, type Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { textEditor } from './composer';
import { button, menuLink, pasteText } from './controls';
import { installFakeBridge } from './fakeBridge';
import { expireSession, JUN, openAs, requestAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const CHAT = 'Saturday market';

const input = (scope: Page | Locator) =>
  scope.getByRole('textbox', { name: 'Message', exact: true });
const editor = (scope: Page | Locator) => scope.locator('[contenteditable=true]');
const messages = (page: Page) => page.locator('[data-message-id]');
const message = (page: Page, id: number) => page.locator(`[data-message-id="${id}"]`);

async function openChat(page: Page, platform: Platform & { control: PlatformControl }, as = 'jun') {
  const roomId = platform.control.colleague('jun').chatId(CHAT);
  await openAs(page, platform, as, `/rooms/${roomId}/chat`);
  await expect(page.getByRole('heading', { name: CHAT })).toBeVisible();
  await expect(messages(page).last()).toBeVisible();
  return roomId;
}

async function choose(page: Page, option: string) {
  await button(page.getByRole('main'), 'More actions').first().click();
  await page.getByRole('menuitem', { name: option }).click();
}

test('a chat that opens late takes no letters from another field', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  const release = platform.control.hold('GetRoom');
  await menuLink(page, CHAT).click();
  const filter = page.getByRole('textbox', { name: 'Find rooms…' });
  await filter.pressSequentially('gl');
  release();
  await expect(input(page)).toBeVisible();
  await expect(filter).toBeFocused();
});

test('text arrives as typed by Enter, by the button and through the editor', async ({
  page,
  platform,
}) => {
  await openChat(page, platform);
  await input(page).pressSequentially(' ');
  await expect(button(page, 'Send message')).toBeDisabled();
  await input(page).fill('1 <b & c');
  await expectAccessible(page);
  await page.keyboard.press('Shift+Enter');
  await page.keyboard.type('two\n<i>');
  await button(page, 'Send message').click();
  await expect(input(page)).toBeFocused();

  await input(page).fill('<img src=x>\nb');
  await button(page, 'Format').click();
  await expect(editor(page)).toHaveText('<img src=x>b');
  await editor(page).click();
  await page.keyboard.press('Control+End');
  await page.keyboard.type('!');
  await button(page, 'UnFormat').click();
  await expect(input(page)).toHaveValue('<img src=x>\nb!');

  await input(page).clear();
  await button(page, 'Format').click();
  await expect(editor(page)).toBeFocused();
  await page.keyboard.type('one\ntwo\nthree\n');
  const sent = () => platform.control.calls('SendChatMessage').map(({ variables }) => variables);
  await expect
    .poll(sent)
    .toMatchObject(
      ['1 &lt;b &amp; c<br>two', '&lt;i&gt;', '<p>one</p>', '<p>two</p>', '<p>three</p>'].map(
        (content) => ({ input: { content } }),
      ),
    );
  await expect(editor(page)).toHaveText('');
  await expect(messages(page).nth(-5)).toContainText('1 <b & c');
  await expectAccessible(page);
});

test('keys typed while the editor loads, or right after a change of format, reach the text', async ({
  page,
  platform,
}) => {
  await openChat(page, platform);
  await input(page).fill('one');
  const loadSettings = platform.control.hold('GetPenwickSettings');
  await button(page, 'Format').click();
  await page.keyboard.type(' two ');
  loadSettings();
  await expect(editor(page)).toBeFocused();
  await page.keyboard.type('three');
  await button(page, 'UnFormat').click();
  await page.keyboard.type('!');
  await expect(input(page)).toHaveValue('one two three!');
});

test('a message that nobody would write comes back, with the reason', async ({
  page,
  platform,
}) => {
  await openChat(page, platform);
  const tooLong = 'x'.repeat(500_001);
  await input(page).fill(tooLong);
  await page.keyboard.press('Enter');
  await expect(page.getByText('This text is too long')).toBeVisible();
  await expect(input(page)).toHaveValue(tooLong);
});

test('a refused message comes back, and a draft stays out of other chats', async ({
  page,
  platform,
  platform: { control },
}) => {
  await openChat(page, platform);
  control.fail('SendChatMessage');
  await input(page).pressSequentially('a < b\n');
  await expect(input(page)).toHaveValue('a < b');

  // While the member is typing, it waits for the next send.
  control.fail('SendChatMessage');
  const release = control.hold('SendChatMessage');
  await page.keyboard.type('\nnext');
  await expect(button(message(page, 0), 'Edit message')).toHaveCount(0);
  release();
  await expect(message(page, 0)).toHaveCount(0);
  await expect(page.getByRole('list', { name: 'Not sent yet' })).toHaveText('a < b');
  await expect(input(page)).toHaveValue('next');
  await page.keyboard.press('Enter');
  await expect(input(page)).toHaveValue('a < b');

  await button(page, 'Format').click();
  control.fail('SendChatMessage');
  await editor(page).click();
  await page.keyboard.type('!\n');
  await expect.poll(() => control.calls('SendChatMessage')).toHaveLength(4);
  await expect(editor(page)).toHaveText('a < b!');
  // The server takes a uuid only once: a repeated text keeps its own, a changed one needs another.
  const [first, repeated, ...others] = control
    .calls('SendChatMessage')
    .map(({ variables }) => (variables as { input: { uuid: string } }).input.uuid);
  expect(repeated).toBe(first);
  expect(new Set([first, ...others]).size).toBe(3);

  await page.getByRole('treeitem', { name: 'Early shift' }).click();
  await expect(page.getByRole('heading', { name: 'Early shift' })).toBeVisible();
  await expect(input(page)).toHaveValue('');

  // A refusal that comes after leaving waits in its own chat.
  control.fail('SendChatMessage');
  const refuse = control.hold('SendChatMessage');
  await input(page).pressSequentially('late\n');
  await page.getByRole('treeitem', { name: CHAT }).click();
  await expect(page.getByRole('heading', { name: CHAT })).toBeVisible();
  const response = responseTo(page, 'SendChatMessage');
  refuse();
  await (await response).finished();
  await expect(input(page)).toHaveValue('a < b!');
  await page.getByRole('treeitem', { name: 'Early shift' }).click();
  await expect(input(page)).toHaveValue('late');
});

test('a draft, and messages refused after a change of chat, wait in their own chat', async ({
  page,
  platform,
  platform: { control },
}) => {
  const switchTo = async (name: string) => {
    await page.getByRole('treeitem', { name }).click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
  };
  const roomId = await openChat(page, platform);
  control.fail('SendChatMessage', { times: 3 });
  const release = control.hold('SendChatMessage');
  await input(page).pressSequentially('one\ntwo\nthree\n');
  await switchTo('Early shift');
  release();
  await expect.poll(() => control.calls('SendChatMessage')).toHaveLength(3);
  await expect(input(page)).toHaveValue('');
  await button(page, 'Format').click();
  await expect(editor(page)).toBeFocused();
  await page.keyboard.type('draft');

  await switchTo(CHAT);
  await expect(input(page)).toHaveValue('one');
  await input(page).press('Enter');
  await expect(input(page)).toHaveValue('two');
  await input(page).clear();
  await input(page).blur();
  await expect(input(page)).toHaveValue('three');

  // The toasts about the refusals may cover its buttons.
  const own = message(page, control.colleague('jun').sendMessage(roomId, 'Apples').id);
  await button(own, 'Edit message').press('Enter');
  control.fail('UpdateChatMessage');
  const refuse = control.hold('UpdateChatMessage');
  await input(own).fill('Pears');
  await input(own).press('Enter');
  await switchTo('Early shift');
  await expect(input(page)).toHaveValue('draft');
  await switchTo(CHAT);
  await expect(own).toContainText('Apples');
  const response = responseTo(page, 'UpdateChatMessage');
  refuse();
  await (await response).finished();
  await button(own, 'Edit message').press('Enter');
  await expect(input(own)).toHaveValue('Pears');
});

test('texts survive a reload and a session that ends, for the member who wrote them', async ({
  page,
  platform,
  platform: { control },
}) => {
  const roomId = await openChat(page, platform);
  const own = message(page, control.colleague('jun').sendMessage(roomId, 'Apples').id);
  await button(own, 'Edit message').click();
  await page.keyboard.type(' and pears');
  await input(page).last().fill('Who has the key?');
  await page.reload();
  await expect(input(page).last()).toHaveValue('Who has the key?');
  await expect(input(own)).toHaveValue('Apples and pears');
  await page.keyboard.press('Escape');

  await expireSession(page, control);
  await openChat(page, platform, 'ada');
  await expect(input(page)).toHaveValue('');
  await page.goto('/logout');
  await expect(page).toHaveURL(/login/);

  await openChat(page, platform);
  await expect(input(own)).toHaveValue('Apples and pears');
  await input(own).press('Escape');
  await expect(input(page)).toHaveValue('Who has the key?');
  await input(page).press('Enter');
  await expect(messages(page).last()).toContainText('Who has the key?');
  await expect(button(messages(page).last(), 'Edit message')).toBeVisible();
  await page.reload();
  await expect(messages(page).last()).toContainText('Who has the key?');
  await expect(input(page)).toHaveValue('');
});

test('what is sent or saved in one tab leaves another that has only read it', async ({
  page,
  context,
  platform,
}) => {
  const roomId = await openChat(page, platform);
  const { id } = platform.control.colleague('jun').sendMessage(roomId, 'Apples');
  await button(message(page, id), 'Edit message').click();
  await page.keyboard.type(' and pears');
  await input(page).last().fill('Half');
  await page.reload();
  const [reader, writer] = [await context.newPage(), await context.newPage()];
  for (const tab of [page, reader, writer]) {
    await tab.goto(page.url());
    await expect(input(tab).last()).toHaveValue('Half');
    await expect(input(message(tab, id))).toHaveValue('Apples and pears');
  }
  await input(writer).last().fill('Half of it');
  await input(message(page, id)).press('Enter');
  await input(page).last().fill('Half a message');
  await input(page).press('Enter');
  await expect(input(message(reader, id))).toBeHidden();
  await expect(input(reader)).toHaveValue('');
  await expect(input(writer)).toHaveValue('Half of it');
  await expect(reader.getByText('changed elsewhere')).toBeHidden();
  await writer.reload();
  await expect(input(writer)).toHaveValue('Half of it');
});

test('the author edits and deletes a message', async ({
  page,
  platform,
  platform: { control },
}) => {
  const jun = control.colleague('jun');
  const roomId = jun.chatId(CHAT);
  const theirs = message(page, control.colleague('ada').sendMessage(roomId, 'Who comes?').id);
  const bold = message(page, jun.sendMessage(roomId, '<p><b>Me</b></p>').id);
  const plain = message(page, jun.sendMessage(roomId, 'a &amp; b').id);
  await openChat(page, platform);
  await expect(button(theirs, 'Edit message')).toHaveCount(0);

  await button(bold, 'Edit message').press('Enter');
  await expect(editor(bold)).toBeFocused();
  await expect(editor(bold).locator('b')).toHaveText('Me');
  await page.keyboard.type(' @');
  await expect(page.getByRole('option').first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(editor(bold)).toContainText('@');
  await page.keyboard.press('Escape');
  await button(bold, 'Edit message').click();
  await expect(editor(bold)).toBeFocused();
  await button(bold, 'Update message').click();
  await button(plain, 'Edit message').click();
  await page.keyboard.type(' never mind');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(input(plain)).toHaveValue('a & b');
  await expect(input(plain)).toBeFocused();
  await page.keyboard.type(' <c');
  jun.sendMessage(roomId, 'From my phone');
  await expect(messages(page).last()).toContainText('From my phone');
  await expectAccessible(page);

  control.fail('UpdateChatMessage');
  await input(plain).press('Enter');
  await expect(input(plain)).toHaveValue('a & b <c');
  await input(plain).press('Enter');
  await expect(plain.getByText('a & b <c', { exact: true })).toBeVisible();
  await expect(page.getByText('- Edited').last()).toBeVisible();
  expect(control.calls('UpdateChatMessage')).toHaveLength(2);

  await button(plain, 'Delete message').click();
  await button(page.getByRole('dialog'), 'Delete message').click();
  await expect(plain).toHaveCount(0);
  await expect(messages(page).and(page.locator(':focus'))).toHaveCount(1);
});

test('an older message that is edited stays in view above a keyboard', async ({
  page,
  platform,
}) => {
  const jun = platform.control.colleague('jun');
  const roomId = jun.chatId(CHAT);
  const sent = Array.from({ length: 30 }, (_, index) => jun.sendMessage(roomId, `Plum ${index}`));
  await openChat(page, platform);
  const old = message(page, sent[10]?.id ?? 0);
  await button(old, 'Edit message').press('Enter');
  await expect(input(old)).toBeFocused();
  await page.setViewportSize({ width: 1300, height: 420 });
  await expect(button(old, 'Update message')).toBeInViewport();
});

test('typing shows to the others', async ({ page, platform, browser }) => {
  const other = await browser.newPage({ baseURL: platform.url });
  await Promise.all([openChat(page, platform, 'ada'), openChat(other, platform)]);
  await expect(async () => {
    await input(other).press('a');
    await expect(page.getByText(`${JUN} is typing…`)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(other.getByText('is typing')).toHaveCount(0);
  await other.close();
});

test('what readers would only get the words of is neither pasted nor edited', async ({
  page,
  platform,
}) => {
  const roomId = await openChat(page, platform);
  await pasteText(input(page), 'a\n'.repeat(20_000));
  await expect(page.getByText('more than a text can hold')).toBeVisible();
  const nested = `${'<i>'.repeat(101)}a`;
  const own = message(page, platform.control.colleague('jun').sendMessage(roomId, nested).id);
  await button(own, 'Edit message').press('Enter');
  await expect(own.getByText('too large to be edited')).toBeVisible();
  await expect(button(own, 'UnFormat')).toHaveCount(0);
});

test('dropped and pasted files open the attachment dialog', async ({ page, platform }) => {
  await openChat(page, platform);
  const dataTransfer = await page.evaluateHandle(() => {
    const data = new DataTransfer();
    data.items.add(new File(['tea'], 'prices.txt', { type: 'text/plain' }));
    return data;
  });
  const dialog = page.getByRole('dialog', { name: 'Add attachment' });
  await input(page).evaluate((area, clipboardData) => {
    area.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true }));
  }, dataTransfer);
  await expect(dialog).toContainText('prices.txt');
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);

  const hint = page.getByText('Drop files anywhere');
  await input(page).dispatchEvent('dragenter', { dataTransfer });
  await hint.dispatchEvent('dragleave', { dataTransfer });
  await expect(hint).toHaveCount(0);
  await input(page).dispatchEvent('dragenter', { dataTransfer });
  await hint.dispatchEvent('drop', { dataTransfer });
  await dialog.getByRole('button', { name: /upload/i }).click();
  await expect(messages(page).last()).toContainText('prices.txt');
  await expect(button(messages(page).last(), 'Click to download')).toBeVisible();
});

test('what was written in a chat that a colleague deletes goes on as a new post', async ({
  page,
  platform,
}) => {
  const roomId = await openChat(page, platform);
  await input(page).fill('Bring <two> tables');
  const remove = 'mutation ($roomId: Int!) { deleteRoom(roomId: $roomId) { deleted } }';
  await requestAs(page, platform, 'siobhan', remove, { roomId });
  await expect(page).not.toHaveURL(/chat$/);
  const kept = page.getByText('What you were writing in it is kept');
  await expect(kept).toBeVisible();
  await button(page, 'New post').click();
  await expect(textEditor(page)).toHaveText('Bring <two> tables');

  const closed = platform.control.colleague('jun').chatId('Early shift');
  await page.goto(`/rooms/${closed}/chat`);
  await input(page).fill('Bring chairs');
  await page.goto('about:blank');
  await requestAs(page, platform, 'kwabena', remove, { roomId: closed });
  await page.goto('/');
  await expect(kept).toBeVisible();
});

test('an edit meets what its author does on another device, and nothing is lost by leaving', async ({
  page,
  platform,
}) => {
  const jun = platform.control.colleague('jun');
  const roomId = jun.chatId(CHAT);
  const send = (text: string) => jun.sendMessage(roomId, text).id;
  const [apples, bread, tea] = [send('Apples'), send('Bread'), send('Tea')];
  await openChat(page, platform);
  for (const id of [apples, bread, tea]) {
    const own = message(page, id);
    // The list may still move under the mouse.
    await button(own, 'Edit message').press('Enter');
    await input(own).fill(`${await input(own).inputValue()} for all`);
  }
  jun.editMessage(apples, 'Apples at nine');
  await expect(page.getByText('This has been changed elsewhere in the meantime')).toBeVisible();
  jun.deleteMessage(bread);
  await expect(input(page).last()).toHaveValue('Bread for all');
  const release = platform.control.hold('UpdateChatMessage');
  await input(message(page, tea)).press('Enter');
  jun.deleteMessage(tea);
  await expect(message(page, tea)).toHaveCount(0);
  release();
  await expect(page.getByRole('list', { name: 'Not sent yet' })).toHaveText('Tea for all');

  await choose(page, 'Leave chat');
  await button(page, 'Confirm').click();
  await expect(page.getByText('What you were writing in it is kept')).toBeVisible();
  await button(page, 'New post').click();
  await expect(textEditor(page)).toHaveText('Bread for allTea for allApples for all');
});

test('a member creates, renames and deletes a chat, and leaves another', async ({
  page,
  platform,
  platform: { control },
}) => {
  const roomId = await openChat(page, platform);
  await button(page.getByRole('main'), 'More actions').click();
  await expect(page.getByRole('menuitem')).toHaveText(['Leave chat']);
  await page.keyboard.press('Escape');

  await page.getByRole('treeitem').getByRole('button', { name: 'Create chat' }).click();
  await page.getByRole('textbox', { name: 'Chat name' }).fill('Tasting');
  await page.getByRole('combobox', { name: 'Members' }).fill('Ada');
  await page.getByRole('option', { name: /Ada Ok/ }).click();
  await expectAccessible(page);
  const release = control.hold('CreateChatRoom');
  await button(page, 'Confirm').dblclick();
  release();
  await expect(page.getByText('Tasting has been created')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Tasting' })).toBeVisible();
  expect(control.calls('CreateChatRoom')).toHaveLength(1);

  await choose(page, 'Rename chat');
  await page.getByRole('textbox', { name: 'Chat name' }).fill('Cupping');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Cupping' })).toBeVisible();

  await choose(page, 'Delete chat');
  control.fail('DeleteRoom');
  await button(page, 'Confirm').click();
  await expect(page.getByText('Deleting of room "Cupping" has failed.')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page).not.toHaveURL(/chat$/);
  await expect(page.getByRole('treeitem', { name: 'Cupping' })).toHaveCount(0);

  await page.getByRole('treeitem', { name: CHAT }).click();
  await choose(page, 'Leave chat');
  await button(page, 'Confirm').click();
  await expect(page).not.toHaveURL(/chat$/);
  const toast = page.getByText('isn’t open to you');
  await expect(toast).toHaveCount(0);
  await page.goto(`/rooms/${roomId}/chat`);
  await expect(toast).toBeVisible();
  await expect(page).not.toHaveURL(/chat$/);
});

test.describe('on a phone', () => {
  const { userAgent } = devices['Pixel 7'];
  test.use({ userAgent, hasTouch: true, viewport: { width: 400, height: 700 } });

  test('only the button sends, and a long press opens the actions', async ({ page, platform }) => {
    await openChat(page, platform);
    await input(page).pressSequentially('On my\nway');
    await expect(input(page)).toHaveValue('On my\nway');
    await expect(button(page, 'Send message')).toBeInViewport({ ratio: 1 });
    await button(page, 'Send message').tap();
    const sent = messages(page).last();
    await expect(button(sent, 'More actions')).toBeAttached();
    await expectAccessible(page);

    await sent.getByText('On my').tap();
    await expect(page.getByRole('menu')).toHaveCount(0);
    const { x = 0, y = 0 } = (await sent.boundingBox()) ?? {};
    const devtools = await page.context().newCDPSession(page);
    // Explicit timestamps, in seconds, so that the press lasts as long on a busy machine.
    const timestamp = Date.now() / 1000;
    await devtools.send('Input.dispatchTouchEvent', {
      type: 'touchStart',
      touchPoints: [{ x: x + 10, y: y + 10 }],
      timestamp: timestamp - 0.3,
    });
    await devtools.send('Input.dispatchTouchEvent', {
      type: 'touchEnd',
      touchPoints: [],
      timestamp,
    });
    await page.getByRole('menuitem', { name: 'Edit message' }).tap();
    await expect(input(sent)).toBeFocused();
    await expect(button(sent, 'Update message')).toBeInViewport();
  });

  test('an error toast leaves the input and its button uncovered', async ({ page, platform }) => {
    await openChat(page, platform);
    platform.control.fail('SendChatMessage');
    await input(page).fill('On my way');
    await button(page, 'Send message').tap();
    const toast = await page.getByRole('alert').boundingBox();
    const field = await input(page).boundingBox();
    expect(toast && toast.y + toast.height).toBeLessThan(field?.y ?? 0);
  });

  test('the app picks files before it opens the dialog', async ({ page, platform }) => {
    await page.addInitScript(installFakeBridge, { platform: 'android' as const });
    await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
    await openAs(page, platform, 'jun');
    await button(page, 'Menu').click();
    await page.getByPlaceholder('Find rooms').fill(CHAT);
    await page.getByRole('treeitem', { name: CHAT }).click();
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      button(page, 'Attach file').tap(),
    ]);
    await chooser.setFiles({ name: 'rota.txt', mimeType: 'text/plain', buffer: Buffer.from('a') });
    await expect(page.getByRole('dialog', { name: 'Add attachment' })).toContainText('rota.txt');
  });
});
