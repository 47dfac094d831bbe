import type { Page } from '@playwright/test';
import { composer, publish, textEditor, titleInput } from './composer';
import { openAs } from './members';
import { expect, expectAccessible, loseAnswer, test } from './test';

async function choose(page: Page, name: string) {
  await page.getByRole('article').getByRole('button', { name: 'Post actions' }).click();
  await page.getByRole('menuitem', { name, exact: true }).click();
}
const confirm = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name }).click();

test('an administrator bookmarks, features, archives, restores and deletes a post', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const post = platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Hammocks' });
  await openAs(page, platform, 'ada');
  await page.getByRole('link', { name: 'Hammocks' }).click();
  await page.getByRole('switch', { name: 'Enable comments' }).click();
  await expect.poll(() => post.prohibitComments).toBe(true);

  await choose(page, 'Bookmark post');
  await expect(page.getByText('Post bookmarked')).toBeVisible();
  await choose(page, 'Feature post');
  await confirm(page, 'Feature post');
  await expect.poll(() => post.featured).toBe(true);

  await choose(page, 'Archive post');
  await loseAnswer(page, 'ArchivePost');
  await confirm(page, 'Archive post');
  // Back in the list's own entry, so that no press of Back leads to the post or changes nothing.
  await expect(page).toHaveURL('/');
  await page.goto(`/home/posts/${post.id}`);
  await choose(page, 'Un-Archive post');
  await confirm(page, 'Restore post');
  await expect(page.getByText('The post has been restored')).toBeVisible();
  await page.reload();
  const row = page.getByRole('listitem').filter({ hasText: 'Hammocks' });
  await expect(row).toBeVisible();

  await choose(page, 'Delete post');
  await confirm(page, 'Delete post');
  await expect(row).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(post.deleted).toBe(true);
});

test('the focus outlasts the deletion of a post and its row', async ({ page, platform }) => {
  platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Hammocks' });
  await openAs(page, platform, 'jun');
  await page.getByRole('link', { name: 'Hammocks' }).press('Enter');
  await choose(page, 'Delete post');
  await confirm(page, 'Delete post');
  await expect(page.getByRole('region', { name: 'Open item' })).toBeFocused();
});

test('the focus goes to the next post after an archived one, or else stays in the details', async ({
  page,
  platform,
}) => {
  const author = platform.control.colleague('jun');
  const { id, roomId } = author.publishPost({ room: 'Ideas', title: 'Awning' });
  for (const title of ['Bench', 'Hammocks']) author.publishPost({ room: 'Ideas', title });
  await openAs(page, platform, 'jun', `/rooms/${roomId}`);
  await page.getByRole('link', { name: 'Hammocks' }).press('Enter');
  await choose(page, 'Archive post');
  await confirm(page, 'Archive post');
  await expect(page.getByRole('listitem').filter({ hasText: 'Bench' })).toBeFocused();

  await page.goto(`/rooms/${roomId}/posts/${id}`);
  await choose(page, 'Archive post');
  await confirm(page, 'Archive post');
  await expect(page.getByRole('link', { name: 'Awning' })).toBeHidden();
  await expect(page.getByRole('region', { name: 'About this room' })).toBeFocused();
});

test('a reader reports a long post from the floating menu, and a failure keeps the text', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const text = '<p>More.</p>'.repeat(80);
  const { id } = control
    .colleague('thandi')
    .publishPost({ room: 'Lakeside news', title: 'Long', text });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  const share = page.getByRole('button', { name: 'Share post' });
  await expect(page.getByText('More.')).toHaveCount(80);
  await expect(share).toBeHidden();
  await page.getByText('More.').nth(50).scrollIntoViewIfNeeded();
  await expect(share).toBeInViewport();

  await page.getByRole('button', { name: 'Post actions' }).last().click();
  await expect(page.getByRole('menuitem')).toHaveText([
    'Bookmark post',
    'Message author',
    'Report post',
  ]);
  await page.getByRole('menuitem', { name: 'Report post' }).click();
  await page.getByPlaceholder('Add report details...').fill('Too long');
  await expectAccessible(page);
  control.fail('CreateUGCReport');
  await confirm(page, 'Send');
  await confirm(page, 'Send');
  await expect(page.getByText('Your report has been submitted')).toBeVisible();
  expect(control.mails.at(-1)?.values).toMatchObject({
    postId: String(id),
    description: 'Too long',
  });
});

test('a post is cloned once, and its author messaged, through the composer', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const { id } = platform.control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Hammocks', text: '<p>On the roof.</p>' });
  await openAs(page, platform, 'ada', `/home/posts/${id}`);
  await loseAnswer(page, 'ClonePost');
  await choose(page, 'Clone post');
  await expect(titleInput(page)).toHaveValue('Hammocks');
  await expect(composer(page)).toContainText('On the roof.');
  await publish(page);
  await expect(page).not.toHaveURL(new RegExp(`/${id}$`));
  expect(platform.control.calls('ClonePost')).toHaveLength(1);

  await page.goto(`/home/posts/${id}`);
  await choose(page, 'Message author');
  await expect(titleInput(page)).toHaveValue('RE: Hammocks');
  await expect(composer(page)).toContainText('Jun Hoshino');
  await textEditor(page).click();
  await page.keyboard.type('Wonderful');
  await expect(textEditor(page)).toHaveText(`In response to ${platform.url}/posts/${id} Wonderful`);
});
