import type { Browser, Page, Route } from '@playwright/test';
import type { Platform } from '../platform/server';
import { composer, publish, startPost, textEditor, titleInput } from './composer';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const dialog = (page: Page) => page.locator('[aria-modal]').last();
const closeComposer = (page: Page) => button(composer(page), 'Close').click();
const isSaved = (page: Page) => expect(composer(page).getByText('Draft Saved!')).toBeVisible();
const warning = (page: Page) => composer(page).getByText('If you save, your version replaces');

/** Opens the same draft on two devices of its author, the second time from the list. */
async function openTwice(page: Page, browser: Browser, platform: Platform) {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await textEditor(page).pressSequentially('Still warm.');
  await expect.poll(() => newestDraft(page, platform)).toContain('Still warm.');
  const other = await browser.newPage({ baseURL: platform.url, reducedMotion: 'reduce' });
  await openAs(other, platform, 'jun', '/posts?status=draft');
  await other.getByText('Plum cake').click();
  await expect(textEditor(other)).toHaveText('Still warm.');
  return other;
}

async function append(page: Page, text: string) {
  await textEditor(page).press('Control+End');
  await page.keyboard.type(text);
}

async function keep(page: Page) {
  await closeComposer(page);
  await button(dialog(page), 'Keep draft').click();
  await expect(composer(page)).toHaveAttribute('inert');
}

async function newestDraft(page: Page, platform: Platform) {
  const query = `{ getPostList(input: { type: "drafts", pageSize: 30 }) {
    postList { id room { name } content { title form } } } }`;
  const { postList } = (await requestAs(page, platform, 'jun', query)).getPostList;
  return JSON.stringify(postList[0]);
}

test('a draft that was continued on another device shows that, and gets only what is new here', async ({
  page,
  browser,
  platform,
}) => {
  const other = await openTwice(page, browser, platform);
  await append(other, ' Three paragraphs');
  await keep(other);

  await titleInput(page).press('End');
  await page.keyboard.type('s');
  await expect(textEditor(page)).toHaveText('Still warm. Three paragraphs');
  await expect(titleInput(page)).toBeFocused();
  await expect(warning(page)).toBeHidden();
  await append(page, ' here');
  await expect.poll(() => newestDraft(page, platform)).toMatch(/Plum cakes.*paragraphs here/);
});

test('of a text that was changed on both devices, the author chooses the version', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await isSaved(page);
  const { id: postId } = Object(JSON.parse(await newestDraft(page, platform)));
  const update = 'mutation ($input: UpdatePostInput!) { updatePostDraft(input: $input) { id } }';
  const writeElsewhere = (text: string) => {
    const content = { form: { text: { value: `<p>${text}</p>` } } };
    return requestAs(page, platform, 'jun', update, { input: { postId, content } });
  };
  await writeElsewhere('Still warm');
  await append(page, 'Cold');
  await expect(warning(page)).toBeVisible();
  await expect(composer(page).getByRole('blockquote')).toHaveText(/Still warm/);
  await expectAccessible(page);
  await button(composer(page), 'Discard changes').click();
  await expect(textEditor(page)).toHaveText('Still warm');

  await writeElsewhere('Half eaten');
  await append(page, '!');
  await expect(warning(page)).toBeVisible();
  await page.keyboard.press('Backspace');
  await expect(textEditor(page)).toHaveText('Half eaten');
  await expect(warning(page)).toBeHidden();

  await writeElsewhere('Eaten');
  await append(page, ' and soft');
  await expect(warning(page)).toBeVisible();
  expect(await newestDraft(page, platform)).toContain('>Eaten');
  await publish(page);
  await expect(page.getByRole('article')).toContainText('Half eaten and soft');
});

test('a draft that was changed on another device is not discarded with this one', async ({
  page,
  browser,
  platform,
}) => {
  const other = await openTwice(page, browser, platform);
  await append(other, ' Three paragraphs');
  await keep(other);
  await closeComposer(page);
  await button(dialog(page), 'Discard draft').click();
  await expect(page.getByText('so it stays in your drafts')).toBeVisible();
  expect(await newestDraft(page, platform)).toContain('Three paragraphs');
});

test.describe('with a line that loses an answer', () => {
  test.use({ expectedErrors: [/ERR_FAILED/] });

  test('a draft is saved once it is known what has arrived', async ({
    page,
    browser,
    platform,
  }) => {
    const other = await openTwice(page, browser, platform);
    await loseAnswer(page, 'UpdatePostDraft');
    await append(page, ' And soft');
    await isSaved(page);
    await expect(warning(page)).toBeHidden();
    await keep(other);
    await loseAnswer(page, 'UpdatePostDraft');
    await append(page, ' and dark');
    await keep(page);
    expect(await newestDraft(page, platform)).toContain('Still warm. And soft and dark');
  });

  test('a save that arrives after a newer one is made good when the composer closes', async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'jun');
    await startPost(page, { room: 'Ideas', title: 'Plum cake' });
    await isSaved(page);
    let arrive = async () => {};
    const strand = async (route: Route) => {
      arrive = async () => void (await page.request.fetch(route.request()));
      await route.abort();
    };
    await routeOperation(page, 'UpdatePostDraft', strand, { times: 1 });
    await append(page, 'Still warm');
    await expect.poll(() => newestDraft(page, platform)).toContain('Still warm');
    await append(page, ' and soft');
    await expect.poll(() => newestDraft(page, platform)).toContain('Still warm and soft');
    await arrive();
    expect(await newestDraft(page, platform)).not.toContain('soft');
    await keep(page);
    await expect.poll(() => newestDraft(page, platform)).toContain('Still warm and soft');
  });

  test('a new post never continues another draft of the same title', async ({ page, platform }) => {
    await openAs(page, platform, 'jun');
    const create = `mutation ($input: CreatePostInput!) { createPostDraft(input: $input) { id } }`;
    const { id: roomId } = platform.control.room('Kitchen table');
    const room = await requestAs(
      page,
      platform,
      'jun',
      `{ getRoom(roomId: ${roomId}) { folders { id } } }`,
    );
    const folderId = room.getRoom.folders[0].id;
    const content = { title: 'Weekly update', form: { text: { value: '<p>Private words</p>' } } };
    await routeOperation(
      page,
      'CreatePostDraft',
      async (route) => {
        // Written on another device at the same moment.
        await requestAs(page, platform, 'jun', create, { input: { folderId, content } });
        await route.abort();
      },
      { times: 1 },
    );
    await startPost(page, { room: 'Ideas', title: 'Weekly update' });
    await isSaved(page);
    expect(await newestDraft(page, platform)).toMatch(/Ideas.*Weekly update/);
    await publish(page);
    await expect(page.getByRole('article')).not.toContainText('Private words');
  });
});
