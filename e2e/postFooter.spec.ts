import type { Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { button } from './controls';
import { JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const footer = (page: Page) => page.getByRole('article').locator('footer');
const likes = (page: Page) => page.getByRole('dialog', { name: 'Likes' });
const views = (page: Page) => page.getByRole('dialog', { name: 'Views' });
const NOTIFY = 'Notify all unread members';

async function openPost(page: Page, platform: Platform & { control: PlatformControl }, as: string) {
  const thandi = platform.control.colleague('thandi');
  const { id: postId } = thandi.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Which?</p>' });
  const { id: commentId } = thandi.comment({ postId, body: '<p>Green</p>' });
  await openAs(page, platform, as, `/home/posts/${postId}`);
  return { postId, commentId, comment: page.locator(`[data-comment-id="${commentId}"]`) };
}

test('a member sees who liked and read, and has the report mailed', async ({ page, platform }) => {
  const { comment } = await openPost(page, platform, 'jun');
  await comment.getByRole('button', { name: 'Likes: 0' }).click();
  await expect(likes(page)).toContainText('No one');
  await button(page, 'Close').click();

  await footer(page).getByRole('button', { name: 'Like', exact: true }).dblclick({ delay: 200 });
  await expect(footer(page).locator('[aria-disabled=true]')).toHaveCount(0);
  await button(page, 'Likes: 1').press('Enter');
  await expect(likes(page).getByRole('listitem')).toHaveText([JUN]);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Likes: 1')).toBeFocused();

  const readers = footer(page).getByRole('button', { name: /^Views/ });
  await readers.click();
  await expect(views(page)).toContainText(JUN);
  await views(page).getByRole('tab', { name: 'Unread' }).click();
  await expect(views(page)).not.toContainText(JUN);
  await expect(button(page, 'CSV')).toBeVisible();
  await expect(button(page, NOTIFY)).toBeHidden();
  await expectAccessible(page);
  await button(page, 'CSV').click();
  await expect(views(page)).toBeHidden();
  await button(page, 'Submit').click();
  await expect(page.getByText('will receive email shortly')).toBeVisible();
  expect(platform.control.mails.at(-1)?.csv).toContain(JUN);
  await expect(readers).toBeFocused();
});

test("an administrator reminds a comment's unread members", async ({ page, platform }) => {
  const { comment, postId, commentId } = await openPost(page, platform, 'ada');
  await comment.getByRole('button', { name: /^Views/ }).click();
  await views(page).getByRole('tab', { name: 'Unread' }).click();
  await button(page, NOTIFY).click();
  await expect(page.getByText('All unread members have been notified')).toBeVisible();
  await expect(views(page)).toBeHidden();
  expect(platform.control.calls('RenotifyPostUsers')).toMatchObject([
    { variables: { postId, commentId } },
  ]);
});

test('the comments button opens the box, and moves a stored draft to the top level', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openPost(page, platform, 'jun');
  await expect(button(page, 'Type your comment...')).toBeVisible();
  await footer(page).getByRole('button', { name: '1 comment' }).click();
  await expect(page.getByRole('textbox', { name: /^Type your/ })).toBeFocused();
  await page.keyboard.insertText('Mint');
  await expect.poll(() => control.calls('CreatePostCommentDraft')).toHaveLength(1);

  await page.reload();
  await expect(page.getByRole('textbox', { name: /^Type your/ })).toHaveText('Mint');
  await footer(page).getByRole('button', { name: '1 comment' }).click();
  await expect
    .poll(() => control.calls('SavePostCommentDraft').at(-1))
    .toMatchObject({ variables: { input: { parentId: 0 } } });
});

test("a menu that grows at the window's edge moves back in at once", async ({ page, platform }) => {
  await page.setViewportSize({ width: 1300, height: 500 });
  await openPost(page, platform, 'ada');
  await footer(page)
    .getByRole('button', { name: /^Views/ })
    .click();
  await expect(button(page, 'CSV')).toBeVisible();
  const bottom = await views(page).evaluate(async (paper) => {
    paper.querySelector<HTMLElement>('[role=tab][aria-selected=false]')?.click();
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    return paper.getBoundingClientRect().bottom;
  });
  await expect(button(page, NOTIFY)).toBeVisible();
  expect(bottom).toBeLessThanOrEqual(500);
});
