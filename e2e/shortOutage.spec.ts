import type { Locator } from '@playwright/test';
import { composer, startPost } from './composer';
import { button, menuLink } from './controls';
import { openAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

test.use({ expectedErrors: [/Failed to load resource/] });

const NOTE = { room: 'Kitchen table', folder: 'This and that', title: 'Half a recipe' };

test('a chat message whose answer was lost is sent once and stays sent', async ({
  page,
  platform,
}) => {
  const roomId = platform.control.colleague('jun').chatId('Saturday market');
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  await loseAnswer(page, 'SendChatMessage');
  const input = page.getByRole('textbox', { name: 'Message', exact: true });
  await input.pressSequentially('Who has the keys?\n');
  await expect.poll(() => platform.control.calls('SendChatMessage')).toHaveLength(2);
  const message = page.locator('[data-message-id]').getByText('Who has the keys?');
  await expect(message).toHaveCount(1);
  await expect(message).not.toHaveAttribute('data-undelivered');
  await expect(input).toHaveValue('');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('chat messages outlast an outage in their order, and what a reload interrupts comes back unless it has arrived', async ({
  page,
  platform,
  platform: { control },
}) => {
  const messages = page.locator('[data-message-id]');
  const undelivered = page.locator('[data-message-id="0"]');
  const input = page.getByRole('textbox', { name: 'Message', exact: true });
  const cutLine = () => routeOperation(page, 'SendChatMessage', (route) => route.abort());
  await page.clock.install();
  await openAs(page, platform, 'jun', `/rooms/${control.colleague('jun').chatId('greta')}/chat`);
  const mendLine = await cutLine();
  await input.pressSequentially('At the gate\nNo, at the kiln\n');
  await page.clock.runFor(60_000);
  await input.pressSequentially('Sorry\n');
  await expect(undelivered).toHaveCount(3);
  await mendLine();
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(undelivered).toHaveCount(0);
  await expect(messages).toContainText(['At the gate', 'No, at the kiln', 'Sorry']);

  const mendAgain = await cutLine();
  await loseAnswer(page, 'SendChatMessage');
  await input.pressSequentially('ok\nok\nsee you\n');
  await expect(undelivered).toHaveCount(2);
  await page.goto('/');
  await button(page, /^Not sent yet/).click();
  await expect(input).toHaveValue('ok');
  const waiting = page.getByRole('list', { name: 'Not sent yet' });
  await expect(waiting).toHaveText('see you');
  await expectAccessible(page);
  await mendAgain();
  await input.press('Enter');
  await expect(input).toHaveValue('see you');
  await input.press('Enter');
  await expect(input).toHaveValue('');
  await expect(messages).toContainText(['Sorry', 'ok', 'ok', 'see you']);
  await expect(messages).toHaveCount(6);
});

test('edits of chat messages that a reload interrupts open again, unless they have arrived', async ({
  page,
  platform,
}) => {
  const jun = platform.control.colleague('jun');
  const roomId = jun.chatId('Saturday market');
  const send = (text: string) =>
    page.locator(`[data-message-id="${jun.sendMessage(roomId, text).id}"]`);
  const [apples, bread] = [send('Apples'), send('Bread')];
  const input = (message: Locator) => message.getByRole('textbox', { name: 'Message' });
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  const mendLine = await routeOperation(page, 'UpdateChatMessage', (route) => route.abort());
  await loseAnswer(page, 'UpdateChatMessage');
  for (const message of [apples, bread]) {
    // The list may still move under the mouse.
    await button(message, 'Edit message').press('Enter');
    await input(message).press('End');
    await page.keyboard.type(' for all');
    await page.keyboard.press('Enter');
    await expect.poll(() => platform.control.calls('UpdateChatMessage')).toHaveLength(1);
  }
  // Whoever looks at it again finds their own words.
  await button(bread, 'Edit message').click();
  await expect(input(bread)).toHaveValue('Bread for all');
  await page.keyboard.press('Escape');
  await page.goto('/');
  await button(page, 'Not sent yet Bread for all').click();
  await expect(input(bread)).toHaveValue('Bread for all');
  await expect(apples).toContainText('Apples for all');
  await mendLine();
  await input(bread).press('Enter');
  await expect(bread).toContainText('Bread for all');
  await page.reload();
  await expect(bread).toContainText('Bread for all');
  await expect(input(bread)).toBeHidden();
});

test('a chat file whose answer was lost counts as sent, however long the line stays down', async ({
  page,
  platform,
}) => {
  await page.clock.install();
  const roomId = platform.control.colleague('jun').chatId('Saturday market');
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  await expect(page.locator('[data-message-id]').last()).toBeVisible();
  await button(page, 'Attach file').click();
  const dialog = page.getByRole('dialog');
  const chooser = page.waitForEvent('filechooser');
  await button(dialog, 'Add attachment').click();
  await (await chooser).setFiles({
    name: 'rota.txt',
    mimeType: 'text/plain',
    buffer: Buffer.from('a'),
  });
  let attempts = 0;
  const mendLine = await routeOperation(page, 'GetChatMessages', (route) => {
    attempts += 1;
    return route.abort();
  });
  await loseAnswer(page, /\/atoms\//);
  await button(dialog, 'Upload').click();
  const countLater = async () => {
    await page.clock.runFor(10_000);
    return attempts;
  };
  await expect.poll(countLater).toBeGreaterThan(9);
  const toast = page.getByRole('status').filter({ hasText: 'rota.txt' });
  await expect(toast).toBeVisible();
  await mendLine();
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(toast).toBeHidden();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a badge whose answer was lost is found instead of created twice', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'tomasz', '/badges');
  await button(page, 'New badge').click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox', { name: 'Name' }).fill('Night owl');
  await loseAnswer(page, 'CreateBadge');
  await button(dialog, 'Save').click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Night owl' })).toHaveCount(1);
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(platform.control.calls('CreateBadge')).toHaveLength(1);
});

test('drafts that failed to save are saved as soon as the line is back', async ({
  page,
  context,
  platform: { control },
  platform,
}) => {
  const post = control.colleague('thandi').publishPost({ room: 'Ideas', title: 'Tea', text: '' });
  const { title, ...destination } = NOTE;
  await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
  await button(page, /^Type your comment/).click();
  await expect(page.getByRole('textbox', { name: /^Type your/ })).toBeFocused();
  await context.setOffline(true);
  await page.keyboard.type('Well done');
  await expect(page.getByRole('alert')).toHaveText('Draft not saved');
  await context.setOffline(false);
  await expect.poll(() => control.calls('CreatePostCommentDraft')).toHaveLength(1);

  await startPost(page, { ...destination, title: 'Half' });
  await expect(page.getByText('Draft saved')).toBeVisible();
  await context.setOffline(true);
  await composer(page).locator('input[required]').first().fill(title);
  await expect(composer(page).getByRole('alert')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText('Draft saved')).toBeVisible();
  expect(JSON.stringify(control.calls('UpdatePostDraft').at(-1)?.variables)).toContain(title);
});

test('a room that fails to load keeps its link, and comes with the line', async ({
  page,
  platform: { control },
  platform,
}) => {
  const link = `/rooms/${control.room('Ideas').id}?unread=1`;
  const cut = ['GetRoom', 'GetPostList'];
  for (const query of cut) control.fail(query, { network: true, times: Infinity });
  await openAs(page, platform, 'jun', link);
  await expect(page.getByText('The room could not be loaded.')).toBeVisible();
  await expectAccessible(page);
  await expect(button(page, 'Try again')).toHaveCount(1);
  await expect(page.getByRole('alert')).toHaveCount(0);

  control.fail('GetRoom', { times: 0 });
  control.dropSockets();
  await expect(page.getByText('The list could not be loaded.')).toBeVisible();
  control.fail('GetPostList', { times: 0 });
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Ideas', level: 1 })).toBeVisible();
  await expect(button(page, 'Try again')).toHaveCount(0);
  await expect(page).toHaveURL(link);
});

test('pictures that failed to load come with the line', async ({ page, platform }) => {
  const pictures = (url: URL) => /^\/files\/(members|brand)/.test(url.pathname);
  await page.route(pictures, (route) => route.abort());
  await openAs(page, platform, 'jun', '/rooms/3');
  const photos = page.locator('main img[alt="Kwabena Asante"]');
  const logo = page.getByAltText(/^AppName/);
  const initials = page.locator('main').getByRole('img', { name: 'Kwabena Asante' });
  await expect(initials.first()).toHaveText('KA');
  await page.unroute(pictures);
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(photos.first()).toBeVisible();
  await expect(logo).not.toHaveJSProperty('naturalWidth', 0);
});

test('code first needed during an outage arrives after it, without a reload', async ({
  page,
  context,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, NOTE);
  await button(page, 'Publish later').click();
  await context.setOffline(true);
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
  const dialog = page.getByRole('dialog', { name: 'Schedule post' });
  await expect(button(dialog, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await expect(dialog.getByRole('button', { name: /^Monday morning/ })).toBeVisible();
  await dialog.press('Escape');
  await expect(composer(page).locator('input[required]').first()).toHaveValue(NOTE.title);

  // The question before a loss comes with the frame's later code, so it is there beforehand.
  const loaded = () => page.evaluate(() => performance.getEntries().map(({ name }) => name));
  await expect.poll(loaded).toContainEqual(expect.stringContaining('/assets/frame-'));
  await context.setOffline(true);
  await button(composer(page), 'Close').click();
  await expect(button(page, 'Keep draft')).toBeVisible();
  await page.keyboard.press('Escape');

  await menuLink(page, 'Tasks').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'Tasks', level: 1 })).toBeVisible();
});
