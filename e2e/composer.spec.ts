import type { Browser, Locator, Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import {
  changeForm,
  composer,
  openedPost,
  pasteImages,
  pick,
  publish,
  publishButton,
  startPost,
  textEditor,
  titleInput,
} from './composer';
import { announcements, button } from './controls';
import { ADA, expireSession, openAs, requestAs } from './members';
import { routeOperation } from './operations';
import { expect, expectAccessible, loseAnswer, test } from './test';

const dialog = (page: Page) => page.locator('[aria-modal]').last();
const picker = (scope: Locator, name: string) => scope.getByRole('combobox', { name });
const closeComposer = (page: Page) => button(composer(page), 'Close').click();
const expectClosed = (page: Page) => expect(composer(page)).toHaveAttribute('inert');

/** The titles of jun's drafts, as the server has them. */
async function titlesOfDrafts(page: Page, platform: Platform) {
  const query = `{ getPostList(input: { type: "drafts" }) { postList { content { title } } } }`;
  return JSON.stringify(await requestAs(page, platform, 'jun', query));
}

/** Starts a post and waits until its draft exists. */
async function startDraft(page: Page, title: string) {
  await startPost(page, { room: 'Ideas', title });
  await expect(publishButton(page)).toBeEnabled();
}

test('publishes by keyboard alone, in the room on screen', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/rooms/7');
  await button(page, 'New post').press('Enter');
  await expect(picker(composer(page), 'Folder')).toBeVisible();
  async function tabTo(target: Locator) {
    await expect(async () => {
      await page.keyboard.press('Tab');
      expect(await target.evaluate((element) => element === document.activeElement)).toBe(true);
    }).toPass({ intervals: [0] });
  }
  await tabTo(picker(composer(page), 'Folder'));
  await page.keyboard.type('This');
  await expect(page.getByRole('option')).toHaveCount(1);
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(textEditor(page)).toBeVisible();
  await tabTo(titleInput(page));
  await page.keyboard.type('Plum cake');
  await tabTo(textEditor(page));
  await page.keyboard.type('Still warm');
  await expect(publishButton(page)).toBeEnabled();
  await tabTo(publishButton(page));
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/rooms\/7\/posts\/\d+$/);
  await expect(openedPost(page, 'Plum cake')).toBeFocused();
  await expect(page.getByRole('article')).toContainText('Still warm');
  await expect(page.getByRole('link', { name: 'Plum cake' })).toBeVisible();
  await expectAccessible(page);
});

test('a second Enter doesn’t open the composer again while the post opens', async ({
  page,
  platform: { control, ...platform },
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum');
  const release = control.hold('GetRoom');
  await publishButton(page).press('Enter');
  await expect(page).toHaveURL(/posts\/\d+$/);
  await expectClosed(page);
  await page.keyboard.press('Enter');
  release();
  await expect(openedPost(page, 'Plum')).toBeFocused();
  await expectClosed(page);
  await page.goBack();
  await expect(button(page, 'New post')).toBeFocused();
});

test('a post that opens late leaves the focus in the next one', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum');
  let load = () => {};
  const isWriting = new Promise<void>((resolve) => {
    load = resolve;
  });
  await page.route(/assets\/RoomViews/, (route) => isWriting.then(() => route.continue()));
  await publishButton(page).click();
  await expectClosed(page);
  await button(page, 'New post').click();
  const next = composer(page).getByRole('region', { name: 'New post' });
  await expect(next).toBeFocused();
  load();
  await expect(openedPost(page, 'Plum')).toBeVisible();
  await expect(next).toBeFocused();
});

test('publishes the last word once, after a late save and a cut socket', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum');
  const release = control.hold('UpdatePostDraft');
  await textEditor(page).pressSequentially('Still');
  await expect.poll(() => control.calls('UpdatePostDraft').length).toBe(1);
  control.dropSockets();
  await page.keyboard.type(' warm');
  await publishButton(page).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await expect(page.getByText('Publishing post')).toBeVisible();
  expect(control.calls('PublishPost')).toHaveLength(0);
  release();
  await expect(page.getByRole('article')).toContainText('Still warm');
  await expectClosed(page);
  expect(control.calls('PublishPost')).toHaveLength(1);
});

test('a refused publish says why and leaves everything in place', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas' });
  await textEditor(page).pressSequentially('Still warm');
  await publishButton(page).click();
  await expect(composer(page).getByText('Title is required')).toBeVisible();
  await titleInput(page).fill('Plum cake');
  platform.control.fail('PublishPost', { message: 'The room is closed' });
  await publishButton(page).click();
  await expect(page.getByText('Error publishing post. The room is closed')).toBeVisible();
  await expect(textEditor(page)).toHaveText('Still warm');
  await expectAccessible(page);
  await publish(page);
  await expect(page.getByRole('heading', { name: 'Plum cake' })).toBeVisible();
});

test.describe('with a line that loses an answer', () => {
  test.use({ expectedErrors: [/ERR_FAILED/] });

  test('publishes an event once, though the server adds to what it stores', async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'jun');
    const event = { room: 'Events & outings', folder: 'Calendar', title: 'Picnic' };
    const form = await startPost(page, event);
    await form.getByRole('textbox', { name: 'Event Date' }).fill('03/25/2043');
    await form.getByRole('spinbutton', { name: 'Places' }).fill('12');
    await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
    await expect(composer(page).getByText('Unsaved changes')).toBeHidden();
    await loseAnswer(page, 'PublishPost');
    await publish(page);
    expect(platform.control.calls('PublishPost')).toHaveLength(1);
  });

  test('creates one draft', async ({ page, platform: { control }, platform }) => {
    const said = await announcements(page);
    const timesSaid = () => said.filter((text) => text === 'Draft Saved!').length;
    await openAs(page, platform, 'jun');
    await loseAnswer(page, 'CreatePostDraft');
    await startDraft(page, 'Plum &amp; pear');
    await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
    expect(control.calls('CreatePostDraft')).toHaveLength(1);

    // It is only said of a draft's first save, and of the first one after a failure.
    await expect.poll(timesSaid).toBe(1);
    const shows = (status: string) => expect(composer(page).getByText(status)).toBeVisible();
    await titleInput(page).fill('Plum cakes');
    await shows('Unsaved changes');
    await shows('Draft Saved!');
    expect(timesSaid()).toBe(1);
    control.fail('UpdatePostDraft', { times: 1 });
    await titleInput(page).fill('Plum');
    await shows('Draft not saved');
    await titleInput(page).fill('Plums');
    await shows('Draft Saved!');
    await expect.poll(timesSaid).toBe(2);
  });

  test('creates one draft, also if the session ends', async ({
    page,
    platform: { control },
    platform,
    expectedErrors,
  }) => {
    expectedErrors.push(/503/);
    await openAs(page, platform, 'jun');
    await startPost(page, { room: 'Ideas' });
    await routeOperation(page, 'CreatePostDraft', async (route) => {
      // It can't look for the draft either.
      control.fail('GetPostList', { status: 503, times: Infinity });
      await route.fetch();
      await route.abort();
    });
    await titleInput(page).fill('Plum');
    await expect(composer(page).getByText('Draft not saved')).toBeVisible();
    await titleInput(page).fill('Plum cake');
    await expireSession(page, control);
    control.fail('GetPostList', { times: 0 });
    await openAs(page, platform, 'jun');
    await button(page, 'New post').click();
    await titleInput(page).press('End');
    await page.keyboard.type('s');
    await expect
      .poll(() => JSON.stringify(control.calls('UpdatePostDraft')))
      .toContain('Plum cakes');
    expect(control.calls('CreatePostDraft')).toHaveLength(1);
  });
});

test('a draft closed right after the last key can be reopened, then discarded', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await button(page, 'New post').click();
  await closeComposer(page);
  await expectClosed(page);

  platform.control.fail('CreatePostDraft', { times: Infinity });
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await expect(composer(page).getByText('Draft not saved')).toBeVisible();
  await closeComposer(page);
  await button(page, 'Keep draft').click();
  await expect(dialog(page).getByText('The draft could not be saved')).toBeVisible();
  await expectAccessible(page);
  platform.control.fail('CreatePostDraft', { times: 0 });
  await button(dialog(page), 'Cancel').click();
  await textEditor(page).pressSequentially('Still warm');
  await closeComposer(page);
  await button(page, 'Keep draft').click();
  await expectClosed(page);
  await expect(button(page, 'New post')).toBeFocused();

  await page.goto('/posts?status=draft');
  await page.getByText('Plum cake').click();
  await expect(titleInput(page)).toHaveValue('Plum cake');
  await expect(textEditor(page)).toHaveText('Still warm');
  await expect(composer(page).getByRole('tab')).toHaveCount(0);
  const save = platform.control.hold('UpdatePostDraft');
  await textEditor(page).pressSequentially('!');
  await page.keyboard.press('Escape');
  await button(page, 'Keep draft').click();
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toHaveCount(0);
  save();
  await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
  platform.control.fail('DeletePost');
  await textEditor(page).pressSequentially('?');
  await closeComposer(page);
  await button(page, 'Discard draft').click();
  await expect(page.getByText('That did not work')).toBeVisible();
  await button(dialog(page), 'Cancel').click();
  await expect
    .poll(() => JSON.stringify(platform.control.calls('UpdatePostDraft')))
    .toContain('Still warm!?');
  await closeComposer(page);
  await button(page, 'Discard draft').click();
  await expect(page.getByText('Plum cake')).toHaveCount(0);
  expect(platform.control.calls('DeletePost')).toHaveLength(2);
});

/**
 * Leaves a draft open without a live connection, and publishes it on a phone with one more word.
 * Returns a function that reads the post's text from the server.
 */
async function finishOnPhone(page: Page, browser: Browser, platform: Required<Platform>) {
  await page.routeWebSocket(/graphql/, () => {});
  await openAs(page, platform, 'jun', '/posts?status=draft');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still');
  await expect.poll(() => platform.control.calls('UpdatePostDraft')).toHaveLength(1);

  const phone = await browser.newPage({ baseURL: platform.url, reducedMotion: 'reduce' });
  await phone.setViewportSize({ width: 400, height: 800 });
  await openAs(phone, platform, 'jun', '/posts?status=draft');
  await phone.getByText('Plum cake').click();
  await expect(textEditor(phone)).toHaveText('Still');
  await textEditor(phone).press('Control+End');
  await phone.keyboard.type(' warm');
  const postId = await publish(phone);
  await phone.close();
  const query = `{ getPost(postId: ${postId}) { deleted content { form } } }`;
  return async () => {
    const { deleted, content } = (await requestAs(page, platform, 'jun', query)).getPost;
    return deleted ? 'deleted' : JSON.stringify(content.form);
  };
}

test('keeping a private draft says which typed address it will lose', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await button(page, 'New post').click();
  await page.getByRole('tab', { name: 'Private' }).click();
  for (const address of ['ada@tarn-thistle.example', 'lena@elsewhere.example']) {
    await composer(page).getByRole('combobox').first().fill(address);
    await page.getByRole('option', { name: `Add "${address}"` }).click();
  }
  await titleInput(page).fill('Plum cake');
  await closeComposer(page);
  await expect(dialog(page)).toContainText('addresses will be lost: lena@elsewhere.example');
  await expectAccessible(page);
  await button(dialog(page), 'Keep draft').click();
  await expectClosed(page);
});

test('discarding a draft spares the post that it became on the phone', async ({
  page,
  browser,
  platform,
}) => {
  const readPost = await finishOnPhone(page, browser, platform);
  await closeComposer(page);
  platform.control.fail('GetPost');
  await button(page, 'Discard draft').click();
  await expect(page.getByText('That did not work')).toBeVisible();
  await button(page, 'Discard draft').click();
  await expect(page.getByText('so the post was not deleted')).toBeVisible();
  expect(await readPost()).toContain('Still warm');
});

test('a draft that was published on the phone goes on as a new post', async ({
  page,
  browser,
  platform,
}) => {
  const readPost = await finishOnPhone(page, browser, platform);
  await publishButton(page).click();
  await expect(composer(page).getByText('has been published or scheduled')).toBeVisible();
  await expectAccessible(page);
  await textEditor(page).press('Control+End');
  await page.keyboard.type(' cold');
  await closeComposer(page);
  await button(dialog(page), 'Cancel').click();
  await publish(page);
  await expect(page.getByRole('article')).toContainText('Still cold');
  expect(await readPost()).toContain('Still warm');
});

test('a draft whose folder is deleted can be published in another room', async ({
  page,
  request,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Kitchen table', folder: 'This and that', title: 'Plum cake' });
  await expect(publishButton(page)).toBeEnabled();
  const [creation] = platform.control.calls('CreatePostDraft');
  const { folderId } = Object(Object(creation?.variables).input);
  const roomId = platform.control.room('Kitchen table').id;
  const query = 'mutation ($input: DeleteFolderInput!) { deleteFolder(input: $input) { id } }';
  await requestAs({ request }, platform, 'ada', query, { input: { roomId, folderId } });
  await expect(composer(page).getByText('choose another place')).toBeVisible();
  await expectAccessible(page);
  await pick(picker(composer(page), 'Room'), 'Ideas');
  await expect(titleInput(page)).toHaveValue('Plum cake');
  await publish(page);
  await expect(page.getByRole('heading', { name: 'Plum cake' })).toBeVisible();
});

test('a draft whose author may no longer enter its room goes on in another', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  const room = platform.control.room('Ideas');
  room.isPrivate = true;
  room.memberIds.clear();
  await textEditor(page).pressSequentially('Still warm');
  await expect(composer(page).getByText('choose another place')).toBeVisible();
  await pick(picker(composer(page), 'Room'), 'Pictures of the week');
  await publish(page);
  await expect(page.getByRole('article')).toContainText('Still warm');
});

test('leaving the page right after the last key asks, and saves', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum');
  await titleInput(page).pressSequentially(' cake');
  const prompt = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await prompt).dismiss();
  await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
  await expect
    .poll(() => JSON.stringify(platform.control.calls('UpdatePostDraft')))
    .toContain('cake');
});

test('what no draft has yet survives the end of the session', async ({
  page,
  platform,
  platform: { control },
}) => {
  await openAs(page, platform, 'jun');
  // Without the draft, only this device has the text.
  control.fail('CreatePostDraft', { times: Infinity });
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await pick(picker(composer(page), 'Mention a teammate'), 'Ada');
  await expireSession(page, control);
  control.fail('CreatePostDraft', { times: 0 });
  await openAs(page, platform, 'jun');
  await expect(page.getByText('You have an unfinished post')).toBeVisible();
  await button(page, 'New post').click();
  await expect(titleInput(page)).toHaveValue('Plum cake');
  await expect(composer(page).getByText(ADA)).toBeVisible();
  await expect(button(composer(page), 'Change')).toBeVisible();
  // A saved draft goes on from the list of drafts.
  control.fail('UpdatePostDraft', { times: Infinity });
  await titleInput(page).fill('Plum cake for all');
  await button(composer(page), 'Change').click();
  await pick(picker(dialog(page), 'Room'), 'Pictures of the week');
  await expect(dialog(page)).toBeHidden();
  await expireSession(page, control);
  await openAs(page, platform, 'jun', '/posts?status=draft');
  await expect(page.getByText('What you wrote last in a draft')).toBeVisible();
  await page.getByText('Plum cake').click();
  await expect(titleInput(page)).toHaveValue('Plum cake for all');
  await publish(page);
  await expect(page.getByRole('article')).toContainText('Pictures of the week >');
});

test('moves a draft to another room, and starts over for another form', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  await button(composer(page), 'Change').click();
  await pick(picker(dialog(page), 'Room'), 'Kitchen table');
  await pick(picker(dialog(page), 'Folder'), 'Recipes');
  await expect(dialog(page)).toContainText('uses a different form');
  await expectAccessible(page);
  await button(page, 'Switch room').click();
  await expect(composer(page).getByText('Recipes')).toBeVisible();
  await expect(composer(page).locator('input[required]').first()).toHaveValue('');
  expect(platform.control.calls('DeletePost')).toHaveLength(1);

  await page.reload();
  await startDraft(page, 'Plum cake');
  await button(composer(page), 'Change').click();
  await pick(picker(dialog(page), 'Room'), 'Pictures of the week');
  await expect(composer(page).getByText('Pictures of the week', { exact: true })).toBeVisible();
  await publish(page);
  await expect(page).toHaveURL(/\/rooms\/15\/posts/);
});

for (const folder of ['Talk', 'Trials']) {
  test(`a post goes to the room chosen while its draft is being created: ${folder}`, async ({
    page,
    platform: { control, ...platform },
  }) => {
    await openAs(page, platform, 'jun');
    const release = control.hold('CreatePostDraft');
    await startPost(page, { room: 'Ideas', title: 'Plum cake' });
    await expect.poll(() => control.calls('CreatePostDraft')).toHaveLength(1);
    await pick(picker(composer(page), 'Room'), 'R&D');
    // The second folder has another form.
    await pick(picker(composer(page), 'Folder'), folder);
    await textEditor(page).pressSequentially('Still warm');
    // The first draft is out of date, even if there is no other at once.
    control.fail('CreatePostDraft', { message: 'Too many drafts' });
    release();
    await publish(page);
    await expect(page.getByRole('article')).toContainText(`> ${folder}`);
    await expect(page.getByRole('article')).toContainText('Still warm');
    await expect.poll(() => titlesOfDrafts(page, platform)).not.toContain('Plum cake');
  });
}

test('a draft stays while another room refuses the post, until its author discards it', async ({
  page,
  platform,
  platform: { control },
}) => {
  await openAs(page, platform, 'jun');
  const release = control.hold('CreatePostDraft');
  await startPost(page, { room: 'Ideas', title: 'Plum cake' });
  await expect.poll(() => control.calls('CreatePostDraft')).toHaveLength(1);
  await pick(picker(composer(page), 'Room'), 'R&D');
  await pick(picker(composer(page), 'Folder'), 'Trials');
  control.fail('CreatePostDraft', { message: 'The room is closed', times: Infinity });
  release();
  await expect(composer(page).getByText('Draft not saved')).toBeVisible();
  await titleInput(page).fill('Plum pie');
  await expect.poll(() => JSON.stringify(control.calls('CreatePostDraft'))).toContain('pie');
  expect(await titlesOfDrafts(page, platform)).toContain('Plum cake');
  await expireSession(page, control);
  await openAs(page, platform, 'jun');
  await button(page, 'New post').click();
  await expect(titleInput(page)).toHaveValue('Plum pie');
  await closeComposer(page);
  await button(dialog(page), 'Discard draft').click();
  await expectClosed(page);
  expect(await titlesOfDrafts(page, platform)).not.toContain('Plum cake');
});

for (const [width, name, option] of [
  [1300, 'Folder', 'Trials'],
  [390, 'Room', 'Ideas'],
] as const) {
  test(`a post’s place can be chosen just as its draft arrives: ${name}`, async ({
    page,
    platform,
  }) => {
    await page.setViewportSize({ width, height: 800 });
    await openAs(page, platform, 'jun');
    const release = platform.control.hold('CreatePostDraft');
    await startPost(page, { room: 'R&D', folder: 'Talk', title: 'Plum cake' });
    const saving = composer(page).getByText('Saving draft');
    await expect(saving).toBeVisible();
    await pick(picker(composer(page), name), option, async () => {
      release();
      await expect(saving).toBeHidden();
    });
    await publish(page);
    await expect(page.getByRole('article')).toContainText(option);
  });
}

test.describe('with a finger', () => {
  test.use({ viewport: { width: 390, height: 800 }, hasTouch: true });

  test('a draft is saved after a look at the rooms', async ({
    page,
    platform: { control },
    platform,
  }) => {
    await openAs(page, platform, 'jun');
    const release = control.hold('CreatePostDraft');
    await startPost(page, { room: 'Ideas', title: 'Plum' });
    await expect.poll(() => control.calls('CreatePostDraft')).toHaveLength(1);
    await picker(composer(page), 'Room').tap({ force: true });
    await expect(page.getByRole('option').first()).toBeVisible();
    release();
    await button(dialog(page), 'Close').tap();
    await titleInput(page).fill('Plum cake');
    await expect
      .poll(() => JSON.stringify(control.calls('UpdatePostDraft')))
      .toContain('Plum cake');
  });
});

test('a text stays in its field when the form gets a required one above it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still warm');
  const reason = { type: 'textarea', name: 'reason', label: { input: 'Reason' }, required: true };
  await changeForm(page, platform, [reason, { formFieldId: 300 }]);

  await publishButton(page).click();
  await expect(composer(page).getByText('Reason is required')).toBeVisible();
  await textEditor(page).pressSequentially('Birthday');
  await publish(page);
  await expect(page.getByRole('article')).toContainText(/Birthday.*Still warm/);
});

const PLACE = { type: 'input', name: 'place', label: { input: 'Place' } };

test('a text whose field is removed is announced before the draft closes without it', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still warm');
  await changeForm(page, platform, [PLACE]);

  await closeComposer(page);
  await button(page, 'Keep draft').click();
  await expect(composer(page).getByText('no place for what you entered here: Text.')).toBeVisible();
  await expect(composer(page).getByText('Text (not in this form)')).toBeVisible();
  await textEditor(page).pressSequentially(' inside');
  await expect(textEditor(page)).toHaveText('Still warm inside');
  await composer(page).getByRole('textbox', { name: 'Place' }).fill('Kitchen');
  await publish(page);
  await expect(page.getByRole('article')).toContainText('Kitchen');
});

test('a sentence goes on while the newest form arrives without its field', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas' });
  await closeComposer(page);
  await changeForm(page, platform, [PLACE]);
  const release = platform.control.hold('GetForm');
  await startPost(page, { room: 'Ideas' });
  await textEditor(page).click();
  await page.keyboard.type('Still');
  release();
  await expect(composer(page).getByText('Text (not in this form)')).toBeVisible();
  await page.keyboard.type(' warm');
  await expect(textEditor(page)).toHaveText('Still warm');
});

test('a text that was left out is kept, though the form could not be read before', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still warm');
  const release = platform.control.hold('GetForm');
  await changeForm(page, platform, [PLACE]);
  await publish(page);
  await expect(page.getByText('press “New post” to see it')).toBeVisible();
  release();
  await button(page, 'New post').click();
  await expect(composer(page).getByText('Text (not in this form)')).toBeVisible();
  await expect(textEditor(page)).toHaveText('Still warm');
});

test('converts a draft to a private post and back, keeping its text and image', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still warm');
  await pasteImages(textEditor(page), 1);
  await expect(textEditor(page).locator('img[src*="/uploads/"]')).toBeVisible();
  await page.getByRole('tab', { name: 'Private' }).click();
  await button(page, 'Confirm').click();
  await pick(picker(composer(page), 'To'), ADA);
  await expect(textEditor(page)).toHaveText('Still warm');
  await expect.poll(() => platform.control.calls('CreatePrivatePostDraft').length).toBe(1);
  await expect(composer(page).getByText('Draft Saved!')).toBeVisible();
  await titleInput(page).fill('Plum pie');

  await page.getByRole('tab', { name: 'Post' }).click();
  await button(page, 'Confirm').click();
  await expect(picker(dialog(page), 'Room')).toBeVisible();
  // No draft has the text now.
  const prompt = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await prompt).dismiss();
  await pick(picker(dialog(page), 'Room'), 'Ideas');
  await button(page, 'Switch room').click();
  await publish(page);
  await expect(page.getByRole('article')).toContainText(/Plum pie.*Still warm/);
  await expect(page.getByRole('article').locator('p img[src*="/uploads/"]')).toBeVisible();
  // None was saved in the first room while the member was asked for another.
  expect(platform.control.calls('CreatePostDraft')).toHaveLength(2);
});

test('a draft whose new form has not loaded closes only once its text has a field there', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', '/posts?status=draft');
  await startDraft(page, 'Plum cake');
  await textEditor(page).pressSequentially('Still warm');
  platform.control.fail('GetForm', { times: Infinity });
  await page.getByRole('tab', { name: 'Private' }).click();
  await button(page, 'Confirm').click();
  await expect(picker(composer(page), 'To')).toBeVisible();
  await closeComposer(page);
  await button(page, 'Keep draft').click();
  await expect(dialog(page).getByText('The draft could not be saved')).toBeVisible();
  platform.control.fail('GetForm', { times: 0 });
  await button(page, 'Keep draft').click();
  await expectClosed(page);
  await page.getByText('Plum cake').click();
  await expect(textEditor(page)).toHaveText('Still warm');
});

test('closing or switching tabs during an upload warns first', async ({ page, platform }) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas' });
  const release = platform.control.hold('POST /v2/attachments.json');
  await textEditor(page).click();
  await pasteImages(textEditor(page), 1);
  await expect.poll(() => platform.control.calls('POST /v2/attachments.json')).toHaveLength(1);
  for (const exit of [
    page.getByRole('tab', { name: 'Private' }),
    button(composer(page), 'Close'),
  ]) {
    await exit.click();
    await expect(dialog(page)).toContainText('have not finished uploading will be lost');
    await button(dialog(page), 'Cancel').click();
  }
  release();
  await expect(textEditor(page).locator('img[src*="/uploads/"]')).toBeVisible();
});

test.describe('on a phone', () => {
  test.use({ viewport: { width: 400, height: 800 }, colorScheme: 'dark' });

  test('publishes a room post and a private post', async ({ page, platform }) => {
    await openAs(page, platform, 'jun');
    await startPost(page, { room: 'Kitchen table', folder: 'This and that', title: 'Plum cake' });
    await expect(publishButton(page)).toBeEnabled();
    await expectAccessible(page);
    await publish(page);
    await expect(openedPost(page, 'Plum cake')).toBeFocused();
    await expect(page.getByRole('heading', { name: 'Plum cake' })).toBeInViewport();

    await button(page, 'New post').click();
    await page.getByRole('tab', { name: 'Private' }).click();
    await composer(page).locator('input[required]').first().fill('A slice for you');
    await publishButton(page).click();
    await expect(page.getByText('Add at least one recipient.')).toBeVisible();
    await pick(picker(composer(page), 'To'), ADA);
    await button(page, 'Done').click();
    await publish(page);
    await expect(page).toHaveURL(/private_posts/);
    await expect(page.getByRole('heading', { name: 'A slice for you' })).toBeInViewport();
  });
});
