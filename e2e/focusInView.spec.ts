import type { Locator, Page } from '@playwright/test';
import { button } from './controls';
import { openAs } from './members';
import { expect, test } from './test';

/** What a key reaches in so many presses, with a mark on what lies behind something else. */
async function reached(page: Page, key: string, count: number) {
  const names: string[] = [];
  for (let presses = 0; presses < count; presses++) {
    await page.keyboard.press(key);
    const name = await page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      const control = document.activeElement;
      if (!control || control === document.body) return '';
      const { left, top, width, height } = control.getBoundingClientRect();
      const seen = document.elementFromPoint(left + width / 2, top + height / 2);
      const isSeen = control.contains(seen) || seen?.contains(control);
      return `${isSeen ? '' : 'covered: '}${control.ariaLabel || control.textContent || control.id}`;
    });
    names.push(name);
  }
  return names;
}

/** Repeated, since the code that follows the focus loads after the screen. */
const expectUncovered = (page: Page, start: Locator, key: string) =>
  expect(async () => {
    await start.focus();
    const controls = await reached(page, key, 8);
    expect(controls.filter((name) => name.startsWith('covered'))).toEqual([]);
  }).toPass();

test('no bar covers what Tab reaches, at either end of a pane', async ({ page, platform }) => {
  const { control } = platform;
  // A desktop window at 400 % zoom.
  await page.setViewportSize({ width: 320, height: 256 });
  await openAs(page, platform, 'ada', '/forms/10');
  await page.getByLabel('Form name').fill('Brew');
  await expect(button(page, 'Save')).toBeVisible();
  await expectUncovered(page, page.getByLabel('Form name'), 'Tab');

  const jun = control.colleague('jun');
  const post = jun.publishPost({ room: 'Ideas', title: 'Tea', text: '<p>Mint</p>' });
  await page.setViewportSize({ width: 1300, height: 420 });
  await openAs(page, platform, 'ada', `/home/posts/${post.id}`);
  await button(page, 'Edit').click();
  await page.getByRole('textbox', { name: 'Title' }).fill('Green tea');
  jun.deletePost(post.id);
  await expect(page.getByText('This post has been deleted.')).toBeVisible();
  await expectUncovered(page, button(page, 'New post').last(), 'Shift+Tab');
});
