import { faHeart, faStar } from '@fortawesome/free-regular-svg-icons';
import { faStar as faSolidStar } from '@fortawesome/free-solid-svg-icons';
import type { Page } from '@playwright/test';
import { button } from './controls';
import { openAs, requestAs, signOut } from './members';
import { createPlugin, deletePlugin, openPluginManager } from './pluginManager';
import { expect, expectAccessible, loseAnswer, test } from './test';

async function choose(page: Page, label: string, option: string) {
  await page.getByRole('combobox', { name: new RegExp(`^${label}`) }).click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

/** Records the URLs that the page opens in a new tab, instead of opening them. */
async function recordOpenedUrls(page: Page) {
  const urls: string[] = [];
  await page.exposeFunction('recordUrl', (url: string) => urls.push(url));
  await page.addInitScript('window.open = (url) => void recordUrl(url)');
  return urls;
}

test('a script runs for its group only, and is gone after sign-out', async ({ page, platform }) => {
  const url = 'https://scripts.example/hello.js';
  await page.route(url, (route) =>
    route.fulfill({
      contentType: 'text/javascript',
      body: 'document.body.dataset.ran = document.currentScript.id',
    }),
  );
  const body = page.locator('body');
  await openAs(page, platform, 'ada');
  await createPlugin(page, {
    type: 'InjectableScript',
    label: 'Hello',
    onlyFor: 'Harbour shop',
    async fill(dialog) {
      await choose(page, 'Type', 'Upscope');
      await expect(dialog.getByText('This service is not set up')).toBeVisible();
      await choose(page, 'Type', 'URL');
      await dialog.getByRole('textbox', { name: 'URL' }).fill(url);
      await dialog.getByRole('textbox', { name: 'ID of the script tag' }).fill('hello');
      await expectAccessible(page);
    },
  });
  await deletePlugin(page, 'Console greeting');
  await expect(body).not.toHaveAttribute('data-ran');

  await page.evaluate(() => [localStorage.clear(), sessionStorage.clear()]);
  await openAs(page, platform, 'zeynep');
  await expect(body).toHaveAttribute('data-ran', 'hello');
  await signOut(page, 'Zeynep Yıldırım');
  await expect(body).not.toHaveAttribute('data-ran');
  await expect(page.getByRole('button', { name: /^Sign in/ }).first()).toBeVisible();
});

test('a like icon applies to the posts and comments of its room', async ({ page, platform }) => {
  const ada = platform.control.colleague('ada');
  const { id, roomId } = ada.publishPost({ room: 'Ideas', title: 'Stars' });
  ada.comment({ postId: id, body: '<p>Why not</p>' });
  await openAs(page, platform, 'ada');
  await createPlugin(page, {
    type: 'CustomLikeIcon',
    label: 'Stars',
    async fill(dialog) {
      await dialog.getByRole('combobox', { name: 'Search for icon by name' }).fill('star');
      await page.getByRole('option', { name: /^star$/i }).click();
      await choose(page, 'Which rooms', 'Room');
      await dialog.getByRole('textbox', { name: 'Room ID' }).fill(String(roomId));
      await expectAccessible(page);
    },
  });
  const icons = ({ icon }: typeof faStar) => button(page, 'Like').locator(`path[d="${icon[4]}"]`);
  await page.goto(`/rooms/${roomId}/posts/${id}`);
  await expect(icons(faStar)).toHaveCount(2);
  await button(page, 'Like').first().click();
  await expect(icons(faSolidStar)).toHaveCount(1);

  await openPluginManager(page);
  await deletePlugin(page, 'Stars');
  await page.goto(`/rooms/${roomId}/posts/${id}`);
  await expect(icons(faHeart)).toHaveCount(1);
});

test('a post is shared by mail, then approved into another room, though the answer is lost', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const { control } = platform;
  const title = 'Scones & tea für all';
  const { id, roomId } = control.colleague('etienne').publishPost({ room: 'Harbour shop', title });
  const path = `/rooms/${roomId}/posts/${id}`;
  const opened = await recordOpenedUrls(page);
  await openAs(page, platform, 'aroha', path);
  await button(page, 'Email to client').click();
  await expect
    .poll(() => opened)
    .toEqual([
      `mailto:?subject=Scones%20%26%20tea%20f%C3%BCr%20all&body=${encodeURIComponent(platform.url + path)}`,
    ]);
  await expect(button(page, 'Preview')).toBeHidden();
  await expectAccessible(page);

  await loseAnswer(page, 'ApprovePost');
  const release = control.hold('ApprovePost');
  await button(page, 'Approve post').press('Enter');
  await expect(page.getByText('Approving the post…')).toBeVisible();
  release();
  await expect(page).toHaveURL(`/rooms/${control.room('Kitchen table').id}/posts/${id}`);
  await expect(button(page, 'Like')).toBeVisible();
  await expect(button(page, 'Approve post')).toBeHidden();
  await expect(button(page, 'Email to client')).toBeHidden();
  await expect(page.getByText('Approving the post…')).toBeHidden();
});

test('an approver finds the approved post, though a colleague was faster', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  const { id } = control
    .colleague('etienne')
    .publishPost({ room: 'Harbour shop', title: 'Scones' });
  await openAs(page, platform, 'aroha', `/home/posts/${id}`);
  const release = control.hold('ApprovePost');
  await button(page, 'Approve post').click();
  await expect.poll(() => control.calls('ApprovePost')).toHaveLength(1);
  await requestAs(page, platform, 'aroha', `mutation { approvePost(postId: ${id}) { id } }`);
  release();
  await expect(page).toHaveURL(`/rooms/${control.room('Kitchen table').id}/posts/${id}`);
  await expect(page.getByText('You don’t have permission')).toBeHidden();
});

test("a room's links search the member's own posts", async ({ page, platform }) => {
  const { control } = platform;
  const room = 'Harbour shop';
  const { roomId } = control.colleague('aroha').publishPost({ room, title: 'My own seal' });
  control.colleague('etienne').publishPost({ room, title: 'Another seal' });
  await openAs(page, platform, 'aroha', `/rooms/${roomId}/details`);
  await expect(page.getByRole('link', { name: 'where you were mentioned' })).toHaveAttribute(
    'href',
    /^\/search\?q=&cc=\d+&txt_cc=Aroha%20Tamihana&form_id_i=3&.*=Action%20Required$/,
  );
  await expectAccessible(page);
  await page.getByRole('link', { name: 'View posts you created' }).click();
  await expect(page).toHaveURL(/\/search/);
  await expect(page.getByText('My own seal')).toBeVisible();
  await expect(page.getByText('Another seal')).toBeHidden();
});

test('sales buttons open pages of the first plugin server', async ({ page, platform }) => {
  const { control } = platform;
  control.settings({ trusted_plugin_servers: ['https://one.example', 'https://two.example'] });
  const roomId = control.room('Harbour shop').id;
  const opened = await recordOpenedUrls(page);
  await openAs(page, platform, 'aroha', `/rooms/${roomId}/posts`);
  await page.getByText('The net loft').click();
  for (const name of ['Preview', 'Send presentation', 'View statistics']) {
    await button(page, name).click();
  }
  await expectAccessible(page);
  const postId = /posts\/(\d+)/.exec(page.url())?.[1];
  await page.goto(`/rooms/${roomId}/details`);
  await button(page, 'SalesBoost analytics').click();

  const key = (await page.context().cookies()).find(({ name }) => name === 'shared_key')?.value;
  const service = 'https://one.example/plugincore/index.php/plugins/quib_drive';
  const preview = `${service}/pd_test_control?shared_key=${key}&post_id=${postId}`;
  await expect
    .poll(() => opened)
    .toEqual([
      preview,
      `${preview}&tab=Send`,
      `${preview}&tab=Stats`,
      `${service}/metrics_presentations?shared_key=${key}&loop_id=${roomId}`,
    ]);
});
