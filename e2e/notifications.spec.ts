import { announcements } from './controls';
import { installFakeBridge } from './fakeBridge';
import { JUN, openAs, profileButton, signOut } from './members';
import { expect, expectAccessible, test } from './test';

declare global {
  interface Window {
    /** The system notifications that the page has created. */
    shown: Notification[];
  }
}

test('a browser shows a toast when focused, and a system notification otherwise', async ({
  page,
  context,
  platform,
}) => {
  await context.grantPermissions(['notifications']);
  await page.addInitScript(() => {
    window.shown = [];
    window.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options);
        window.shown.push(this);
      }
    };
  });
  const news = () => page.evaluate(() => window.shown.map(({ body }) => body));
  const { control } = platform;
  const post = (title: string) =>
    control.colleague('greta').publishPost({ room: 'Glassworks', title });

  const said = await announcements(page);
  await openAs(page, platform, 'kwabena');
  await expect
    .poll(() => control.requests.map(({ operation }) => operation))
    .toContain('NotifyUser');
  post('Kiln <b>two</b> is hot<img src="/missing" onerror="shown = null">');
  const toast = page.getByRole('status').filter({ hasText: 'Kiln <b>two</b> is hot' });
  await expect(toast).toBeVisible();
  await expectAccessible(page);
  expect(said.at(-1)).toMatch(/new post in a room you follow\nKiln/);
  expect(await news()).toEqual([]);

  await page.evaluate(() => {
    document.hasFocus = () => false;
  });
  const { id, roomId } = post('Kiln three');
  await expect.poll(news).toEqual(['Kiln three']);
  await expect(page.getByText('Kiln three', { exact: true })).toHaveCount(0);
  await page.evaluate(() => window.shown[0]?.dispatchEvent(new Event('click')));
  await expect(page).toHaveURL(`/rooms/${roomId}/posts/${id}`);

  // Some phones expose `Notification`, but its constructor throws.
  await page.evaluate(() => {
    window.Notification = class {
      constructor() {
        throw new TypeError('Illegal constructor');
      }
    } as unknown as typeof Notification;
  });
  post('Kiln four');
  await expect(page.getByRole('status').filter({ hasText: 'Kiln four' })).toBeVisible();
});

test('a phone receives push notifications until sign-out', async ({ page, platform }) => {
  await page.addInitScript(installFakeBridge, {});
  await page.addInitScript((url) => localStorage.setItem('main_domain', url), platform.url);
  const push = (event: string, payload: unknown) =>
    page.evaluate(([name, data]) => window.fakeBridge?.push(String(name), data), [event, payload]);
  const sent = (operation: string) =>
    platform.control.requests
      .filter((request) => request.operation === operation)
      .map(({ variables }) => variables);

  await openAs(page, platform, 'jun');
  await expect(profileButton(page, JUN)).toBeVisible();
  await push('registration', { registrationId: 'token-1' });
  await expect
    .poll(() => sent('POST /user_devices.json'))
    .toEqual([expect.objectContaining({ uuid: 'phone-1', device_token: 'token-1', debug: 0 })]);

  const additionalData = { foreground: true, content_url: '/calendar' };
  await push('notification', { title: 'Shift', message: 'You start at six', additionalData });
  const toast = page.getByRole('status').filter({ hasText: 'You start at six' });
  await toast.getByRole('button', { name: 'Shift' }).click();
  await expect(toast).toBeHidden();

  await signOut(page, JUN);
  await expect(page.getByPlaceholder('Password')).toBeVisible();
  expect(sent('DELETE /unregister/1/user_devices/1')).toEqual([
    expect.objectContaining({ uuid: 'phone-1' }),
  ]);
});

test('a notification is new again after each event, also while its post is open', async ({
  page,
  platform: { control, ...platform },
}) => {
  const { id: postId } = control
    .colleague('jun')
    .publishPost({ room: 'Glassworks', title: 'Kiln five' });
  const comment = () => control.colleague('greta').comment({ postId, body: '<p>Hot</p>' });
  await openAs(page, platform, 'jun', '/notifications');
  const markAllRead = page.getByRole('button', { name: 'Mark all read' });
  await markAllRead.click();
  await expect(markAllRead).toBeHidden();

  const row = page.getByRole('link', { name: 'Kiln five' });
  const { createdTimestamp } = comment();
  await expect(row).toContainText('unread');
  await row.click();
  await expect(row).not.toContainText('unread');
  await expect(markAllRead).toBeHidden();

  // Times are whole seconds.
  await expect.poll(() => Date.now() / 1000).toBeGreaterThan(createdTimestamp + 1);
  comment();
  await expect(row).toContainText('unread');
  await expect(markAllRead).toBeVisible();
  await row.click();
  await expect(row).not.toContainText('unread');
  await expect(markAllRead).toBeHidden();
});

test('Back leads from a chat to the notification that was followed', async ({ page, platform }) => {
  const greta = platform.control.colleague('greta');
  greta.sendMessage(greta.chatId('jun'), 'Tea?');
  await openAs(page, platform, 'jun', '/notifications');
  const row = page.getByRole('main').getByRole('link', { name: 'Tea?' });
  await row.press('Enter');
  await expect(page.getByRole('textbox', { name: 'Message' })).toBeFocused();
  await page.goBack();
  await expect(row).toBeFocused();
});
