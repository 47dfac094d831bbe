import type { Browser, Page, Route } from '@playwright/test';
import type { Platform } from '../platform/server';
import {
  composer,
  pick,
  publish,
  publishButton,
  startPost,
  textEditor,
  titleInput,
} from './composer';
import { button, tab } from './controls';
import { expireSession, openAs, requestAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const dialog = (page: Page) => page.locator('[aria-modal]').last();
const closeComposer = (page: Page) => button(composer(page), 'Close').click();
const isSaved = (page: Page) => expect(composer(page).getByText('Draft Saved!')).toBeVisible();
const warning = (page: Page) => composer(page).getByText('If you save, your version replaces');
const notice = (page: Page) => composer(page).getByText('check it before you publish');
/** Until then, the button ignores presses. */
const couldRead = (page: Page) => expect(publishButton(page)).toBeEnabled();

async function startDraft(page: Page, platform: Platform) {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await isSaved(page);
}

/** Opens the same draft on two devices of its author, the second time from the list. */
async function openTwice(page: Page, browser: Browser, platform: Platform) {
  await startDraft(page, platform);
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

const pressKeep = (page: Page) => button(dialog(page), 'Keep draft').click();

async function keep(page: Page) {
  await closeComposer(page);
  await pressKeep(page);
  await expect(composer(page)).toHaveAttribute('inert');
}

async function newestDraft(page: Page, platform: Platform) {
  const query = `{ getPostList(input: { type: "drafts", pageSize: 30 }) {
    postList { id room { name } content { title form } } } }`;
  const { postList } = (await requestAs(page, platform, 'jun', query)).getPostList;
  return JSON.stringify(postList[0]);
}

/** Returns a function that changes the newest draft's text, as its author's other device does. */
async function anotherDevice(page: Page, platform: Platform, operation = 'updatePostDraft') {
  const { id: postId } = Object(JSON.parse(await newestDraft(page, platform)));
  const kind = operation === 'updatePostDraft' ? 'UpdatePostInput' : 'UpdatePrivatePostInput';
  const update = `mutation ($input: ${kind}!) { ${operation}(input: $input) { id } }`;
  return (text: string, field = 'text') => {
    const content = { form: { [field]: { value: `<p>${text}</p>` } } };
    return requestAs(page, platform, 'jun', update, { input: { postId, content } });
  };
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
  await textEditor(page).press('Control+Home');
  await expect(textEditor(page)).toHaveText('Still warm. Three paragraphs');
  await expect(notice(page)).toBeVisible();
  await expect(warning(page)).toBeHidden();
  await couldRead(page);
  await page.keyboard.type('Now: ');
  await expect
    .poll(() => newestDraft(page, platform))
    .toMatch(/Plum cakes.*Now: Still.*paragraphs/);
  await expect(notice(page)).toBeHidden();
});

test('of a text that was changed on both devices, the author chooses the version', async ({
  page,
  platform,
}) => {
  await startDraft(page, platform);
  const writeElsewhere = await anotherDevice(page, platform);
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

test('an answer decides only about what could be read before the question', async ({
  page,
  platform,
}) => {
  await startDraft(page, platform);
  const writeElsewhere = await anotherDevice(page, platform);
  // Nobody reads anything while the time stands still.
  await page.clock.setFixedTime(Date.now());
  for (const text of ['Still warm', 'Half eaten']) {
    await writeElsewhere(text);
    await append(page, '!');
    await closeComposer(page);
    await expect(warning(page)).toHaveCount(1);
    await pressKeep(page);
    await expect(dialog(page)).toBeHidden();
    await expect(composer(page).getByRole('blockquote')).toContainText(text);
    expect(await newestDraft(page, platform)).toContain(text);
  }
  await closeComposer(page);
  await pressKeep(page);
  await expect(dialog(page)).toBeHidden();
  expect(await newestDraft(page, platform)).toContain('Half eaten');

  await page.clock.setSystemTime(Date.now());
  await couldRead(page);
  await closeComposer(page);
  await expect(dialog(page)).toContainText('your version replaces the other one');
  await expectAccessible(page);
  await pressKeep(page);
  await expect(composer(page)).toHaveAttribute('inert');
  expect(await newestDraft(page, platform)).toContain('!!');
});

test('so it is for a private post, whose recipients are checked behind the question', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await page.getByRole('button', { name: 'New post' }).click();
  await tab(page, 'Private').click();
  const recipients = composer(page).getByRole('combobox', { name: 'To' });
  await pick(recipients, 'Ada');
  await recipients.fill('lena@elsewhere.example');
  await recipients.press('Enter');
  await titleInput(page).fill('Plum cake');
  await expect.poll(() => newestDraft(page, platform)).toContain('Plum cake');
  const writeElsewhere = await anotherDevice(page, platform, 'updatePrivatePostDraft');
  await writeElsewhere('Still warm', 'body');
  await append(page, 'Cold');
  await closeComposer(page);
  await expect(warning(page)).toHaveCount(1);
  await pressKeep(page);
  await expect(dialog(page)).toBeHidden();
  expect(await newestDraft(page, platform)).toContain('Still warm');

  await couldRead(page);
  await closeComposer(page);
  await pressKeep(page);
  await expect(dialog(page)).toContainText('lena@elsewhere.example');
  await pressKeep(page);
  await expect(composer(page)).toHaveAttribute('inert');
  expect(await newestDraft(page, platform)).toContain('Cold');
});

test('a post goes out only as its author sees it', async ({ page, platform }) => {
  await startDraft(page, platform);
  const writeElsewhere = await anotherDevice(page, platform);
  await writeElsewhere('Closed on Monday');
  await button(composer(page), 'Publish later').click();
  await page.getByRole('menuitem', { name: 'Schedule' }).click();
  await button(dialog(page), /^Monday morning/).click();
  await expect(notice(page)).toBeVisible();
  await expect(textEditor(page)).toHaveText('Closed on Monday');

  await writeElsewhere('Closed on Monday, between us');
  await couldRead(page);
  await titleInput(page).press('End');
  await page.keyboard.type('s');
  await publishButton(page).click();
  await expect(textEditor(page)).toHaveText('Closed on Monday, between us');
  await expect(textEditor(page)).toBeInViewport();
  await expect.poll(() => newestDraft(page, platform)).toMatch(/Plum cakes.*between us/);
  await expect(notice(page)).toBeVisible();
  await expectAccessible(page);
  await publish(page);
  await expect(page.getByRole('article')).toContainText('between us');
});

test('a draft that was changed on another device is not discarded with this one', async ({
  page,
  browser,
  platform,
}) => {
  const other = await openTwice(page, browser, platform);
  await append(other, ' Three paragraphs');
  await keep(other);
  await titleInput(page).press('End');
  await page.keyboard.type('s');
  await closeComposer(page);
  await expect(textEditor(page)).toContainText('Three paragraphs');
  await button(dialog(page), 'Discard draft').click();
  await expect(page.getByText('so it stays in your drafts')).toBeVisible();
  expect(await newestDraft(page, platform)).toContain('Three paragraphs');
});

test('a new post that was never sent leaves an earlier draft alone that says the same', async ({
  page,
  platform,
}) => {
  await startDraft(page, platform);
  await keep(page);
  const isSent = new Promise((resolve) => {
    void routeOperation(page, 'CreatePostDraft', resolve, { times: 1 });
  });
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await isSent;
  await expireSession(page, platform.control);
  await openAs(page, platform, 'jun');
  await button(page, 'New post').click();
  await isSaved(page);
  expect(platform.control.calls('CreatePostDraft')).toHaveLength(2);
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
    await startDraft(page, platform);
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
