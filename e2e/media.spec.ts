import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type { Platform, PlatformControl } from '../platform/server';
import { composer, publish, publishButton, startPost } from './composer';
import { button } from './controls';
import { JUN, openAs, requestAs, sessionOf } from './members';
import { responseTo } from './operations';
import { expect, expectAccessible, test } from './test';

async function openPost(page: Page, platform: Platform, searchValue: string) {
  const query = `{ getPostList(input: { type: "home", filters: { searchValue: "${searchValue}" } }) { postList { id } } }`;
  const { getPostList } = await requestAs(page, platform, 'jun', query);
  const [{ id }] = getPostList.postList;
  await openAs(page, platform, 'jun', `/home/posts/${id}`);
}

test('a stream plays from signed URLs only, and view time is reported', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openPost(page, platform, 'teapot being born');
  const urls: string[] = [];
  page.on('request', (request) => {
    if (/\/streams\/|blowing\.mp4/.test(request.url())) urls.push(request.url());
  });
  const play = button(page, 'Play the video');
  await expect(page.getByAltText('Video preview')).toBeVisible();
  await expect(button(page, 'Pick thumbnail')).toHaveCount(0);
  await expectAccessible(page);

  control.fail('GetAttachment');
  await Promise.all([responseTo(page, 'GetAttachment'), play.click()]);
  await expect(play).toHaveAttribute('aria-busy', 'false');
  await play.press('Enter');
  const video = page.locator('video');
  await expect(video).toBeFocused();
  await expect(video.locator('track')).toHaveAttribute('srclang', 'en');
  await expect(video).toHaveJSProperty('ended', true);

  expect(urls.filter((url) => url.includes('.m4s')).length).toBeGreaterThanOrEqual(3);
  expect(urls.filter((url) => !url.includes('&signature='))).toEqual([]);
  expect((await page.request.get(String(urls[0]?.split('?')[0]))).status()).toBe(403);
  const atomId = expect.any(Number);
  await expect
    .poll(() =>
      control
        .calls('TrackUserVideoViewTime')
        .map(({ variables }) => variables)
        .slice(-2),
    )
    .toEqual([{ input: { atomId, secondsWatched: expect.any(Number) } }, { input: { atomId } }]);

  await button(page, /^Share the video/).click();
  const code = await page.getByRole('textbox', { name: 'Share the video' }).inputValue();
  await page.goto(String(/src="(.+?)"/.exec(code)?.[1]));
  await expect(page.locator('video')).toHaveJSProperty('videoWidth', 640);
});

async function uploadVideo(page: Page, platform: Platform & { control: PlatformControl }) {
  platform.control.advanceClock(-3600);
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Glassworks', folder: 'On film', title: 'Second pot' });
  // Not the first input: the post's own file list may render before the field.
  const field = composer(page).getByRole('group', { name: /^Video/ });
  await publishButton(page).click();
  await expect(field.getByRole('button')).toBeFocused();
  await expect(field.getByRole('button')).toHaveAccessibleDescription('Video is required');
  await field.locator('input[type=file]').setInputFiles('platform/demo/media/blowing.mp4');
}

test('processing ends without a reload, and the chosen thumbnail is published', async ({
  page,
  platform,
}) => {
  const checked = responseTo(page, 'GetAttachment');
  await uploadVideo(page, platform);
  await checked;
  await expect(page.getByText('Video is processing')).toBeVisible();
  await expect(button(page, 'Pick thumbnail')).toHaveCount(0);
  await expect.poll(() => platform.control.calls('AttachmentDoneProcessing')).not.toEqual([]);

  platform.control.advanceClock(7200);
  await button(page, 'Pick thumbnail').press('Enter');
  await expectAccessible(page);
  const chosen = String(await page.getByAltText('Thumbnail 2').getAttribute('src'));
  await button(page, 'Thumbnail 2').press('Enter');
  await expect(button(page, 'Pick thumbnail')).toBeFocused();
  await expect(page.locator('video')).toHaveAttribute('poster', chosen);

  await publish(page);
  await page.reload();
  await expect(page.locator('video')).toHaveAttribute('poster', chosen);
  await expect(page.locator('video')).toHaveJSProperty('videoWidth', 640);
});

test('processing that ends while the socket is down is noticed', async ({ page, platform }) => {
  const checked = responseTo(page, 'GetAttachment');
  await uploadVideo(page, platform);
  await checked;
  await expect(page.getByText('Video is processing')).toBeVisible();
  platform.control.dropSockets();
  platform.control.advanceClock(7200);
  await expect(page.locator('video')).toBeVisible();
});

test('the course opens in its card and in one window, and the archive has the files', async ({
  page,
  platform,
  context,
}) => {
  await openPost(page, platform, 'Blue that stays blue');
  const frame = page.getByTitle('scormIframe').contentFrame();
  await expect(frame.getByText(`Taking part as ${JUN}`)).toBeVisible();

  const open = button(page, 'Open the course in a window');
  const [popup] = await Promise.all([page.waitForEvent('popup'), open.click()]);
  const course = popup.locator('iframe').contentFrame();
  await course.getByText('What keeps it blue?').click();
  await expect(course.getByText('Two parts of copper')).toBeVisible();
  await Promise.all([popup.waitForEvent('load'), open.click()]);
  expect(context.pages()).toHaveLength(2);

  const statusWith = async (keys: Record<string, string>) => {
    const url = new URL(popup.url());
    for (const [name, value] of Object.entries(keys)) url.searchParams.set(name, value);
    return (await fetch(url)).status;
  };
  expect(await statusWith({ session_key: 'wrong' })).toBe(401);

  const [download] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Download all files').click(),
  ]);
  const archive = await readFile(await download.path(), 'latin1');
  expect(new Set(archive.match(/(?<=\d )[a-z ]+\.(png|zip)/gi))).toEqual(
    new Set(['blue glass.png', 'Colour in three questions.zip']),
  );
  expect(await statusWith(await sessionOf(page, platform, 'ana'))).toBe(404);
});
