import type { Page } from '@playwright/test';
import { composer, publish, startPost } from './composer';
import { installFakeBridge } from './fakeBridge';
import { openAs, sessionOf } from './members';
import { expect, test } from './test';

test.use({ viewport: { width: 400, height: 850 }, hasTouch: true, isMobile: true });

const pressBack = (page: Page) =>
  page.evaluate(() => (window.fakeBridge ? window.fakeBridge.fire('backbutton') : history.back()));

for (const app of ['browser', 'phone app']) {
  test(`Back in the ${app} undoes what was opened last, one press each`, async ({
    page,
    platform,
  }) => {
    if (app === 'phone app') {
      const session = await sessionOf(page, platform, 'ada');
      await page.addInitScript(installFakeBridge, {});
      await page.addInitScript((values) => Object.assign(localStorage, values), {
        ...session,
        main_domain: platform.url,
      });
      await page.goto('/');
    } else await openAs(page, platform, 'ada');
    const posts = page.locator('main a[href*="/posts/"]');
    const arrow = page.getByRole('button', { name: 'Back to the list' });
    const dialog = page.getByRole('dialog');
    const drawer = page.locator('#right-drawer:not([inert])');

    // Nothing was opened before the first screen, so it must stay.
    await page.getByRole('button', { name: 'Menu' }).click();
    await expect(dialog).toBeVisible();
    await pressBack(page);
    await expect(dialog).toBeHidden();

    // The arrow leaves no entry behind.
    await posts.nth(0).click();
    await arrow.click();
    await expect(page.getByRole('article')).toHaveCount(0);
    await posts.nth(1).click();
    await expect(page.getByRole('article')).toBeInViewport();
    const url = page.url();

    // A second press that comes while the first is still at work.
    await page.getByRole('button', { name: 'Post actions' }).click();
    await expect(dialog).toBeVisible();
    await page.evaluate(() => {
      const press = () =>
        window.fakeBridge ? window.fakeBridge.fire('backbutton') : history.back();
      press();
      press();
    });
    await expect(dialog).toBeHidden();
    await expect(page).toHaveURL(url);

    await startPost(page, { room: 'Ideas', title: 'Plum jam' });
    await composer(page).getByRole('combobox', { name: 'Room' }).click({ force: true });
    await expect(dialog).toBeVisible();
    await pressBack(page);
    await expect(dialog).toBeHidden();
    await pressBack(page);
    await expect(dialog).toBeVisible();
    await pressBack(page);
    await expect(dialog).toBeHidden();
    await expect(drawer).toBeVisible();
    await pressBack(page);
    await dialog.getByRole('button', { name: 'Discard' }).click();
    await expect(drawer).toBeHidden();
    await expect(dialog).toBeHidden();

    await expect(page.getByRole('article')).toBeInViewport();
    await expect(page).toHaveURL(url);
    await pressBack(page);
    await expect(arrow).toBeHidden();
    await expect(posts.nth(1)).toBeInViewport();

    // A full-screen link has a path of its own.
    const feed = page.url();
    await page.getByRole('button', { name: 'Menu' }).click();
    await page.getByRole('treeitem', { name: 'Visitors' }).click();
    await expect(dialog.locator('iframe')).toBeVisible();
    await pressBack(page);
    await expect(dialog).toBeHidden();
    await expect(page).toHaveURL(feed);
  });
}

test('a failure leaves the button to send free, and a low window room for messages', async ({
  page,
  platform,
}) => {
  const roomId = platform.control.colleague('jun').chatId('Saturday market');
  await openAs(page, platform, 'jun', `/rooms/${roomId}/chat`);
  const send = page.getByRole('button', { name: 'Send message' });
  await page.getByRole('textbox').fill('Hello');
  platform.control.fail('SubscribeRoomToNotifications');
  platform.control.fail('UnsubscribeRoomToNotifications');
  await page.getByRole('button', { name: 'Follow' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await send.click({ trial: true });

  // A desktop window at 400 % zoom.
  await page.setViewportSize({ width: 320, height: 256 });
  await expect
    .poll(async () => (await page.getByRole('log').boundingBox())?.height)
    .toBeGreaterThan(110);
  await send.click();
  await expect(page.getByRole('log').getByText('Hello')).toBeInViewport();
});

test('what is opened over a form is seen, and nothing that was typed is lost unasked', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'kwabena');
  await expect
    .poll(() => control.requests.map(({ operation }) => operation))
    .toContain('NotifyUser');
  const drawer = page.locator('#right-drawer:not([inert])');
  const question = page.getByRole('dialog');
  const openNews = async (title: string) => {
    control.colleague('greta').publishPost({ room: 'Glassworks', title });
    await page.getByRole('status').getByRole('button', { name: title }).click();
  };

  await startPost(page, { room: 'Ideas', title: 'Plum jam' });
  await openNews('Kiln two is hot');
  await question.press('Escape');
  await expect(drawer).toBeVisible();
  await expect(page).toHaveURL('/');
  await openNews('Kiln three is hot');
  await question.getByRole('button', { name: 'Keep draft' }).click();
  await expect(drawer).toBeHidden();
  await expect(page.getByRole('article')).toBeInViewport();
  await expect(page.getByRole('article')).toContainText('Kiln three');

  // Publishing leads on by itself, and Back to where the composer was opened.
  await pressBack(page);
  const posts = page.locator('main a[href*="/posts/"]');
  await expect(posts.first()).toBeInViewport();
  await startPost(page, { room: 'Ideas', title: 'Plum pie' });
  await publish(page);
  await expect(page.getByRole('heading', { name: 'Plum pie' })).toBeInViewport();
  await pressBack(page);
  await expect(posts.first()).toBeInViewport();
});
