import type { Page } from '@playwright/test';
import { announcements } from './controls';
import { openAs, requestAs, signIn } from './members';
import { expect, expectAccessible, test } from './test';

const postRows = (page: Page) => page.locator('a[href^="/search/posts/"]');

test('lists rooms, members and posts, retries a failure, and pages', async ({ page, platform }) => {
  const said = await announcements(page);
  platform.control.fail('GetSearchResults', { times: 1 });
  await openAs(page, platform, 'ada', '/search?q=glass&adv_sort_relevance=1');
  await expect(page.getByText('The search did not work.')).toBeVisible();
  await expect(page.getByText('Nothing matches')).toBeHidden();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.locator('[data-member-row]').first()).toBeVisible();
  expect(said.join()).toContain('The search did not work.');
  expect(said.join()).not.toContain('Nothing matches');
  await expect(page.getByRole('main').getByRole('link', { name: 'Glassworks' })).toBeVisible();
  await expectAccessible(page);

  await page.getByPlaceholder('Enter keyword').fill('');
  await expect(postRows(page)).toHaveCount(20);
  await postRows(page).last().scrollIntoViewIfNeeded();
  await expect(postRows(page)).toHaveCount(40);
  expect(said.filter((text) => /result/.test(text))).toEqual([
    'More than 20 results',
    'More than 20 results',
  ]);
});

test('a slow response does not replace a newer search', async ({ page, platform }) => {
  const { control } = platform;
  await openAs(page, platform, 'jun', '/search?q=okapi');
  await expect(page.getByText('Nothing matches')).toBeVisible();
  const release = control.hold('GetSearchResults');
  await page.getByPlaceholder('Enter keyword').fill('glass');
  await expect(page.getByText('Searching…')).toBeVisible();
  await page.getByPlaceholder('Enter keyword').fill('okapi');
  await expect(page.getByText('Nothing matches')).toBeVisible();

  const response = page.waitForResponse((one) => !!one.request().postData()?.includes('q=glass'));
  release();
  await (await response).finished();
  await expect(postRows(page)).toHaveCount(0);
});

test('a deleted post leaves the results and the featured posts, and a restored one joins those', async ({
  page,
  platform,
}) => {
  const ada = platform.control.colleague('ada');
  const row = page.getByRole('main').getByRole('link', { name: 'An okapi' });
  const ibis = ada.publishPost({ room: 'Ideas', title: 'An ibis' });
  Object.assign(ibis, { featured: true, archived: true });
  await signIn(page, platform, 'jun');
  for (const url of ['/search?q=okapi', '/featured_posts']) {
    const post = ada.publishPost({ room: 'Ideas', title: 'An okapi' });
    post.featured = true;
    await page.goto(url);
    await expect(row).toBeVisible();
    ada.deletePost(post.id);
    await expect(row).toBeHidden();
  }

  await requestAs(page, platform, 'ada', `mutation { unArchivePost(postId: ${ibis.id}) { id } }`);
  await expect(page.getByRole('main').getByRole('link', { name: 'An ibis' })).toBeVisible();

  await page.getByRole('treeitem', { name: 'Bookmarks' }).click();
  await expect(page).toHaveURL(/bookmarks/);
  ada.publishPost({ room: 'Ideas', title: 'An okapi' }).featured = true;
  await page.goBack();
  await expect(row, 'a post that was featured meanwhile').toBeVisible();
});

test('a followed search of two words is still followed when read from its URL', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/search');
  await page.getByPlaceholder('Enter keyword').fill('lower beds');
  await page.getByRole('button', { name: 'Follow', exact: true }).first().click();
  await page.getByPlaceholder('Enter name for saved search').fill('Beds');
  await page.keyboard.press('Enter');
  await expect(page.getByText('You now follow “Beds”.')).toBeVisible();
  await page.reload();
  await page.getByRole('button', { name: 'Following' }).first().click();
  await expect(page.getByText('You no longer follow “Beds”.')).toBeVisible();
});

test('following a search keeps the name after a failure, and notifies', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/search?q=okapi');
  await page.getByRole('button', { name: 'Follow', exact: true }).first().click();
  const name = page.getByPlaceholder('Enter name for saved search');
  await name.fill('Okapis');
  await expectAccessible(page);

  platform.control.fail('SubscribeToSearch', { times: 1 });
  await name.press('Enter');
  await expect(page.getByText(/subscribeToSearch/)).toBeVisible();
  await expect(page.getByText('You now follow')).toBeHidden();
  await name.press('Enter');
  await expect(page.getByText('You now follow “Okapis”.')).toBeVisible();
  await expect(name).toBeHidden();

  platform.control.colleague('ada').publishPost({ room: 'Ideas', title: 'An okapi', text: '' });
  await expect(page.getByRole('button', { name: /for a search.*An okapi/ })).toBeVisible();
  await page.getByRole('button', { name: 'Following' }).first().press('Enter');
  await expect(page.getByText('You no longer follow “Okapis”.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Following' })).toHaveCount(0);
});

test('a repeated search finds a new post, returns to its row, and outlasts a deletion', async ({
  page,
  platform,
}) => {
  const ada = platform.control.colleague('ada');
  const keyword = page.getByPlaceholder('Enter keyword');
  await openAs(page, platform, 'jun', '/search?q=okapi');
  await expect(page.getByText('Nothing matches')).toBeVisible();
  ada.publishPost({ room: 'Ideas', title: 'An okapi', text: '' });
  await keyword.press('Enter');
  await expect(postRows(page)).toHaveCount(1);
  await postRows(page).press('Enter');
  await expect(page.getByRole('article')).toBeVisible();
  await page.goBack();
  await expect(postRows(page)).toBeFocused();

  await page.getByRole('treeitem', { name: 'Bookmarks' }).click();
  await expect(keyword).toBeHidden();
  const { id } = ada.publishPost({ room: 'Ideas', title: 'Another okapi', text: '' });
  await page.goBack();
  await postRows(page).filter({ hasText: 'Another okapi' }).click();
  await expect(page.getByRole('article')).toBeVisible();

  ada.deletePost(id);
  await expect(page).toHaveURL('/search?q=okapi&');
  await expect(keyword).toHaveValue('okapi');
  await expect(postRows(page)).toHaveCount(1);
});
