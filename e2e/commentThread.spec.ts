import type { Page, Route } from '@playwright/test';
import type { Platform } from '../platform/server';
import { openAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, holdSocket, test } from './test';

const thread = (page: Page) => page.getByRole('region', { name: 'Comments' });
const button = (page: Page, name: string) =>
  thread(page).getByRole('button', { name, exact: true });

/** The numbered notes on screen, in order. */
const notes = async (page: Page) => (await thread(page).innerText()).match(/Note \d+/g) ?? [];
const numbered = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `Note ${from + index}`);

function postWithNotes({ control }: Required<Platform>, count: number) {
  const niall = control.colleague('niall');
  const { id: postId } = niall.publishPost({
    room: 'Kitchen table',
    title: 'Soup',
    text: '<p>Today</p>',
  });
  let written = 0;
  const write = (parentId = 0) =>
    niall.comment({ postId, parentId, body: `<p>Note ${++written}</p>` }).id;
  const ids = Array.from({ length: count }, () => write());
  return { niall, write, ids, postId, url: `/home/posts/${postId}` };
}

test('older comments and replies load page by page, by keyboard', async ({ page, platform }) => {
  platform.control.settings({ paginated_comments_settings: { pageSize: 2 } });
  const { niall, write, ids } = postWithNotes(platform, 3);
  const [first = 0, , last] = ids;
  write(last);
  write(last);
  write(last);
  niall.deleteComment(first);
  platform.control.fail('GetPostCommentsPaginated');
  // Connect first, or the thread would retry by itself when the socket opens.
  await openAs(page, platform, 'jun', '/home');
  await expect.poll(() => platform.control.calls('NotifyUser')).not.toHaveLength(0);
  await page.getByRole('link', { name: /^Soup/ }).first().click();
  await button(page, 'Try again').click();
  await expect.poll(() => notes(page)).toEqual(numbered(2, 3));

  platform.control.fail('GetPostCommentsPaginated');
  await button(page, 'Load previous comments').press('Enter');
  await expect(page.getByText('The comments could not be loaded.')).toBeVisible();
  await page.keyboard.press('Enter');
  const oldest = thread(page).getByRole('listitem').first();
  await expect(oldest).toHaveText('This comment was deleted.');
  await expect(oldest.getByRole('group')).toBeFocused();

  await button(page, 'Load replies').press('Enter');
  await expect(button(page, 'Load more replies')).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await expect.poll(() => notes(page)).toEqual(numbered(2, 6));
  await expect(thread(page).getByRole('button', { name: /^Load/ })).toHaveCount(0);
});

test('two browsers agree after a burst that overtakes the first page of one', async ({
  page,
  browser,
  platform,
}) => {
  const { niall, write, ids, url } = postWithNotes(platform, 2);
  await openAs(page, platform, 'jun', url);
  await expect.poll(() => notes(page)).toEqual(numbered(1, 2));
  await expect.poll(() => platform.control.calls('PostCommentPublished')).toHaveLength(1);

  // The second browser's page is computed before the burst, and delivered after it.
  const other = await browser.newPage({ baseURL: platform.url });
  let deliver: (() => Promise<void>) | undefined;
  const hold = async (route: Route) => {
    const response = await route.fetch();
    deliver = () => route.fulfill({ response });
  };
  await routeOperation(other, 'GetPostCommentsPaginated', hold, { times: 1 });
  await openAs(other, platform, 'ada', url);
  await expect.poll(() => deliver).toBeDefined();
  await expect.poll(() => platform.control.calls('PostCommentPublished')).toHaveLength(2);

  const [first = 0, second = 0] = ids;
  niall.deleteComment(first);
  niall.editComment(second, '<p>Note 0</p>');
  for (let count = 0; count < 20; count++) write();
  const expected = ['Note 0', ...numbered(3, 22)];
  await expect.poll(() => notes(page)).toEqual(expected);
  await deliver?.();
  await expect.poll(() => notes(other)).toEqual(expected);
  await expect(page.getByRole('img', { name: '21 comments' })).toBeVisible();
  await other.close();
});

test('after a cut socket the thread catches up, replies included', async ({ page, platform }) => {
  platform.control.settings({ paginated_comments_settings: { pageSize: 2 } });
  const { write, ids, url } = postWithNotes(platform, 1);
  write(ids[0]);
  await openAs(page, platform, 'jun', url);
  await button(page, 'Load replies').click();
  await expect.poll(() => notes(page)).toEqual(numbered(1, 2));
  await expect.poll(() => platform.control.calls('PostCommentPublished')).toHaveLength(1);

  platform.control.dropSockets();
  write(ids[0]);
  for (let count = 0; count < 5; count++) write();
  await expect.poll(() => notes(page), { timeout: 20_000 }).toEqual(numbered(1, 8));
});

test('a comment published before the socket first connects shows', async ({ page, platform }) => {
  const { write, url } = postWithNotes(platform, 1);
  const connect = await holdSocket(page);
  await openAs(page, platform, 'jun', url);
  await expect.poll(() => notes(page)).toEqual(numbered(1, 1));
  write();
  connect();
  await expect.poll(() => notes(page)).toEqual(numbered(1, 2));
});
