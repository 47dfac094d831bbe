import type { Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { textEditor } from './composer';
import { button } from './controls';
import { expireSession, openAs, requestAs } from './members';
import { requestOf, responseTo, routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const editor = (page: Page) => page.getByRole('textbox', { name: /^Type your/ });
const shown = (page: Page, text: string) => page.locator('[data-comment-id]').getByText(text);

/** Opens a post with a comment by Thandi and one by Jun. */
async function openThread(
  page: Page,
  platform: Platform & { control: PlatformControl },
  list = '/home',
) {
  const thandi = platform.control.colleague('thandi');
  const { id: postId } = thandi.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Which?</p>' });
  const theirs = thandi.comment({ postId, body: '<p>Green</p>' });
  const own = platform.control.colleague('jun').comment({ postId, body: '<p>Black</p>' });
  await openAs(page, platform, 'jun', `${list}/posts/${postId}`);
  return { thandi, postId, theirs, own };
}

async function pick(page: Page, commentId: number, item: string) {
  await page
    .locator(`[data-comment-id="${commentId}"]`)
    .getByRole('button', { name: 'More actions' })
    .click();
  await page.getByRole('menuitem', { name: item }).click();
}

test('a comment survives a refusal, and is posted once with its last key', async ({
  page,
  platform: { control },
  platform,
}) => {
  await openThread(page, platform);
  await expect(button(page, 'Type your comment...')).toBeVisible();
  const loaded = await page.evaluate(() => performance.getEntries().map(({ name }) => name));
  expect(loaded.join()).not.toMatch(/assets\/(PenwickEditor|CommentForm)/);
  // The first keys come before the editor's code.
  let loadEditor = () => {};
  const typed = new Promise<void>((resolve) => {
    loadEditor = resolve;
  });
  await page.route(/assets\/PenwickEditor/, (route) => typed.then(() => route.continue()));
  await button(page, 'Type your comment...').press('Enter');
  await page.keyboard.type('Mi');
  loadEditor();
  await expect(editor(page)).toBeFocused();
  await page.keyboard.type('nt');
  await expectAccessible(page);
  control.fail('PublishPostComment');
  await button(page, 'Post comment').click();
  await expect(page.getByText('Your comment could not be posted.')).toBeVisible();

  await editor(page).pressSequentially(' tea');
  const release = control.hold('PublishPostComment');
  await button(page, 'Post comment').dblclick();
  await expect(page.getByText('Posting comment...')).toBeVisible();
  release();
  await expect(shown(page, 'Mint tea')).toBeVisible();
  await expect(button(page, 'Type your comment...')).toBeFocused();
  expect(control.calls('CreatePostCommentDraft')).toHaveLength(1);
  expect(control.calls('PublishPostComment')).toHaveLength(2);
});

test('a comment is posted once, though three answers were lost', async ({
  page,
  platform: { control },
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openThread(page, platform);
  await loseAnswer(page, 'CreatePostCommentDraft');
  await button(page, 'Type your comment...').click();
  await editor(page).pressSequentially('Mint');
  await expect.poll(() => control.calls('CreatePostCommentDraft')).toHaveLength(1);
  await loseAnswer(page, 'SavePostCommentDraft');
  await editor(page).pressSequentially(' tea');
  await expect.poll(() => control.calls('SavePostCommentDraft')).not.toEqual([]);
  await loseAnswer(page, 'PublishPostComment');
  await button(page, 'Post comment').click();
  await expect(button(page, 'Type your comment...')).toBeVisible();
  await page.reload();
  await expect(shown(page, 'Mint tea')).toBeVisible();
  await expect(button(page, 'Type your comment...')).toBeVisible();
  expect(control.calls('CreatePostCommentDraft')).toHaveLength(1);
});

test('a comment that could not be saved is there again when its post is', async ({
  page,
  platform,
  platform: { control },
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openThread(page, platform);
  const restore = await routeOperation(page, 'CreatePostCommentDraft', (route) => route.abort());
  await button(page, 'Type your comment...').click();
  await editor(page).pressSequentially('Mint');
  await expect(page.getByText('Draft not saved')).toBeVisible();
  const title = page.getByRole('heading', { name: 'There is cake' });
  await page.getByRole('listitem').filter({ hasText: 'There is cake' }).click();
  await expect(title).toBeVisible();
  await page.goBack();
  await expect(editor(page)).toHaveText('Mint');
  await page.goForward();
  await expect(title).toBeVisible();
  await page.reload();
  await expect(title).toBeVisible();
  await restore();
  await page.goBack();
  await expect(editor(page)).toHaveText('Mint');
  await button(page, 'Post comment').click();
  await expect(button(page, 'Type your comment...')).toBeVisible();
  await expect(page.locator('[data-comment-id]')).toHaveCount(3);
  expect(control.calls('CreatePostCommentDraft')).toHaveLength(1);
});

test('text typed before the editor has loaded moves along to a reply', async ({
  page,
  platform,
}) => {
  await openThread(page, platform);
  let loadEditor = () => {};
  const isReplying = new Promise<void>((resolve) => {
    loadEditor = resolve;
  });
  await page.route(/assets\/PenwickEditor/, (route) => isReplying.then(() => route.continue()));
  await button(page, 'Type your comment...').click();
  await page.keyboard.type('A & b');
  await button(page, 'Reply to Thandiwe').click();
  await page.keyboard.type('!');
  loadEditor();
  await expect(editor(page)).toHaveText('A & b!');
  await expect(editor(page)).toBeFocused();
});

test('text typed into an edit before the editor has loaded is not dropped without asking', async ({
  page,
  platform,
}) => {
  const { own, theirs } = await openThread(page, platform);
  await page.route(/assets\/PenwickEditor/, () => {});
  await pick(page, own.id, 'Edit comment');
  await expect(page.getByRole('textbox', { name: 'Loading' })).toBeFocused();
  await page.keyboard.type('?');
  await page.locator(`[data-comment-id="${theirs.id}"]`).getByText('Reply').click();
  await expect(page.getByRole('dialog', { name: 'Discard changes' })).toBeVisible();
});

test('the box that opens once something was discarded has the caret', async ({
  page,
  platform,
}) => {
  const { own } = await openThread(page, platform);
  const dialog = page.getByRole('dialog');
  await button(page, 'Reply to Jun').click();
  await editor(page).fill('Mint');
  await button(page, 'Reply to Thandiwe').click();
  const discard = platform.control.hold('DeletePostComment');
  await button(dialog, 'Discard draft').press('Enter');
  await expect(page.getByText('One moment, please')).toBeVisible();
  discard();
  await expect(editor(page)).toBeFocused();
  await expect(editor(page)).toHaveText('');

  await pick(page, own.id, 'Edit comment');
  await editor(page).fill('Oolong');
  await button(page, 'Reply to Thandiwe').click();
  await button(dialog, 'Discard changes').click();
  await expect(dialog).toBeHidden();
  await page.keyboard.type('With');
  await page.keyboard.press('Enter');
  await page.keyboard.type('milk');
  await expect(editor(page).locator('p')).toHaveText(['With', 'milk']);
});

test('an edit and a reply survive a stray click and the end of the session', async ({
  page,
  platform,
  platform: { control },
}) => {
  const { own, theirs, postId } = await openThread(page, platform);
  await pick(page, own.id, 'Edit comment');
  await editor(page).fill('Oolong');
  await page.getByRole('listitem').nth(2).click();
  await expect(page.getByText('You have unsaved changes.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expireSession(page, control);
  await openAs(page, platform, 'jun', `/home/posts/${postId}`);
  await expect(editor(page)).toHaveText('Oolong');
  await button(page, 'Update comment').click();
  await expect(editor(page)).toBeHidden();
  await expect(shown(page, 'Oolong')).toBeVisible();

  control.fail('CreatePostCommentDraft', { times: Infinity });
  await button(page, 'Reply to Thandiwe').click();
  await editor(page).pressSequentially('With milk');
  await expireSession(page, control);
  control.fail('CreatePostCommentDraft', { times: 0 });
  await openAs(page, platform, 'jun', `/home/posts/${postId}`);
  await expect(editor(page)).toHaveText('With milk');
  await button(page, 'Post reply').click();
  await expect(page.locator(`[data-comment-id="${theirs.id}"]`)).toContainText('With milk');
});

for (const [when, isSignedOut] of [
  ['deleted before their eyes', false],
  ['deleted while its author is signed out', true],
  ['closed to its author', false],
] as const) {
  test(`a comment whose post is ${when} goes on as a new post`, async ({
    page,
    platform: { control },
    platform,
  }) => {
    const room = control.room('Ideas');
    const { thandi, postId } = await openThread(page, platform, `/rooms/${room.id}`);
    if (isSignedOut) control.fail('CreatePostCommentDraft', { times: Infinity });
    await button(page, 'Type your comment...').click();
    await editor(page).pressSequentially('Mint');
    if (isSignedOut) await expireSession(page, control);
    if (when === 'closed to its author') {
      room.isPrivate = true;
      const jun = `{ roomId: ${room.id}, userId: 4 }`;
      const removal = `mutation { removeMemberFromRoom(input: ${jun}) { id } }`;
      await requestAs(page, platform, 'ada', removal);
    } else thandi.deletePost(postId);
    if (isSignedOut) await openAs(page, platform, 'jun');
    await expect(page.getByText('What you were writing under it is kept')).toBeVisible();
    await button(page, 'New post').click();
    await expect(textEditor(page)).toHaveText('Mint');
  });
}

test('a reply and an edit survive what others do', async ({ page, platform }) => {
  const { thandi, postId, theirs, own } = await openThread(page, platform);
  await button(page, 'Reply to Thandiwe').click();
  await editor(page).pressSequentially('Half');
  thandi.comment({ postId, parentId: theirs.id, body: '<p>Or white</p>' });
  thandi.deleteComment(theirs.id);
  await expect(page.getByText('This comment was deleted.')).toBeVisible();
  await page.keyboard.type(' done');
  const { id } = thandi.comment({ postId, parentId: own.id, body: '<p>Or green</p>' });
  await expect(button(page, 'Reply to Jun (1)')).toBeVisible();
  thandi.deleteComment(id);
  await expect(page.getByRole('button', { name: 'Reply to Jun', exact: true })).toBeVisible();
  await button(page, 'Reply to Jun').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Post reply').click();
  await expect(editor(page)).toBeHidden();
  await expect(page.locator(`[data-comment-id="${theirs.id}"]`)).toContainText('Half done');

  await pick(page, own.id, 'Edit comment');
  await expect(editor(page)).toBeFocused();
  await expect(button(page, 'Update comment')).toBeDisabled();
  await editor(page).fill('Oolong');
  await button(page, 'Discard changes').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Discard changes' }).click();
  await pick(page, own.id, 'Edit comment');
  await expect(editor(page)).toHaveText('Black');
  await editor(page).fill('Assam');
  await button(page, 'Update comment').click();
  await expect(editor(page)).toBeHidden();
  await expect(shown(page, 'Assam')).toBeVisible();

  await pick(page, own.id, 'Edit comment');
  await editor(page).fill('Ceylon');
  platform.control.colleague('ada').deleteComment(own.id);
  await expect(page.getByText('This comment was deleted.')).toHaveCount(3);
  await expect(editor(page)).toHaveText('Ceylon');
});

test('a comment posted on the phone is neither deleted nor overwritten from its open draft', async ({
  page,
  browser,
  platform,
}) => {
  let isLive = false;
  await page.routeWebSocket(/graphql/, (socket) => isLive && socket.connectToServer());
  const { postId } = await openThread(page, platform);
  const phone = await browser.newPage({ baseURL: platform.url, reducedMotion: 'reduce' });
  await phone.setViewportSize({ width: 400, height: 800 });

  async function finishOnPhone(text: string) {
    await button(page, 'Type your comment...').click();
    await Promise.all([
      responseTo(page, 'CreatePostCommentDraft'),
      editor(page).pressSequentially(text),
    ]);
    await openAs(phone, platform, 'jun', `/home/posts/${postId}`);
    await editor(phone).fill(`${text}, finished`);
    await button(phone, 'Post comment').click();
    await expect(editor(phone)).toBeHidden();
  }
  await finishOnPhone('Mint');
  await button(page, 'Discard draft').click();
  await expect(shown(page, 'Mint, finished')).toBeVisible();

  await finishOnPhone('Sage');
  await button(page, 'Post comment').click();
  await expect(shown(page, 'Sage, finished')).toBeVisible();
  await expect(editor(page)).toBeHidden();

  await finishOnPhone('Dill');
  await editor(page).press('End');
  await page.keyboard.type(' tea');
  await expect(page.getByText('has been posted or deleted in the meantime')).toBeVisible();
  await expect(editor(page)).toHaveText('Dill tea');
  await button(page, 'Post comment').click();
  await expect(page.locator('[data-comment-id]')).toHaveCount(6);

  isLive = true;
  await page.reload();
  await finishOnPhone('Thyme');
  await expect(shown(page, 'Thyme, finished')).toBeVisible();
  await expect(editor(page)).toBeHidden();
  await phone.close();
});

test('a comment draft that was continued on the phone is neither replaced nor deleted unseen', async ({
  page,
  browser,
  platform,
}) => {
  const { postId } = await openThread(page, platform);
  await button(page, 'Type your comment...').click();
  await Promise.all([
    responseTo(page, 'CreatePostCommentDraft'),
    editor(page).pressSequentially('Mint'),
  ]);
  const phone = await browser.newPage({ baseURL: platform.url, reducedMotion: 'reduce' });
  await openAs(phone, platform, 'jun', `/home/posts/${postId}`);
  const continueOnPhone = (text: string) =>
    Promise.all([responseTo(phone, 'SavePostCommentDraft'), editor(phone).fill(text)]);
  await continueOnPhone('Mint and more');

  await editor(page).press('End');
  await page.keyboard.type('!');
  await expect(page.getByText('changed elsewhere')).toBeVisible();
  await expect(page.getByRole('blockquote')).toHaveText('Mint and more');
  await expect(editor(page)).toHaveText('Mint!');
  await continueOnPhone('Mint and much more');
  await button(page, 'Post comment').click();
  await expect(page.getByRole('blockquote')).toHaveText('Mint and much more');
  await button(page, 'Discard changes').click();
  await expect(editor(page)).toHaveText('Mint and much more');

  await continueOnPhone('Mint and sage');
  await button(page, 'Discard draft').click();
  await expect(page.getByText('Check the newest version')).toBeVisible();
  await expect(editor(page)).toHaveText('Mint and sage');
  await button(page, 'Post comment').click();
  await expect(shown(page, 'Mint and sage')).toBeVisible();
  await expect(editor(phone)).toBeHidden();
  await expect(page.locator('[data-comment-id]')).toHaveCount(3);
  await phone.close();
});

test("an author sees a moderator's edit before replacing it", async ({
  page,
  platform,
  platform: { control },
}) => {
  // Without a live connection, so that only the server can tell.
  await page.routeWebSocket(/graphql/, () => {});
  const { own } = await openThread(page, platform);
  await pick(page, own.id, 'Edit comment');
  await editor(page).fill('Black, call 555');
  control.colleague('ada').editComment(own.id, '<p>No numbers, please</p>');
  await button(page, 'Update comment').click();
  await expect(page.getByRole('blockquote')).toHaveText('No numbers, please');
  expect(control.calls('PublishPostComment')).toHaveLength(0);
  await editor(page).fill('Black, ask me');
  await button(page, 'Update comment').click();
  await expect(editor(page)).toBeHidden();
  await expect(shown(page, 'Black, ask me')).toBeVisible();
});

test('words stay in sight when comments are turned off, and come back with them', async ({
  page,
  platform,
}) => {
  const { postId } = await openThread(page, platform);
  const turn = (change: 'disableComments' | 'enableComments') =>
    requestAs(page, platform, 'thandi', `mutation { ${change}(postId: ${postId}) { id } }`);
  await button(page, 'Reply to Thandiwe').click();
  await Promise.all([responseTo(page, 'CreatePostCommentDraft'), editor(page).fill('Mint')]);
  await turn('disableComments');
  await expect(page.getByText('What you wrote is stored as a draft.')).toBeVisible();
  await expect(editor(page)).toHaveText('Mint');
  await expect(button(page, 'Post reply')).toBeDisabled();
  await page.reload();
  await expect(page.getByText('Comments are turned off')).toBeVisible();
  await expect(editor(page)).toBeHidden();
  await turn('enableComments');
  await expect(editor(page)).toHaveText('Mint');
});

test('a draft with a file is continued on the next visit', async ({ page, platform }) => {
  const { theirs } = await openThread(page, platform);
  await button(page, 'Type your comment...').click();
  await editor(page).pressSequentially('Later');
  const file = { name: 'prices.txt', mimeType: 'text/plain', buffer: Buffer.from('3.50') };
  await Promise.all([
    page.waitForResponse(
      (response) =>
        !!response
          .request()
          .postData()
          ?.match(/Later.*prices/s),
    ),
    page
      .getByLabel('Comments', { exact: true })
      .locator('input[type=file]')
      .last()
      .setInputFiles(file),
  ]);
  // The server doesn't have these words yet.
  await editor(page).press('End');
  await page.keyboard.type(', maybe');
  await page.reload();
  await expect(editor(page)).toHaveText('Later, maybe');
  await Promise.all([
    responseTo(page, 'SavePostCommentDraft'),
    button(page, 'Reply to Thandiwe').click(),
  ]);
  await button(page, 'Post comment').click();
  await expect(button(page, 'Type your comment...')).toBeVisible();
  const parent = page.locator(`[data-comment-id="${theirs.id}"]`);
  await expect(parent).toContainText('Later');
  await expect(parent).toContainText('prices');
});

test('only authors and moderators get the menu and the notify choice', async ({
  page,
  platform,
}) => {
  const { theirs, postId } = await openThread(page, platform);
  const comment = page.locator(`[data-comment-id="${theirs.id}"]`);
  const like = comment.getByRole('button', { name: 'Like', exact: true });
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(comment.getByRole('button', { name: 'More actions' })).toBeHidden();
  await button(page, 'Type your comment...').click();
  await expect(editor(page)).toBeVisible();
  await expect(page.getByLabel('Notify the room')).toBeHidden();

  await page.evaluate(() => [localStorage.clear(), sessionStorage.clear()]);
  await openAs(page, platform, 'ada', `/home/posts/${postId}`);
  await pick(page, theirs.id, 'Delete comment');
  await button(page, 'Delete comment').click();
  await expect(comment).toHaveText('This comment was deleted.');
  await expect(comment.getByRole('group')).toBeFocused();
  await button(page, 'Type your comment...').click();
  await editor(page).pressSequentially('Read this');
  await page.getByLabel('Notify the room').check();
  const [request] = await Promise.all([
    requestOf(page, 'PublishPostComment'),
    button(page, 'Post comment').click(),
  ]);
  expect(request.postDataJSON().variables.input.notifyPolicy).toBe('allMembers');
});

test('a reply waits for its upload, and can be discarded', async ({ page, platform }) => {
  await openThread(page, platform);
  await button(page, 'Reply to Jun').click();
  await expect(editor(page)).toBeFocused();
  const release = platform.control.hold('POST /v2/attachments.json');
  const file = { name: 'list.txt', mimeType: 'text/plain', buffer: Buffer.from('Mint') };
  await page.locator('[data-comment-id] input[type=file]').last().setInputFiles(file);
  await expect(shown(page, 'list.txt')).toBeVisible();
  await button(page, 'Reply to Thandiwe').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await editor(page).pressSequentially('See the list');
  await button(page, 'Post reply').click();
  const notice = page.getByText('Please wait until all files have been uploaded.');
  await expect(notice).toBeVisible();
  release();
  await expect(notice).toBeHidden();

  const discard = platform.control.hold('DeletePostComment');
  await button(page, 'Discard draft').click();
  await expect(page.getByText('One moment, please')).toBeVisible();
  discard();
  await expect(page.getByText('Draft discarded')).toBeVisible();
  await expect(button(page, 'Reply to Jun')).toBeFocused();
  await expect(page.locator('[data-comment-id]')).toHaveCount(2);
  expect(platform.control.calls('PublishPostComment')).toHaveLength(0);
});
