import type { Page } from '@playwright/test';
import { composer, publish, publishButton, startPost, titleInput } from './composer';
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

    // A screen without a list has the menu's button.
    await posts.nth(0).click();
    await expect(arrow).toBeVisible();
    await page.locator('header').getByRole('button', { name: 'Ada' }).click();
    await page.getByRole('menuitem', { name: 'My profile' }).click();
    await expect(arrow).toBeHidden();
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
  const gone = control.colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln one' });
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
  // Another tap while the question is open takes its answer.
  await openNews('Kiln three is hot');
  await openNews('Kiln four is hot');
  await expect(question).toHaveCount(1);
  await question.getByRole('button', { name: 'Keep draft' }).click();
  await expect(drawer).toBeHidden();
  await expect(page.getByRole('article')).toBeInViewport();
  await expect(page.getByRole('article')).toContainText('Kiln four');

  // Publishing leads on by itself, and Back to where the composer was opened.
  await pressBack(page);
  const posts = page.locator('main a[href*="/posts/"]');
  await expect(posts.first()).toBeInViewport();
  await startPost(page, { room: 'Ideas', title: 'Plum pie' });
  await publish(page);
  await expect(page.getByRole('heading', { name: 'Plum pie' })).toBeInViewport();
  await pressBack(page);
  await expect(posts.first()).toBeInViewport();

  // The list returns below the composer, and Back must not leave the page with it.
  await posts.filter({ hasText: 'Kiln one' }).click();
  await expect(page.getByRole('article')).toBeInViewport();
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  control.colleague('greta').deletePost(gone.id);
  await expect(page).toHaveURL('/');
  await pressBack(page);
  await question.getByRole('button', { name: 'Cancel' }).click();

  await page.getByRole('button', { name: 'Publish later' }).click();
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
  await page.getByRole('button', { name: /^Monday morning/ }).click();
  await page.getByRole('button', { name: 'Cancel schedule' }).click();
  await expect(page).toHaveURL('/scheduled');
  await expect(titleInput(page)).toHaveValue('Plum cake');
});

test('only a pull downwards refreshes; a wide table moves sideways under the finger', async ({
  page,
  platform,
}) => {
  const cells = '<td>Temperature</td>'.repeat(12);
  const text = `<table><tbody><tr>${cells}</tr></tbody></table>`;
  const post = platform.control
    .colleague('greta')
    .publishPost({ room: 'Ideas', title: 'Kiln', text });
  await openAs(page, platform, 'jun', `/posts/${post.id}`);
  const cell = page.getByRole('cell').first();
  const hint = page.getByText('Pull to refresh');
  await expect(cell).toBeInViewport();
  const fingers = await page.context().newCDPSession(page);
  const drag = async (dx: number, dy: number) => {
    const { y = 0 } = (await page.getByRole('table').boundingBox()) ?? {};
    const touch = (type: 'touchStart' | 'touchMove', step: number) =>
      fingers.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: [{ x: 300 + dx * step, y: y + 10 + dy * step }],
      });
    await touch('touchStart', 0);
    for (const step of [1, 2, 3, 4, 5]) await touch('touchMove', step);
  };
  const letGo = () =>
    fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  await drag(1, 20);
  await expect(hint).toBeVisible();
  await letGo();
  await expect(hint).toBeHidden();
  await drag(-50, 2);
  await expect(cell).not.toBeInViewport();
  await expect(hint).toBeHidden();
  await letGo();
});

test('a low window leaves a dialog readable, and Publish is back once the keyboard has closed', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/calendar');
  await page.locator('.calendar-event').first().click();
  const post = page.getByRole('dialog').getByRole('article');
  await expect(post).toBeVisible();
  await page.setViewportSize({ width: 812, height: 375 });
  await expect(post.getByText('Event date')).toBeInViewport();
  await page.getByRole('dialog').press('Escape');

  await page.setViewportSize({ width: 400, height: 800 });
  await startPost(page, { room: 'Ideas', title: 'Plum jam' });
  await page.setViewportSize({ width: 400, height: 340 });
  await titleInput(page).evaluate((field) =>
    field.closest('[role=tabpanel]')?.parentElement?.scrollBy(0, 300),
  );
  await expect(composer(page).getByRole('tab').first()).toBeHidden();
  await page.setViewportSize({ width: 400, height: 800 });
  await expect(publishButton(page)).toBeInViewport({ ratio: 1 });
});

test('a tap explains a field', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/forms/11');
  // The button is replaced once its tooltip's code has loaded, perhaps in the middle of a tap.
  await expect(async () => {
    await page.getByRole('button', { name: 'About this field' }).first().tap();
    await expect(page.getByRole('tooltip')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await page.getByRole('textbox').first().tap();
  await expect(page.getByRole('tooltip')).toBeHidden();
});
