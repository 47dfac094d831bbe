import type { Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { composer, publish, publishButton, startPost, titleInput } from './composer';
import { button, pasteText } from './controls';
import { JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const SEARCH = 'SearchWithPagination';

/** The visibility dialog has two pickers for members and groups. */
async function openPickers(page: Page, platform: Platform) {
  await openAs(page, platform, 'ada');
  await page.getByRole('button', { name: 'Choose what members see' }).click();
  await page.getByRole('button', { name: /nav-add-post$/ }).click();
}

/** Types a word as phones' keyboards do: it stays open, and each letter replaces all of it. */
async function compose(page: Page, word: string) {
  const keyboard = await page.context().newCDPSession(page);
  for (let length = 1; length <= word.length; length++) {
    await keyboard.send('Input.imeSetComposition', {
      text: word.slice(0, length),
      selectionStart: length,
      selectionEnd: length,
    });
  }
  await keyboard.send('Input.insertText', { text: word });
}

test('two pickers search and page without disturbing each other', async ({ page, platform }) => {
  await openPickers(page, platform);
  const first = page.getByRole('combobox', { name: 'Hide this element for:' });
  const second = page.getByRole('combobox', { name: 'except for:' });
  const options = page.getByRole('option');

  await second.fill('hoshino');
  await expect(options).toHaveText([JUN]);
  const before = platform.control.calls(SEARCH).length;

  await first.click();
  await expect(options).toHaveCount(20);
  await options.last().scrollIntoViewIfNeeded();
  await page.getByRole('listbox').hover();
  await page.mouse.wheel(0, 200);
  await expect(options.nth(20)).toBeAttached();
  await expectAccessible(page);
  await expect(second).toHaveValue('hoshino');
  expect(JSON.stringify(platform.control.calls(SEARCH).slice(before))).not.toContain('hoshino');
});

test('the phone dialog shows a late response, takes composed words, and picks go to its own field', async ({
  page,
  platform,
}) => {
  await openPickers(page, platform);
  await page.setViewportSize({ width: 400, height: 850 });
  const release = platform.control.hold(SEARCH);
  await page.getByRole('button', { name: 'Hide this element for:' }).click();
  const options = page.getByRole('option');
  await expect(options).toHaveText(['Searching...']);
  release();
  await expect(options).toHaveCount(20);

  await compose(page, 'hoshino');
  await expect(options).toHaveText([JUN]);
  await options.click();
  // Each takes a line of the field, and the list moves down.
  for (const name of ['kwabena', 'greta', 'thandi', 'niall']) {
    await page.getByRole('dialog').last().getByRole('combobox').fill(name);
    await options.first().click();
  }
  const done = page.getByRole('button', { name: 'Done' });
  await page.getByRole('dialog').last().getByRole('combobox').press('ArrowDown');
  const { y = 0, height = 0 } = (await page.getByRole('listbox').boundingBox()) ?? {};
  expect((await done.boundingBox())?.y).toBeGreaterThan(y + height);
  await done.click();
  await expect(page.getByRole('button', { name: `Hide this element for: ${JUN}` })).toBeVisible();
  await expect(page.getByRole('button', { name: 'except for:', exact: true })).toBeVisible();
});

/** As if another tab were shown for a moment. */
const lookAway = (page: Page) =>
  page.evaluate(() => {
    for (const value of [true, false]) {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('an address that still stands in "To" is sent to, and half a name asked about', async ({
  page,
  platform: { control },
  platform,
}) => {
  await openAs(page, platform, 'jun');
  await page.getByRole('button', { name: 'New post' }).click();
  await page.getByRole('tab', { name: 'Private' }).click();
  await titleInput(page).fill('Tea');
  const to = composer(page).getByRole('combobox', { name: 'To' });
  await to.fill('Ada O');
  await publishButton(page).click();
  await expect(composer(page).getByText('Choose somebody from the list for “Ada O”')).toBeVisible();
  await expect(to).toBeFocused();

  await to.fill('');
  await pasteText(to, 'Nobody');
  await publishButton(page).click();
  await expect(composer(page).getByText('from the list for “Nobody”, or remove it')).toBeVisible();
  await to.press('Backspace');

  // The chip is long enough to move the button that is being pressed.
  await to.fill('marisol@tarn-thistle.example; thandi@tarn-thistle.exam');
  await lookAway(page);
  await to.press('End');
  await to.pressSequentially('ple');
  await publishButton(page).click();
  await expect(page).toHaveURL(/private_posts/);
  expect(control.calls('PublishPrivatePost')).toMatchObject([
    {
      variables: {
        input: { recipientEmails: ['marisol@tarn-thistle.example', 'thandi@tarn-thistle.example'] },
      },
    },
  ]);
});

test('pasted people are assigned, and text that stands for nobody is marked', async ({
  page,
  platform: { control },
  platform,
}) => {
  await openAs(page, platform, 'ada');
  await startPost(page, { room: 'Upper gardens', folder: 'Jobs', title: 'Kettle' });
  const assigned = composer(page).getByRole('combobox', { name: 'Assigned to' });
  const release = control.hold(SEARCH);
  await pasteText(assigned, 'marisol@tarn-thistle.example, Jun Hoshino,night shift');
  await publishButton(page).click();
  await expect(composer(page).getByText('hasn’t been looked up yet')).toBeVisible();
  release();
  await expect(assigned).toHaveAccessibleDescription(
    'Marisol Ibarra, Jun Hoshino, night shift (No clear match)',
  );
  await expectAccessible(page);
  await publish(page);

  await button(page, 'Edit').click();
  const edited = page.getByRole('main').getByRole('combobox', { name: 'Assigned to' });
  await expect(edited).toHaveAccessibleDescription('@marisol, @jun, night shift (No clear match)');
});
