import type { Locator, Page, Route } from '@playwright/test';
import { encodePNG } from '../platform/demo/images/png';
import { composer, pasteImages, pick, publish, startPost, textEditor } from './composer';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { responseTo, routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const RECIPE = { room: 'Kitchen table', folder: 'Recipes', title: 'Plum jam' };

const fileNamed = (name: string) =>
  name.endsWith('.png')
    ? {
        name,
        mimeType: 'image/png',
        buffer: encodePNG(240, 80, new Uint8Array(240 * 80 * 4).fill(140)),
      }
    : { name, mimeType: 'text/plain', buffer: Buffer.from(name) };

async function choose(dropzone: Locator, ...names: string[]) {
  const chooser = dropzone.page().waitForEvent('filechooser');
  await dropzone.press('Enter');
  await (await chooser).setFiles(names.map(fileNamed));
}

const dropzones = (page: Page) =>
  page.getByRole('button', { name: 'Click to select or drop files here' });
const card = (page: Page, name: string) =>
  page.locator('[data-file-id]').filter({ has: page.getByRole('group', { name }) });
const expectOrder = (page: Page, names: string[]) =>
  expect(page.locator('[data-file-id]')).toContainText(names);

test('uploads that end in any order, fail or are cancelled give the right post', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 500/);
  await openAs(page, platform, 'priya');
  await startPost(page, RECIPE);
  /** By file name, since they arrive in any order. */
  const uploads = new Map<string, () => Promise<void>>();
  await page.route(/attachments\.json/, (route) => {
    const name =
      route
        .request()
        .postData()
        ?.match(/filename="(.*?)"/)?.[1] ?? '';
    uploads.set(name, () => route.continue());
  });
  const finish = async (name: string) => {
    await expect.poll(() => [...uploads.keys()]).toContain(name);
    const upload = uploads.get(name);
    uploads.delete(name);
    await Promise.all([page.waitForResponse(/attachments\.json/), upload?.()]);
  };
  await choose(dropzones(page).last(), 'a.txt', 'b.txt', 'c.txt', 'd.txt');
  await expect.poll(() => uploads.size).toBe(4);
  await choose(dropzones(page).first(), 'e.png');

  await finish('d.txt');
  platform.control.fail('POST /v2/attachments.json');
  await finish('a.txt');
  await finish('e.png');
  await expect(card(page, 'a.txt')).toContainText('The file could not be uploaded.');
  await expectAccessible(page);
  await button(page, 'Retry upload').click();
  await finish('c.txt');
  await finish('a.txt');
  await expect(page.getByRole('progressbar', { name: /^Uploading/ })).toHaveCount(5);
  await button(page, 'Remove b.txt').click();
  await expect(page.getByPlaceholder('Add a caption')).toHaveCount(4);
  await finish('b.txt');
  await expectOrder(page, ['e.png', 'a.txt', 'c.txt', 'd.txt']);
  await expect(card(page, 'a.txt')).toContainText('5 bytes');
  await expect(card(page, 'e.png')).toContainText('Current cover image');
  expect(uploads.size).toBe(0);

  await publish(page);
  await page.reload();
  await expect(page.getByText('3 Attachments')).toBeVisible();
  await expect(page.getByText(/^\w\.txt$/)).toHaveText(['a.txt', 'c.txt', 'd.txt']);
  await expect(button(page, /^Download image/)).toHaveCount(1);
});

test('another room asks before it ends uploads, which a folder with the same form keeps', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Lend, swap and sell', folder: 'On offer' });
  const release = platform.control.hold('POST /v2/attachments.json');
  await choose(dropzones(page), 'a.txt', 'b.txt');
  await pick(composer(page).getByRole('combobox', { name: 'Folder' }), 'Wanted');
  const room = composer(page).getByRole('combobox', { name: 'Room' });
  await pick(room, 'Ideas');
  await expect(page.getByText('have not finished uploading will be lost')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(room).toHaveAccessibleDescription('Lend, swap and sell');
  release();
  await expect(page.getByPlaceholder('Add a caption')).toHaveCount(2);
});

test('removing an inline image from the list takes it out of the text', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await startPost(page, { room: 'Ideas', title: 'Plum jam' });
  await textEditor(page).pressSequentially('Tea');
  await pasteImages(textEditor(page), 2);
  await expect(textEditor(page).locator('img[src*="/uploads/"]')).toHaveCount(2);
  await page.getByText('Show inline attachments').click();
  const first = page.locator('[data-file-id]').first();
  await first.getByRole('button', { name: /^Options for .*\.png$/ }).click();
  await first.getByRole('button', { name: /^Remove/ }).click();
  await button(page, 'Remove').click();
  await expect(textEditor(page).locator('img')).toHaveCount(1);

  await publish(page);
  await expect(page.getByRole('article').locator('p img')).toHaveCount(1);
  await page.getByRole('article').getByText('Show inline attachments').click();
  await expect(button(page, /^Download image/)).toHaveCount(1);
});

for (const list of ['field', 'post']) {
  test(`edits in the ${list}'s list survive the response to an older draft save`, async ({
    page,
    platform,
  }) => {
    await openAs(page, platform, 'priya');
    await startPost(page, RECIPE);
    // Wait for the draft, or quick uploads would be sent with its creation instead of an update.
    await expect(button(page, 'Publish later')).toBeVisible();
    // Only the first save with the files is held; an earlier one would keep it from being sent.
    let olderSave: Route | undefined;
    await routeOperation(page, 'UpdatePostDraft', async (route) => {
      if (olderSave || !route.request().postData()?.includes('d.png')) await route.continue();
      else olderSave = route;
    });
    await choose(dropzones(page).nth(list === 'field' ? 0 : 1), 'a.png', 'b.png', 'c.png', 'd.png');
    await expect.poll(() => olderSave).toBeDefined();

    for (const name of 'abcd') await button(page, `Options for ${name}.png`).click();
    await page.getByLabel('Caption of b.png').fill('Second boil');
    await button(page, 'Remove a.png').press('Enter');
    await expect(page.getByTitle('Restore a.png')).toBeFocused();
    await card(page, 'c.png').getByRole('switch', { name: 'Make cover' }).check();
    await card(page, 'd.png').getByRole('button', { name: 'Move up' }).press('Enter');
    await expectOrder(page, ['Attachment removed', 'b.png', 'd.png', 'c.png']);
    await expectAccessible(page);
    await page.getByRole('group', { name: 'd.png' }).press('Space');
    await expect(page.locator('[data-dnd-placeholder]')).toBeAttached();
    await page.keyboard.press('ArrowUp');
    await expect(page.getByRole('status').filter({ hasText: /d\.png.*2/ })).toBeAttached();
    await page.keyboard.press('Space');
    await expect(page.locator('[data-dnd-placeholder]')).toHaveCount(0);

    await Promise.all([responseTo(page, 'UpdatePostDraft'), olderSave?.continue()]);
    await expectOrder(page, ['Attachment removed', 'd.png', 'b.png', 'c.png']);
    await page.getByTitle('Restore a.png').click();
    await button(page, 'Remove d.png').click();

    await publish(page);
    await page.reload();
    await expect(page.getByText('Second boil')).toBeVisible();
    await page.getByRole('button', { name: 'Edit', exact: true }).click();
    await expectOrder(page, ['a.png', 'b.png', 'c.png']);
    await expect(page.locator('[data-file-id]')).toHaveCount(3);
    await expect(card(page, 'c.png')).toContainText('Current cover image');
  });
}

test('files stay in sight after their form has stopped taking any', async ({ page, platform }) => {
  const talk = { room: 'Kitchen table', folder: 'This and that', title: 'Minutes' };
  await openAs(page, platform, 'priya');
  await startPost(page, talk);
  await pasteImages(textEditor(page), 1);
  await choose(dropzones(page), 'a.txt', 'b.txt');
  await expect(card(page, 'b.txt')).toBeVisible();
  const update = 'mutation ($input: UpdateFormInput!) { updateForm(input: $input) { id } }';
  const input = { formId: 3, options: { disableGlobalAttachments: true } };
  await requestAs(page, platform, 'ada', update, { input });
  const id = await publish(page);

  const remove = async (name: string) => {
    await button(page, 'Edit').click();
    await expect(card(page, name)).toBeVisible();
    await expect(dropzones(page)).toBeHidden();
    await button(page, `Options for ${name}`).click();
    await button(page, `Remove ${name}`).click();
    await expect(page.getByText('Attachment removed')).toBeVisible();
    await button(page, 'Publish changes').click();
    await expect(button(page, 'Publish changes')).toBeHidden();
    const query = `{ getPost(postId: ${id}) { content { attachments { name } } } }`;
    const { content } = (await requestAs(page, platform, 'priya', query)).getPost;
    return content.attachments.map((file: { name: string }) => file.name);
  };
  expect(await remove('a.txt')).toEqual(['0.png', 'b.txt']);
  expect(await remove('b.txt')).toEqual(['0.png']);
  await button(page, 'Edit').click();
  await expect(page.getByRole('article').locator('[contenteditable=true]')).toBeVisible();
  await expect(page.locator('[data-file-id]')).toHaveCount(0);
});
