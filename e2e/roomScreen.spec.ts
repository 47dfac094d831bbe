import type { Page } from '@playwright/test';
import { menuLink } from './controls';
import { openAs, requestAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

const KITCHEN = '/rooms/7';

const row = (page: Page, title: string) => page.getByRole('tabpanel').getByText(title);
const folderSelect = (page: Page) => page.getByRole('combobox', { name: 'Folder' });
const filter = (page: Page) => page.getByPlaceholder('Filter');

test('the filters are kept in the URL, and the list follows new posts', async ({
  page,
  platform,
}) => {
  const publish = (title: string) =>
    platform.control.colleague('ada').publishPost({ room: 'Kitchen table', title, text: 'Hello' });
  publish('Spare teapot');
  await openAs(page, platform, 'jun', `${KITCHEN}?folder=999&unread=1`);
  await expect(page).toHaveURL(KITCHEN);
  await expect(row(page, 'Spare teapot')).toBeVisible();
  await expectAccessible(page);

  await folderSelect(page).click();
  const folders = page.getByRole('dialog', { name: 'Folder' });
  await folders.getByRole('option', { name: 'Recipes' }).click();
  await expect(page).toHaveURL(/\?folder=\d+$/);
  await expect(row(page, 'Spare teapot')).toBeHidden();
  await page.reload();
  await expect(folderSelect(page)).toHaveText('Recipes');
  await page.goBack();
  await expect(row(page, 'Spare teapot')).toBeVisible();

  publish('Spare kettle');
  await expect(row(page, 'Spare kettle')).toBeVisible();
  await filter(page).fill('spare teapot');
  await expect(page).toHaveURL(/q=spare/);
  await expect(row(page, 'Spare kettle')).toBeHidden();
  await row(page, 'Spare teapot').click();
  await page.reload();
  await expect(filter(page)).toHaveValue('spare teapot');
  await expect(page.getByRole('article')).toContainText('Spare teapot');

  // Pressing a post before the filter has reached the URL is a single step.
  await page.goto(KITCHEN);
  await row(page, 'Spare kettle').hover();
  await page.mouse.down();
  await filter(page).fill('spare');
  await filter(page).blur();
  await page.mouse.up();
  await expect(page).toHaveURL(/posts\/\d+\?q=spare$/);
  await page.goBack();
  await expect(page).toHaveURL(KITCHEN);

  await page.goto(`${KITCHEN}?unread=1`);
  await expect(row(page, 'Spare kettle')).toBeVisible();
  await expect(row(page, 'Spare teapot')).toBeHidden();
  await expect(filter(page)).toBeHidden();
});

test('a room that opens again is requested once', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/');
  const rooms = ['Glassworks', 'Town shop', 'Glassworks', 'Town shop'];
  for (const name of rooms) {
    await menuLink(page, name).click();
    await expect(page).toHaveTitle(name);
  }
  await expect.poll(() => platform.control.calls('GetRoom').length).toBe(rooms.length);
});

test('the archive holds the posts of every list, and leads back', async ({ page, platform }) => {
  // This room starts with the upcoming events.
  const picnic = platform.control.colleague('thandi').publishPost({
    room: 'Events & outings',
    title: 'Last year’s picnic',
    form: { event_datetime: { value: { start_datetime: 1_700_000_000 } } },
  });
  const archive = `mutation { archivePost(postId: ${picnic.id}) { id } }`;
  await requestAs(page, platform, 'thandi', archive);
  await openAs(page, platform, 'jun', `/rooms/${picnic.roomId}/details`);
  await page.getByRole('button', { name: 'Archived posts' }).click();
  await expect(page.getByRole('heading', { name: 'Archived posts' })).toBeVisible();
  await expect(row(page, 'Last year’s picnic')).toBeVisible();
  await expect(folderSelect(page)).toBeHidden();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Show all posts' }).click();
  await expect(folderSelect(page)).toHaveText('Upcoming events');
});

test('a post of another room is linked instead of shown', async ({ page, platform }) => {
  const { id } = platform.control
    .colleague('ada')
    .publishPost({ room: 'Kitchen table', title: 'Spare teapot', text: 'Hello' });
  await openAs(page, platform, 'jun', `/rooms/1/posts/${id}`);
  await expect(page.getByText('This post has moved')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Spare teapot' }).click();
  await expect(page).toHaveURL(`${KITCHEN}/posts/${id}`);
  await expect(page.getByRole('article')).toContainText('Spare teapot');
});

test('a chat opens on its own screen, and a missing room leads home', async ({
  page,
  platform,
}) => {
  const chatId = platform.control.colleague('jun').chatId('ada');
  await openAs(page, platform, 'jun', `/rooms/${chatId}`);
  await expect(page).toHaveURL(`/rooms/${chatId}/chat`);
  for (const path of ['/rooms/99999', '/rooms']) {
    await page.goto(path);
    await expect(page).toHaveURL('/');
    await expect(page.getByRole('alert')).toHaveCount(1);
    expect(await page.getByRole('button', { name: 'Try again' }).count()).toBe(0);
  }
});

test('a folder is followed, and a help desk gets its inbound address', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'tomasz', '/rooms/13/details');
  const tickets = page.getByRole('group', { name: 'Tickets' });
  const subscribe = tickets.getByRole('button', { name: 'Follow this folder' });
  const unsubscribe = tickets.getByRole('button', { name: 'Stop following this folder' });
  await unsubscribe.dblclick({ delay: 200 });
  await expect(page.getByText('You no longer follow “Tickets”.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Follow', exact: true })).toBeVisible();
  platform.control.fail('SubscribeToFolder');
  await subscribe.click();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  await expect(subscribe).toBeVisible();

  const envelope = tickets.getByRole('button', { name: 'Help desk e-mail forwarding' });
  const address = page.getByRole('dialog').getByRole('textbox', { name: 'E-mail address' });
  await envelope.click();
  await expect(address).toBeVisible();
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Send' })).toBeHidden();
  await expectAccessible(page);
  await address.fill('desk@example.org');
  const refused = responseTo(page, 'SetInboundHelpDeskEmailAddress');
  platform.control.fail('SetInboundHelpDeskEmailAddress');
  await address.press('Enter');
  await refused;
  await expect(address).toHaveValue('desk@example.org');
  const saved = responseTo(page, 'SetInboundHelpDeskEmailAddress');
  await address.press('Enter');
  await expect(envelope).toBeFocused();
  await saved;
  await page.reload();
  await envelope.click();
  await expect(address).toHaveValue('desk@example.org');
});

test('a room that starts on its dashboard does so on a phone', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', `${KITCHEN}/members`);
  await expect(page.getByRole('tab', { name: 'Members', selected: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Posts' }).click();
  await page.getByRole('button', { name: 'Edit room' }).first().click();
  await expect(page.getByRole('tab', { name: 'Posts' })).toBeDisabled();
  await expect(page.getByRole('tab', { name: 'Members' })).toBeDisabled();
  await page.getByRole('combobox', { name: 'First view on phones' }).click();
  await page.getByRole('option').last().click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('tab', { name: 'Posts' })).toBeEnabled();

  await page.setViewportSize({ width: 400, height: 800 });
  await page.goto(KITCHEN);
  await expect(page.getByText('Most of it is edible.')).toBeInViewport();
  const back = page.getByRole('banner').getByRole('button', { name: 'Back' });
  await back.click();
  await expect(folderSelect(page)).toBeInViewport();
  const room = platform.control.room('Kitchen table');
  room.name = 'Long table';
  platform.control.publish('userListUpdated', room);
  await expect(page).toHaveTitle(/Long table/);
  await expect(back).toBeHidden();
  await page.goto('/rooms/19/members/1');
  await expect(page.getByText('Report this profile')).toBeAttached();
  await expect(page.getByRole('banner').getByRole('button', { name: 'Back' })).toBeVisible();
});
