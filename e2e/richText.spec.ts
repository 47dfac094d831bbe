import type { Locator, Page, Route } from '@playwright/test';
import { composer, pasteImages, startPost, textEditor, titleInput } from './composer';
import { openAs } from './members';
import { test as base, expect, expectAccessible } from './test';

interface Editing {
  text: Locator;
  /** Publishes the changes, and returns the post as the platform has stored it. */
  publish: () => Promise<{
    html: unknown;
    attachmentIds: readonly number[];
    tags: readonly string[];
  }>;
}

const publishButton = (page: Page) => page.getByRole('button', { name: 'Publish changes' });
const editButton = (page: Page) => page.getByRole('button', { name: 'Edit', exact: true });

/** Jun is editing a post, with the caret at the end of its text. */
const test = base.extend<{ editing: Editing }>({
  editing: async ({ page, platform }, use) => {
    const jun = platform.control.colleague('jun');
    jun.publishPost({ room: 'Ideas', title: 'Pots', text: '<p>#brewing</p>', tags: ['brewing'] });
    const post = jun.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Tea</p>' });
    await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
    await editButton(page).click();
    const text = page.locator('[contenteditable=true]');
    await text.click();
    const publish = async () => {
      await publishButton(page).click();
      await expect(editButton(page)).toBeVisible();
      return { html: post.form.text?.value, attachmentIds: post.attachmentIds, tags: post.tags };
    };
    await use({ text, publish });
  },
});

const stored = (id?: number) => `<img src="INLINE_IMAGE:${id}" class="fr-fic fr-dii" alt="">`;
const uploaded = (text: Locator) => text.locator('img:not([src^="blob:"])');

test('images that end out of order, fail or are cancelled leave the right text', async ({
  page,
  editing: { text, publish },
  expectedErrors,
}) => {
  expectedErrors.push(/ERR_FAILED/);
  const requests: Route[] = [];
  await page.route('**/v2/attachments.json*', (route) => void requests.push(route));
  for (const [index, word] of ['one', 'two', 'three'].entries()) {
    await pasteImages(text, 1);
    await page.keyboard.type(word);
    await expect.poll(() => requests.length).toBe(index + 1);
  }
  await requests[2]?.continue();
  await page.keyboard.type('four');
  await expect(uploaded(text)).toHaveCount(1);
  await page.keyboard.type('five');

  await requests[0]?.abort();
  await requests[1]?.abort();
  const cancel = page.getByRole('button', { name: 'Cancel upload' });
  await expect(cancel).toHaveCount(2);
  await expectAccessible(page);
  await cancel.last().click();
  await page.getByRole('button', { name: 'Retry upload' }).click();
  await expect.poll(() => requests.length).toBe(4);
  await requests[3]?.continue();
  await expect(uploaded(text)).toHaveCount(2);

  const { html, attachmentIds } = await publish();
  const [third, first] = attachmentIds;
  expect(attachmentIds).toHaveLength(2);
  expect(html).toBe(`<p>Tea${stored(first)}onetwo${stored(third)}threefourfive</p>`);
});

test('undo restores an attachment, and a copy is stored by its placeholder', async ({
  page,
  editing: { text, publish },
}) => {
  await pasteImages(text, 2);
  await expect(uploaded(text)).toHaveCount(2);
  await page.keyboard.press('Shift+ArrowLeft');
  await page.getByRole('button', { name: 'Image', exact: true }).press('Enter');
  await expect(page.getByRole('button', { name: 'On its own line' })).toBeFocused();
  await page.keyboard.press('Escape');
  await uploaded(text).first().click();
  await page.keyboard.press('Backspace');
  // Leaving the editor reports the removal.
  await text.blur();
  await expect(uploaded(text)).toHaveCount(1);
  await text.press('ControlOrMeta+z');
  await expect(uploaded(text)).toHaveCount(2);
  // The address that the upload has changed is no step of its own.
  await text.press('ControlOrMeta+z');
  await expect(text.locator('img')).toHaveCount(0);
  await text.press('ControlOrMeta+Shift+z');
  await expect(uploaded(text)).toHaveCount(2);

  await page.getByRole('button', { name: 'Code View' }).click();
  const copy = await uploaded(text).first().getAttribute('src');
  const code = page.getByRole('textbox', { name: 'Code View' });
  await code.fill(
    `${await text.innerHTML()}<p><img class="fr-fic fr-dii" src="${copy}" alt=""></p>`,
  );

  const { html, attachmentIds } = await publish();
  // The restored attachment has moved to the end of the list.
  const [b, a] = attachmentIds;
  expect(attachmentIds).toHaveLength(2);
  expect(html).toBe(`<p>Tea${stored(a)}${stored(b)}</p><p>${stored(a)}</p>`);
});

test('an image pasted in full screen joins the post at the caret, which stays there', async ({
  page,
  editing: { publish },
}) => {
  await page.keyboard.press('ArrowLeft');
  await page.getByRole('button', { name: 'Full screen' }).click();
  const text = page.locator('[aria-modal] [contenteditable=true]');
  await expect(text).toBeFocused();
  const response = page.waitForResponse('**/v2/attachments.json*');
  await pasteImages(text, 1);
  await response;
  await page.keyboard.type('pot');
  await page.keyboard.press('Escape');
  await page.keyboard.type('s');

  const { html, attachmentIds } = await publish();
  expect(attachmentIds).toHaveLength(1);
  expect(html).toBe(`<p>Te${stored(attachmentIds[0])}potsa</p>`);
});

test('Enter picks a suggestion, and the pieces are stored byte for byte', async ({
  page,
  editing: { publish },
}) => {
  const options = page.getByRole('listbox', { name: 'Suggestions' }).getByRole('option');
  const pick = async (typed: string, row: string) => {
    await page.keyboard.type(typed);
    await expect(options.first()).toContainText(row);
    await page.keyboard.press('Enter');
    await expect(options).toHaveCount(0);
  };
  await page.keyboard.type(' @');
  await expect(options.nth(1)).toBeVisible();
  await expectAccessible(page);
  await pick('ada', 'Ada');
  await pick('#brewing', '#brewing');
  await pick(':-)', '🙂');
  await pick('<3', '❤️');
  await pick(':tada', ':tada:');
  await pick('```a <b', 'a <b');

  const piece = (content: string) =>
    `<span class="fr-deletable fr-tribute">${content}</span>&nbsp;`;
  const tabs = (count: number) => '\t'.repeat(count);
  const { html, tags } = await publish();
  expect(html).toBe(
    `<p>Tea ${[
      `\n${tabs(13)}@ada\n${tabs(12)}`,
      `\n${tabs(12)}#brewing\n${tabs(11)}`,
      '🙂',
      '❤️',
      '🎉',
    ]
      .map(piece)
      .join('')}</p><pre class="fr-deletable fr-tribute"><code>a &lt;b</code></pre>`,
  );
  expect(tags).toEqual(['brewing']);
  await expect(page.getByRole('button', { name: '@ ada' })).toBeVisible();
});

test('a piece goes with one press, nothing is typed into it, and one space follows', async ({
  page,
  editing: { publish },
}) => {
  const pick = async (typed: string) => {
    await page.keyboard.type(typed);
    await expect(page.getByRole('option').first()).toContainText(typed.trim().slice(1));
    await page.keyboard.press('Enter');
  };
  await pick(' #brewing');
  // The first press takes the space behind it.
  await page.keyboard.press('Backspace');
  await page.keyboard.type(', ');
  await pick('#brewing');
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('hot');
  // In front of a space.
  for (const key of ['Home', 'Control+ArrowRight']) await page.keyboard.press(key);
  await pick(' #brewing');
  const tabs = '\t'.repeat(11);
  const piece = `<span class="fr-deletable fr-tribute">\n\t${tabs}#brewing\n${tabs}</span>`;
  expect((await publish()).html).toBe(`<p>Tea ${piece}&nbsp;${piece}, hot</p>`);
});

test('Enter mentions nobody once the selection has left the trigger', async ({
  page,
  editing: { text },
}) => {
  await page.keyboard.type(' @');
  await expect(page.getByRole('option').first()).toBeVisible();
  await page.keyboard.press('ControlOrMeta+a');
  await page.keyboard.press('Enter');
  await expect(text).toHaveText('');
});

test('an abandoned edit leaves no hashtag behind, and the last key is published', async ({
  page,
  editing: { text },
}) => {
  const hashtags = page.getByRole('combobox', { name: 'Add hashtags' });
  await hashtags.fill('abandoned');
  await hashtags.press('Enter');
  await expect(page.getByRole('button', { name: 'abandoned' }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Discard changes' }).click();
  await editButton(page).click();

  await text.click();
  await page.keyboard.type(' a');
  await expect(publishButton(page)).toBeEnabled();
  // With the clock paused and the focus still in the text, only a flush delivers the last key.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.type('t');
  const request = page.waitForRequest((sent) => /PublishPost/.test(sent.postData() ?? ''));
  await publishButton(page).dispatchEvent('click');
  const body = (await request).postData();
  expect(body).toContain('<p>Tea at</p>');
  expect(body).not.toContain('abandoned');
});

base(
  'an image that was copied into a second field keeps its attachment',
  async ({ page, platform }) => {
    const post = platform.control
      .colleague('jun')
      .publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Tea</p>' });
    platform.control.copyFirstField(post.formId, 'notes');
    await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
    await editButton(page).click();
    const texts = page.locator('[contenteditable=true]');
    await pasteImages(texts.first(), 1);
    await expect(uploaded(texts)).toHaveCount(1);
    for (const key of ['a', 'c']) await texts.first().press(`ControlOrMeta+${key}`);
    await texts.last().press('ControlOrMeta+v');
    await expect(uploaded(texts)).toHaveCount(2);
    await texts.first().fill('Tea');

    await publishButton(page).click();
    await expect(editButton(page)).toBeVisible();
    expect(post.attachmentIds).toHaveLength(1);
    expect(post.form.notes?.value).toContain(stored(post.attachmentIds[0]));
    expect(post.form.text?.value).not.toContain('<img');
  },
);

base.describe('in the dark theme', () => {
  base.use({ colorScheme: 'dark' });

  base('a copy from a post is stored as the post was written', async ({ page, platform }) => {
    const red = '<span style="color: rgb(184, 49, 47)">now</span>';
    const black = '<span style="color: rgb(0, 0, 0)">black</span>';
    const jun = platform.control.colleague('jun');
    const post = jun.publishPost({
      room: 'Ideas',
      title: 'Tea',
      text: `<p>Ask <span class="fr-deletable fr-tribute">\n@niall\n</span> about #brew ${red}, ${black}</p>`,
    });
    await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
    await page.getByRole('article').getByText('about').selectText();
    await page.keyboard.press('ControlOrMeta+c');
    await editButton(page).click();
    const title = page.getByRole('textbox', { name: /^Title/ });
    await title.fill('');
    await title.press('ControlOrMeta+v');
    await expect(title).toHaveValue('Ask @niall about #brew now, black');
    const text = page.locator('[contenteditable=true]');
    await text.press('ControlOrMeta+a');
    await page.keyboard.press('ControlOrMeta+v');
    await expect(text.getByText('black')).not.toHaveCSS('-webkit-text-fill-color', 'rgb(0, 0, 0)');

    await publishButton(page).click();
    await expect(editButton(page)).toBeVisible();
    expect(post.form.text?.value).toBe(
      `<div class="pasted-cleaned">Ask <span class="fr-deletable fr-tribute">@niall</span> about #brew ${red}, ${black}</div>`,
    );
    await expect(page.getByRole('button', { name: '# brew' })).toBeVisible();
  });
});

base(
  'the first letters of a text wait for its editor, and go on at the caret',
  async ({ page, platform }) => {
    let loadEditor = () => {};
    const isWritten = new Promise<void>((resolve) => {
      loadEditor = resolve;
    });
    await page.route(/assets\/PenwickEditor/, (route) => isWritten.then(() => route.continue()));
    await openAs(page, platform, 'jun');
    await startPost(page, { room: 'Ideas', title: 'Tea' });
    const text = composer(page).getByRole('textbox', { name: 'Text', exact: true });
    await expect(text).toBeVisible();
    await titleInput(page).press('Tab');
    await page.keyboard.type('A & b\nc');
    await page.keyboard.press('ArrowLeft');
    loadEditor();
    await expect(textEditor(page)).toBeFocused();
    await page.keyboard.type('!');
    await expect(textEditor(page).locator('p')).toHaveText(['A & b', '!c']);
    // Past the tools.
    await titleInput(page).press('Tab');
    await expect(textEditor(page)).toBeFocused();
  },
);

base("the editor has the organisation's toolbar and colours", async ({ page, platform }) => {
  platform.control.editorSettings({
    allButtons: { only: { buttons: ['textColor', 'unknownButton', 'undo'], buttonsVisible: 3 } },
    mobileButtons: { left: ['textColor', 'unknownButton'], right: ['undo'] },
    customColors: ['#123456'],
  });
  const post = platform.control.colleague('jun').publishPost({ room: 'Ideas', title: 'Tea' });
  await openAs(page, platform, 'jun', `/home/posts/${post.id}`);
  await editButton(page).click();
  const tools = page.getByRole('toolbar').getByRole('button');
  await expect(tools).toHaveCount(2);
  await tools.first().click();
  await expect(page.getByRole('button', { name: /^#[\dA-F]{6}$/ })).toHaveAccessibleName('#123456');
});
