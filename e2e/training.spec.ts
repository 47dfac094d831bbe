import type { Page } from '@playwright/test';
import { tab } from './controls';
import { JUN, openAs } from './members';
import { expect, expectAccessible, test } from './test';

const TEA_SCHOOL = '/rooms/12?page=training';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const lessonRows = (page: Page) => button(page, /^(Show|Hide) lessons/);
const courseRows = (page: Page) => page.getByTitle('View lessons');

test('an owner scrolls, filters by profile and mails the list, which follows new lessons', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'layla', TEA_SCHOOL);
  await expect(lessonRows(page)).toHaveCount(30);
  await expectAccessible(page);
  await lessonRows(page).last().scrollIntoViewIfNeeded();
  await page.mouse.move(1000, 500);
  await page.mouse.wheel(0, 9000);
  await expect(lessonRows(page).nth(30)).toBeAttached();

  const dialog = page.getByRole('dialog', { name: 'Filter by profile' });
  await button(page, 'Filter by profile').press('Enter');
  await button(page, 'Add a filter').press('Enter');
  await page.keyboard.type('nobody');
  await dialog.getByRole('combobox').click();
  await page.getByRole('option', { name: 'Last name' }).click();
  const lastName = dialog.getByRole('textbox', { name: 'Last name' });
  await expect(lastName).toBeFocused();
  await expect(lastName).toHaveValue('');
  await button(page, 'Add a filter').click();
  await expectAccessible(page);
  // Closing doesn't wait for the debounce.
  await lastName.fill('hoshino');
  await button(page, 'Confirm').click();
  await expect(lessonRows(page)).toHaveCount(1);

  platform.control
    .colleague('layla')
    .publishPost({ room: 'The tea school', title: 'Salt &amp; ice' });
  await expect(page.getByText(/of 4 lessons completed/)).toBeVisible();
  await lessonRows(page).press('Enter');
  await expect(page.getByText('04 - Salt & ice')).toBeVisible();

  await button(page, 'Filter by profile').click();
  await expect(lastName).toHaveValue('hoshino');
  await button(page, 'Remove the filter “Last name”').click();
  await expect(button(page, 'Add a filter')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(lessonRows(page)).toHaveCount(30);

  await button(page, 'E-mail a CSV report').click();
  await page.getByRole('dialog').getByRole('textbox').press('Enter');
  await expect.poll(() => platform.control.mails.at(-1)?.csv).toContain(JUN);
});

test('a learner finishes a course, and the administrator sees it', async ({ page, platform }) => {
  const search = page.getByRole('main').getByRole('textbox', { name: 'Search' });
  await openAs(page, platform, 'zeynep', '/mytraining');
  await expect(courseRows(page)).toHaveCount(2);
  const layla = platform.control.colleague('layla');
  const { id } = layla.publishPost({ room: 'The tea school', title: 'Salt' });
  await expect(page.getByText('of 4 lessons'), 'a new lesson counts').toHaveCount(2);
  layla.deletePost(id);
  await expect(page.getByText('of 3 lessons'), 'a deleted one does not').toBeVisible();
  await expectAccessible(page);
  await search.fill('new here');
  await expect(courseRows(page)).toHaveCount(1);
  await expect(courseRows(page)).toContainText('3 of 4 lessons');
  await courseRows(page).getByRole('link').press('Enter');
  await page.getByText('Your first pot').click();
  const course = page.getByTitle('scormIframe').contentFrame();
  await course.getByRole('button', { name: 'Finish the course' }).click();
  await expect(course.getByText('You have finished this course.')).toBeVisible();
  await expect(page.getByRole('checkbox', { checked: true })).toBeVisible();
  await page.getByRole('treeitem', { name: 'My training' }).click();
  await tab(page, 'Complete').click();
  await expect(courseRows(page).filter({ hasText: 'New here?' })).toContainText('4 of 4 lessons');

  await page.evaluate(() => sessionStorage.clear());
  await page.evaluate(() => localStorage.clear());
  await openAs(page, platform, 'ada', '/training');
  await expect(courseRows(page)).toHaveCount(2);
  await expect(button(page, 'Filter by profile')).toBeHidden();
  await tab(page, 'Learners').click();
  await search.fill('zeynep');
  await expect(button(page, 'Show courses')).toHaveCount(1);
  await button(page, 'Show courses').click();
  await lessonRows(page).first().click();
  const lesson = page.locator('li', { hasText: '03 - Your first pot' });
  await expect(lesson.getByRole('img', { name: 'Done' })).toBeVisible();
  await expectAccessible(page);
});

test('failed queries show neither zeros nor "no results", and can be tried again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/./);
  platform.control.fail('GetMyTrainingProgress');
  platform.control.fail('GetMyTrainingPaginated');
  await openAs(page, platform, 'jun', '/mytraining');
  await expect(button(page, 'Try again')).toHaveCount(2);
  await expect(page.getByText(/Overall progress|No results found/)).toHaveCount(0);
  await button(page, 'Try again').last().click();
  await expect(courseRows(page)).toHaveCount(2);
  await button(page, 'Try again').click();
  await expect(page.getByText(/of 2 courses completed/)).toBeVisible();

  await page.goto('/training');
  await expect(page.getByText('You don’t have permission for this.')).toHaveCount(1);
  await expect(tab(page, 'Learners')).toHaveCount(0);
});
