import type { Page } from '@playwright/test';
import { idOf } from '../platform/demo/rooms';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { operationOf, responseTo, routeOperation } from './operations';
import { expect, expectAccessible, holdSocket, test } from './test';

const post = (page: Page) => page.getByRole('article');
const heading = (page: Page, name: string) => post(page).getByRole('heading', { name });
const listed = (page: Page, title: string) => page.getByRole('link', { name: title });
const toast = (page: Page, text: string) => page.getByRole('status').filter({ hasText: text });

const FROST = 'Frost tonight: cover the lower beds before you go';
const BOATHOUSE = 'We are buying the old boathouse';

test('cached list data shows immediately and does not shift when the full post loads', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  const release = platform.control.hold('GetPost');
  await listed(page, FROST).click();
  await expect(heading(page, FROST)).toBeVisible();
  await expect(page).toHaveTitle(FROST);
  await expect(post(page).getByRole('button', { name: 'Niall Macpherson' })).toBeVisible();
  const room = post(page).getByRole('link', { name: 'Upper gardens' });
  await page.evaluate(() => document.fonts.ready);
  const position = await room.boundingBox();
  release();
  await expect(post(page).getByText('minus two by four in the morning')).toBeVisible();
  expect(await room.boundingBox()).toEqual(position);
  await expectAccessible(page);

  await post(page).getByRole('button', { name: '@ wulandari' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await post(page).getByRole('button', { name: '# frost' }).first().click();
  await expect(page).toHaveURL('/search?q=#frost&');
  await expect(page).toHaveTitle('Search');
});

test('a like shows optimistically and rolls back on failure', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await listed(page, BOATHOUSE).first().click();
  const like = post(page).getByRole('button', { name: 'Like', exact: true });
  const likes = post(page).getByRole('button', { name: /^Likes/ });
  await expect(likes).toHaveText('11');

  const release = platform.control.hold('LikePost');
  await like.click();
  await expect(like).toHaveAttribute('aria-pressed', 'true');
  await expect(likes).toHaveText('12');
  release();
  await expect(like).toHaveAttribute('aria-disabled', 'false');

  platform.control.fail('UnlikePost');
  await like.press('Enter');
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(likes).toHaveText('12');
  await expect(like).toBeFocused();
});

test("a colleague's edit appears live, and a deletion returns to the list", async ({
  page,
  platform,
}) => {
  const niall = platform.control.colleague('niall');
  const { id } = niall.publishPost({
    room: 'Upper gardens',
    title: 'Gate',
    text: '<p>Shut it.</p>',
  });
  // Allow only the first response, so updates must come from the subscription and can't be
  // overwritten.
  const releaseList = platform.control.hold('GetPostList');
  await routeOperation(page, 'GetPost', () => {});
  await routeOperation(page, 'GetPost', (route) => route.continue(), { times: 1 });
  await openAs(page, platform, 'jun', `/home/posts/${id}-gate`);
  await post(page).getByText('Shut it.').waitFor();
  await expect.poll(() => platform.control.calls('PostPublished')).toHaveLength(1);
  niall.editPost(id, { title: 'The gate', text: '<p>Please shut it.</p>' });
  await expect(heading(page, 'The gate')).toBeVisible();
  await expect(post(page).getByText('Please shut it.')).toBeVisible();

  niall.deletePost(id);
  await expect(toast(page, 'This post has been deleted.')).toBeVisible();
  await expect(page).toHaveURL('/home/posts');
  await expect(post(page)).toHaveCount(0);
  releaseList();
  await expect(listed(page, FROST)).toBeVisible();
});

test('an edit from before the socket first connects shows', async ({ page, platform }) => {
  const niall = platform.control.colleague('niall');
  const { id } = niall.publishPost({ room: 'Upper gardens', title: 'Gate', text: 'Shut it.' });
  const connect = await holdSocket(page);
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  await post(page).getByText('Shut it.').waitFor();
  niall.editPost(id, { text: 'Leave it open.' });
  connect();
  await expect(post(page).getByText('Leave it open.')).toBeVisible();
});

test('an open post follows the rights of its reader, and gives way once it is closed to them', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const { id } = control.colleague('thandi').publishPost({ room: 'Kitchen table', title: 'Soup' });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  await expect(button(post(page), 'Follow')).toBeVisible();
  const roomId = control.room('Kitchen table').id;
  const setOwner = `mutation ($input: SetMemberAsRoomOwnerInput!) {
    setMemberAsRoomOwner(input: $input) { id }
  }`;
  for (const isAdmin of [true, false]) {
    const input = { roomId, userId: idOf('jun'), isAdmin };
    await requestAs(page, platform, 'ada', setOwner, { input });
    await expect(button(post(page), 'Edit')).toBeVisible({ visible: isAdmin });
  }

  const query = `{ getRoom(roomId: ${control.room('Management round').id}) { folders { id } } }`;
  const [folder] = (await requestAs(page, platform, 'ada', query)).getRoom.folders;
  const move = 'mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }';
  await requestAs(page, platform, 'ada', move, { input: { postId: id, folderId: folder.id } });
  await expect(toast(page, 'or it isn’t open to you')).toBeVisible();
  await expect(page).toHaveURL('/home');
});

test('an open post catches up after a lost connection, around what is being written', async ({
  page,
  platform: { control },
  platform,
}) => {
  const greta = control.colleague('greta');
  const { id } = greta.publishPost({ room: 'Glassworks', title: 'Kiln', text: '<p>Off.</p>' });
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
  await button(page, /^Type your comment/).click();
  await page.keyboard.type('Until when?');
  await expect.poll(() => control.calls('PostPublished')).toHaveLength(1);

  control.dropSockets();
  greta.editPost(id, { text: '<p>Off until noon.</p>' });
  await expect(post(page).getByText('Off until noon.')).toBeVisible();
  await expect(page.getByRole('textbox', { name: /^Type your/ })).toHaveText('Until when?');
  await expect.poll(() => control.calls('PostPublished')).toHaveLength(2);

  control.dropSockets();
  greta.deletePost(id);
  await expect(toast(page, 'This post has been deleted.')).toBeVisible();
  await expect(page).toHaveURL('/home/posts');
  expect(control.calls('GetPost'), 'once at first, and once after each outage').toHaveLength(3);
});

test('a forbidden post redirects home; a network error keeps the cached data', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  const { id } = platform.control
    .colleague('ada')
    .publishPost({ title: 'Between us', text: '<p>Psst.</p>', recipientIds: [] });
  await openAs(page, platform, 'jun', `/private_posts/${id}`);
  await toast(page, 'isn’t open to you').waitFor();
  await expect(page).toHaveURL('/home');

  const repairPost = await routeOperation(page, 'GetPost', (route) => route.abort());
  await listed(page, FROST).click();
  await expect(post(page).getByRole('alert')).toHaveText(
    'The rest of this post could not be loaded.',
  );
  await expect(heading(page, FROST)).toBeVisible();
  await repairPost();
  // Now the post loads, but its form fails.
  const repairForm = await routeOperation(page, 'GetForm', (route) => route.abort());
  const formIsLost = page.waitForEvent('requestfailed', (lost) => operationOf(lost) === 'GetForm');
  const tryAgain = post(page).getByRole('button', { name: 'Try again' });
  await tryAgain.click();
  await formIsLost;
  await expect(post(page).getByRole('button', { name: 'Follow' })).toBeVisible();
  await expect(tryAgain).toBeVisible();
  await repairForm();
  await tryAgain.click();
  await expect(post(page).getByRole('button', { name: 'Like', exact: true })).toBeVisible();
  await expect(post(page).getByText('minus two by four in the morning')).toBeVisible();
});

test('a broken image shows a placeholder, and attachments can be downloaded', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  await page.route(/files\/pictures\/(?!.*_\d+c\d+)/, (route) => route.abort());
  await openAs(page, platform, 'jun');
  await listed(page, BOATHOUSE).first().click();
  await expect(post(page).getByText('This picture could not be loaded.')).toBeVisible();
  const download = page.waitForEvent('download');
  await post(page).getByRole('button', { name: 'Download file: Boathouse in brief.pdf' }).click();
  expect((await download).suggestedFilename()).toBe('Boathouse in brief.pdf');
});

test('a mention opens nobody but the member whom it names', async ({ page, platform }) => {
  const rename =
    'mutation ($input: UpdateUserAliasInput!) { updateUserAlias(input: $input) { id } }';
  const input = { userId: idOf('priya'), alias: 'junko' };
  await requestAs(page, platform, 'ada', rename, { input });
  await requestAs(page, platform, 'ada', `mutation { disableUser(userId: ${idOf('jun')}) { id } }`);
  const { id, roomId } = platform.control
    .colleague('ada')
    .publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Ask @jun or read @junko’s.</p>' });
  await openAs(page, platform, 'kwabena', `/rooms/${roomId}/posts/${id}`);
  const answer = responseTo(page, 'SearchWithPagination');
  await post(page).getByText('@jun', { exact: true }).click();
  await answer;
  await post(page).getByText('@junko’s.', { exact: true }).click();
  await expect(page.getByRole('dialog')).toContainText('Priya');
});

test('on a phone, going back restores the scroll position', async ({ page, platform }) => {
  await page.setViewportSize({ width: 400, height: 800 });
  await openAs(page, platform, 'jun');
  const title = 'Whose is the very small spoon?';
  const row = page.getByText(title, { exact: true }).first();
  const height = async () => Math.round((await row.boundingBox())?.y ?? 0);
  await listed(page, title).click();
  await expect(heading(page, title)).toBeInViewport();
  const position = await height();
  await page.goBack();
  await expect(listed(page, title)).toBeInViewport();
  await expect.poll(height).toBe(position);

  await listed(page, title).click();
  await expect(heading(page, title)).toBeInViewport();
  await page.getByRole('button', { name: 'Back to the list' }).click();
  await expect(listed(page, title)).toBeInViewport();
});
