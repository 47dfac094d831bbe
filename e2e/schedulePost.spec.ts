import type { Page } from '@playwright/test';
import { composer, openedPost, pasteImages, publishButton, startPost } from './composer';
import { openAs, requestAs } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

test.use({ timezoneId: 'Europe/Berlin' });

const DAY = 24 * 60 * 60;
const TITLE = 'Kiln rota';
const DESTINATION = { room: 'Kitchen table', folder: 'This and that' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const title = (page: Page) => composer(page).locator('input[required]').first();
const scheduledFor = (page: Page) => page.getByText('Scheduled for').locator('../..');

async function chooseSchedule(page: Page) {
  await button(page, 'Publish later').click();
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
}

test('a post scheduled right after the last key goes out on Monday', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { ...DESTINATION, title: 'Kiln' });
  await button(page, 'Publish later').waitFor();
  await title(page).pressSequentially(' rota');
  await chooseSchedule(page);
  await expect(page.getByRole('dialog', { name: 'Schedule post' })).toContainText(/CES?T/);

  await button(page, /^Monday morning/).click();
  await expect(page).toHaveURL(/\/scheduled\/\d+$/);
  await expect(publishButton(page)).toBeHidden();
  await expect(scheduledFor(page)).toContainText('8:00 AM');
  // Once in the list, once in the open post.
  await expect(page.getByText(TITLE, { exact: true })).toHaveCount(2);
  await expectAccessible(page);

  const labels = page.getByText('Scheduled', { exact: true });
  await expect(labels).toHaveCount(2);
  platform.control.advanceClock(8 * DAY);
  await expect(page.getByText('Scheduled for')).toBeHidden();
  await expect(labels).toHaveCount(0);
  await page.goto('/home');
  await expect(page.getByText(TITLE, { exact: true })).toBeVisible();
});

test('a post leaves the lists of scheduled ones and of drafts by itself', async ({
  page,
  platform,
}) => {
  platform.control.room('Kitchen table').homefeedChoices.set(4, false);
  await openAs(page, platform, 'jun', '/scheduled');
  await expect(page.getByText('Open kiln night')).toBeVisible();
  platform.control.advanceClock(4 * DAY);
  await expect(page.getByText('Open kiln night')).toBeHidden();

  const onAnotherDevice = platform.control.colleague('jun');
  const draft = onAnotherDevice.publishPost({ room: 'Ideas', title: 'A hammock' });
  draft.status = 'draft';
  await page.goto('/posts?status=draft');
  await expect(page.getByText('A hammock')).toBeVisible();
  onAnotherDevice.deletePost(draft.id);
  await expect(page.getByText('A hammock')).toBeHidden();
});

test('a cancelled schedule opens as a draft, which takes a new time by keyboard', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  await openAs(page, platform, 'jun', '/scheduled');
  await page.getByText('Open kiln night').click();
  await loseAnswer(page, 'CancelScheduledPost');
  await button(page, 'Cancel schedule').click();
  await expect(page).toHaveURL(/\/scheduled$/);
  await expect(title(page)).toHaveValue('Open kiln night');
  await expect(page.getByText('Open kiln night')).toHaveCount(0);

  await chooseSchedule(page);
  await button(page, 'Set custom time').press('Enter');
  await page.getByLabel('Time', { exact: true }).fill('00:00');
  await button(page, /^Schedule$/).press('Enter');
  await expect(page.getByText('That time has passed.')).toBeVisible();

  await page.getByRole('textbox', { name: 'Set custom time' }).fill('03/04/2037');
  await button(page, 'Choose date Set custom time').press('Enter');
  await expect(page.getByRole('gridcell', { selected: true })).toBeFocused();
  await expectAccessible(page);
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await button(page, 'Choose time Set custom time').press('Enter');
  await expect(page.getByRole('option', { selected: true })).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await loseAnswer(page, 'UpdatePostDraft');
  await button(page, /^Schedule$/).press('Enter');
  await expect(scheduledFor(page)).toContainText('Mar 5, 2037 12:15 AM');
  await expect(openedPost(page, 'Open kiln night')).toBeFocused();
});

test('a schedule that is cancelled elsewhere leaves a draft, which only “Publish” publishes', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/scheduled');
  const isRead = responseTo(page, 'GetPost');
  await page.getByText('Open kiln night').click();
  await isRead;
  await expect(scheduledFor(page)).toBeVisible();
  const postId = page.url().split('/').pop();
  await requestAs(
    page,
    platform,
    'jun',
    `mutation { cancelScheduledPost(postId: ${postId}) { id } }`,
  );
  await expect(scheduledFor(page)).toBeHidden();
  const opened = openedPost(page, 'Open kiln night');
  await expect(opened.getByText('Draft', { exact: true })).toBeVisible();
  await expect(button(page, 'Edit')).toBeHidden();
  await expectAccessible(page);
  await page.reload();
  await opened.getByRole('button', { name: 'Continue writing' }).last().click();
  await expect(title(page)).toHaveValue('Open kiln night');
  await expect(publishButton(page)).toBeVisible();
});

test('scheduling is refused until the uploads are done', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { ...DESTINATION, title: TITLE });
  const release = platform.control.hold('POST /v2/attachments.json');
  const text = composer(page).locator('[contenteditable=true]');
  await text.click();
  await pasteImages(text, 1);
  await chooseSchedule(page);
  await expect(page.getByText('Files are still uploading.')).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Schedule post' })).toBeHidden();

  release();
  await expect(text.locator('img:not([src^="blob:"])')).toBeVisible();
  await chooseSchedule(page);
  await button(page, /^Tomorrow afternoon/).click();
  await expect(scheduledFor(page)).toContainText('1:00 PM');
  await expect(page.locator('img.fr-fic')).toHaveJSProperty('naturalWidth', 60);
});

test('a refused schedule says so and leaves the composer as it is', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/home');
  await startPost(page, { ...DESTINATION, title: TITLE });
  await button(page, 'Publish later').click();
  await expectAccessible(page);
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
  platform.control.fail('UpdatePostDraft', { times: Infinity });
  await button(page, /^Tomorrow morning/).click();
  await expect(page.getByText('That did not work. Please try again.')).toBeVisible();
  await expect(page.getByText('Scheduling post')).toBeHidden();
  await expect(title(page)).toHaveValue(TITLE);
  await expect(page).toHaveURL(/\/home$/);
});
