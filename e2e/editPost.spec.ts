import type { Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { changeForm, composer, pick, publish, textEditor, titleInput } from './composer';
import { expireSession, openAs, requestAs } from './members';
import { responseTo, routeOperation } from './operations';
import { expect, expectAccessible, holdAnswer, loseAnswer, test } from './test';

const HTML = `<p style='color: darkred' class="a">One&nbsp;&amp; <b>two</b><br/></p>\n<p></p>bare text`;

const editorOf = (page: Page) => page.getByRole('article').locator('[contenteditable=true]');

/** A new post of Jun's, open on his screen. */
async function openTea(
  page: Page,
  platform: Platform & { control: PlatformControl },
  text?: string,
) {
  const jun = platform.control.colleague('jun');
  const post = jun.publishPost({ room: 'Ideas', title: 'Tea', text });
  await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
  return post;
}

test('editing the title leaves the stored text untouched and loses no keystroke', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const { control } = platform;
  const post = await openTea(page, platform, HTML);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const publish = page.getByRole('button', { name: 'Publish changes' });
  const title = page.getByRole('textbox', { name: 'Title' });
  await expect(editorOf(page)).toContainText('bare text');
  await expect(page.getByText('Editing this post doesn’t notify anyone.')).toBeVisible();
  await expectAccessible(page);
  await expect(publish).toBeDisabled();

  await title.fill('  ');
  await publish.click();
  await expect(page.getByText('Title is required')).toBeVisible();
  await expect(page.getByRole('textbox', { name: /^Title/ })).toBeFocused();
  await expect(page.locator(':focus')).toHaveAccessibleDescription('Title is required');

  // The client lets no blank title through, so blank it in the request to get the server's error.
  await routeOperation(
    page,
    'PublishPost',
    (route) => route.continue({ postData: route.request().postData()?.replace('Teapot', '') }),
    { times: 1 },
  );
  await title.fill('Teapot');
  await expect(page.getByText('Title is required')).toBeHidden();
  await publish.click();
  await expect(page.getByText('Title is required', { exact: true })).toBeVisible();

  control.fail('PublishPost');
  await title.fill('Tea at');
  await publish.click();
  await expect(page.getByText('Your changes were not published:')).toBeVisible();
  await expect(title).toHaveValue('Tea at');

  // With the clock paused no debounce can fire, so only a flush delivers the last word.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await title.fill('Tea at five');
  await loseAnswer(page, 'PublishPost');
  await publish.dispatchEvent('click');
  await expect.poll(() => post.title).toBe('Tea at five');
  await page.clock.resume();
  await expect(
    page.getByRole('article').getByRole('heading', { name: 'Tea at five' }),
  ).toBeVisible();
  expect(post.form.text?.value).toBe(HTML);
  expect(control.calls('PublishPost')).toHaveLength(3);
});

test('a request can be edited silently, and leaving with changes asks first', async ({
  page,
  platform,
}) => {
  const post = platform.control
    .colleague('jun')
    .publishPost({ room: 'IT help', title: 'Mouse', text: '<p>Gone.</p>' });
  await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(page.getByText('IT help is a public room.')).toBeVisible();
  await expect(page.getByText('This may notify the room’s owner.')).toBeVisible();
  await page.getByRole('switch', { name: 'Don’t notify anyone' }).check();
  await expect(page.getByText('This post will not notify anyone.')).toBeVisible();

  await page.getByRole('textbox', { name: 'Title' }).fill('Two mice');
  await page.getByRole('listitem').nth(2).click();
  await expect(page.getByText('You have unsaved changes.')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Publish changes' }).click();
  await expect.poll(() => post).toMatchObject({ title: 'Two mice', notifyPolicy: 'silent' });

  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(page.getByRole('switch', { name: 'Don’t notify anyone' })).not.toBeChecked();
});

test('publishing waits for uploads, and takes the text up to the last key', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const post = await openTea(page, platform, '<p>One</p>');
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const publish = page.getByRole('button', { name: 'Publish changes' });
  await editorOf(page).press('End');
  await page.keyboard.type(' two');

  const release = control.hold('POST /v2/attachments.json');
  await editorOf(page).evaluate(async (editor) => {
    const canvas = new OffscreenCanvas(40, 40);
    canvas.getContext('2d')?.fillRect(0, 0, 40, 40);
    const clipboardData = new DataTransfer();
    clipboardData.items.add(
      new File([await canvas.convertToBlob()], 'cup.png', { type: 'image/png' }),
    );
    editor.dispatchEvent(
      new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }),
    );
  });
  await expect.poll(() => control.calls('POST /v2/attachments.json')).toHaveLength(1);
  await publish.click();
  const notice = page.getByText('Please wait until all files have been uploaded.');
  await expect(notice).toBeVisible();
  release();
  await expect(notice).toBeHidden();

  await editorOf(page).press('Control+End');
  await page.keyboard.type(' three');
  await publish.dispatchEvent('click');
  await expect(publish).toBeHidden();
  expect(post.form.text?.value).toMatch(/One.+two.+INLINE_IMAGE:\d+.+three/);
});

test('an edit opens without the newest form, and says which text a save would leave out', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const post = await openTea(page, platform, '<p>One</p>');
  await expect(page.getByRole('article')).toContainText('One');
  const release = control.hold('GetForm');
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await editorOf(page).press('End');
  await page.keyboard.type(' two');
  const answered = responseTo(page, 'GetForm');
  release();
  await answered;

  await changeForm(page, platform, [{ type: 'input', name: 'text', label: { input: 'Place' } }]);
  await page.getByRole('textbox', { name: 'Title' }).fill('Teapot');
  const publish = page.getByRole('button', { name: 'Publish changes' });
  await publish.dblclick({ delay: 200 });
  await expect(page.getByText('no place for what you entered here: Text.')).toBeVisible();
  await expect(editorOf(page)).toHaveText('One two');
  await expect(page.getByRole('textbox', { name: 'Place' })).toHaveValue('');
  expect(control.calls('PublishPost')).toHaveLength(0);
  await publish.click();
  await expect.poll(() => post.title).toBe('Teapot');
  await expect(publish).toBeHidden();
});

test('leaving an edit asks while a file is uploading', async ({ page, platform }) => {
  await openTea(page, platform);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  platform.control.hold('POST /v2/attachments.json');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Click to select or drop files here' }).first().click();
  await (await chooser).setFiles({
    name: 'a.txt',
    mimeType: 'text/plain',
    buffer: Buffer.from('a'),
  });
  await expect(page.getByRole('progressbar', { name: /^Uploading/ })).toBeVisible();
  await page.getByRole('listitem').nth(2).click();
  await expect(page.getByText('You have unsaved changes.')).toBeVisible();
});

test("an edit survives the end of the session and a colleague's changes", async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const post = control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Tea', text: '<p>One</p>' });
  const url = `/home/posts/${post.id}`;
  const ada = control.colleague('ada');
  ada.editPost(post.id, { tags: ['green', 'hot'] });
  await openAs(page, platform, 'jun', url);
  const publish = page.getByRole('button', { name: 'Publish changes' });
  const title = page.getByRole('textbox', { name: 'Title' });
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await title.fill('Tea at five');
  await page.getByRole('combobox', { name: 'Hashtags' }).fill('milk');

  await expireSession(page, control);
  await openAs(page, platform, 'ada', url);
  await expect(page.getByRole('article').getByRole('heading', { name: 'Tea' })).toBeVisible();
  await expect(publish).toBeHidden();
  await page.goto('/logout');
  await expect(page).toHaveURL(/login/);
  ada.editPost(post.id, { tags: ['green', 'cold'], text: '<p>Two</p>' });

  await openAs(page, platform, 'jun', url);
  await expect(title).toHaveValue('Tea at five');
  await publish.click();
  await expect(publish).toBeHidden();
  expect(post).toMatchObject({
    title: 'Tea at five',
    tags: ['green', 'milk', 'cold'],
    form: { text: { value: '<p>Two</p>' } },
  });
});

test('an edit survives a reload on a phone, which asks nobody, until it is published', async ({
  page,
  platform,
}) => {
  await page.addInitScript(() =>
    window.addEventListener('beforeunload', (event) => event.stopImmediatePropagation()),
  );
  const { id } = platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Tea' });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  const title = page.getByRole('textbox', { name: 'Title' });
  await title.fill('Tea at five');
  await page.reload();
  await expect(title).toHaveValue('Tea at five');

  const answer = await holdAnswer(page, 'PublishPost');
  await page.getByRole('button', { name: 'Publish changes' }).click();
  await expect.poll(() => platform.control.calls('PublishPost')).toHaveLength(1);
  await page.reload();
  answer();
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(sessionStorage)))
    .not.toMatch('at five');
  await expect(page.getByRole('button', { name: 'Edit', exact: true })).toBeVisible();
});

test('the edit of a post that was deleted meanwhile goes on as a new post', async ({
  page,
  platform: { control },
  platform,
}) => {
  const post = control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Tea', text: '<p>One</p>' });
  const url = `/home/posts/${post.id}`;
  await openAs(page, platform, 'jun', url);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Tea at five');
  await expireSession(page, control);
  control.colleague('ada').deletePost(post.id);

  await openAs(page, platform, 'jun', url);
  await expect(page.getByText('You can no longer open “Tea at five”')).toBeVisible();
  await page.getByRole('button', { name: 'New post' }).click();
  await expect(titleInput(page)).toHaveValue('Tea at five');
  await expect(textEditor(page)).toHaveText('One');
  await publish(page);
});

test('a save says whose text it replaces, and leaves what is typed meanwhile', async ({
  page,
  platform: { control },
  platform,
}) => {
  const post = await openTea(page, platform);
  const publish = page.getByRole('button', { name: 'Publish changes' });
  const title = page.getByRole('textbox', { name: 'Title' });
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await title.fill('Tea at six');
  control.colleague('ada').editPost(post.id, { title: 'Tea at seven' });
  await expect(page.getByText('This has been changed elsewhere in the meantime.')).toBeVisible();

  const release = control.hold('PublishPost');
  await publish.click();
  await expect.poll(() => control.calls('PublishPost')).toHaveLength(1);
  await title.fill('Tea at eight');
  release();
  await expect.poll(() => post.title).toBe('Tea at six');
  await expect(page.getByText('Saving post...')).toBeHidden();
  await publish.click();
  await expect.poll(() => post.title).toBe('Tea at eight');
  await expect(publish).toBeHidden();
});

test('a post moved to another room leaves the list of its old room', async ({ page, platform }) => {
  const { id, roomId } = platform.control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Plum cake' });
  await openAs(page, platform, 'jun', `/rooms/${roomId}/posts/${id}`);
  const row = page.getByRole('tabpanel').getByRole('link', { name: 'Plum cake' });
  await expect(row).toBeVisible();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('button', { name: 'Change', exact: true }).click();
  await pick(
    page.getByRole('dialog').getByRole('combobox', { name: 'Room' }),
    'Pictures of the week',
  );
  await page.getByRole('button', { name: 'Publish changes' }).click();
  await expect(page.getByText('This post has moved to another room.')).toBeVisible();
  // A list keeps the open post until another is opened.
  await page.getByRole('link', { name: 'Quiet hour' }).click();
  await expect(row).toBeHidden();
});

test('a post can be moved to another folder with the same form, and given a hashtag alone', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const ada = platform.control.colleague('ada');
  const { id } = ada.publishPost({ room: 'Lakeside news', title: 'Tea' });
  await openAs(page, platform, 'ada', `/home/posts/${id}`);
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('combobox', { name: 'Folder' }).click();
  await page.getByRole('option', { name: 'In the press' }).click();
  const publish = page.getByRole('button', { name: 'Publish changes' });
  await publish.click();
  await expect(page.getByRole('article').getByRole('link', { name: 'In the press' })).toBeVisible();

  // A press on the disabled button takes the text, which enables it.
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await page.getByRole('combobox', { name: 'Hashtags' }).fill('green');
  await expect(page.getByRole('option')).toHaveText(['Add "green"']);
  await publish.click({ force: true });
  // With a hashtag from another device in it, the post is still found after a lost answer.
  ada.editPost(id, { tags: ['herbal'] });
  await loseAnswer(page, 'PublishPost');
  await publish.click();
  await expect(page.getByRole('article').getByText('green')).toBeVisible();
  await expect(publish).toBeHidden();
  expect(platform.control.calls('PublishPost')).toHaveLength(2);
});

test('a choice made while reading leaves the post where a colleague has moved it', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const { id: roomId } = control.room('IT help');
  const { id } = control.colleague('fatou').publishPost({ room: 'IT help', title: 'Printer' });
  await openAs(page, platform, 'fatou', `/home/posts/${id}`);
  const release = control.hold('PublishPost');
  const post = page.getByRole('article');
  await post.getByRole('button', { name: 'Closed' }).click();
  const query = `{ getRoom(roomId: ${roomId}) { folders { id name } } }`;
  const { folders } = (await requestAs(page, platform, 'ada', query)).getRoom;
  const folderId = folders.find(({ name }: { name: string }) => name === 'Access requests').id;
  const move = 'mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }';
  await requestAs(page, platform, 'ada', move, { input: { postId: id, folderId } });
  const answer = responseTo(page, 'PublishPost');
  release();
  await answer;
  await expect(post.getByRole('link', { name: 'Access requests' })).toBeVisible();
});

test('an edit has the fields that the form has now', async ({ page, platform }) => {
  const post = await openTea(page, platform);
  const edit = page.getByRole('button', { name: 'Edit', exact: true });
  await expect(edit).toBeVisible();
  platform.control.copyFirstField(post.formId, 'notes');
  await edit.click();
  await expect(editorOf(page)).toHaveCount(2);
});

test('an edit survives the deletion of its post, and goes on as a new one', async ({
  page,
  platform,
}) => {
  const jun = platform.control.colleague('jun');
  // In the folder "Jobs", whose form names assignees.
  const form = { assigned_to: { value: 'users-1' } };
  const edit = async () => {
    const task = { folderId: 4, title: 'Tea', text: '<p>Black</p>', form };
    const { id } = jun.publishPost(task);
    await openAs(page, platform, 'jun', `/home/posts/${id}`);
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await page.getByRole('textbox', { name: 'Title' }).fill('Oolong');
    platform.control.colleague('ada').deletePost(id);
    await expect(page.getByText('This post has been deleted.')).toBeVisible();
  };
  await edit();
  await expect(page.getByRole('textbox', { name: 'Title' })).toHaveValue('Oolong');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Discard changes' }).click();
  await expect(page).toHaveURL(/\/home\/posts$/);
  await expect(page.getByText('This post has been deleted.')).toHaveCount(1);

  await edit();
  await page.getByRole('article').getByRole('button', { name: 'New post' }).dblclick();
  await expect(titleInput(page)).toHaveValue('Oolong');
  await expect(textEditor(page)).toHaveText('Black');
  await expect(composer(page).getByText('@ada')).toBeVisible();
  await expect(page.getByText('You can no longer open')).toBeHidden();
  await publish(page);
});
