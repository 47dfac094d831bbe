import type { Page } from '@playwright/test';
import { JUN, openAs } from './members';
import { responseTo, routeOperation } from './operations';
import { expect, expectAccessible, test } from './test';

const GARDEN_JOBS = 4;
const WORKING_GROUP = '/rooms/19?page=tasks';

const rows = (page: Page) =>
  page.getByRole('article').filter({ has: page.locator('> [aria-haspopup=dialog]') });
const row = (page: Page, title: string) => rows(page).filter({ hasText: title });
const search = (page: Page) => page.getByRole('textbox', { name: 'Find tasks in this list' });
const show = (page: Page, view: string) =>
  page.getByRole('tab', { name: view, exact: true }).click();

async function choose(page: Page, label: string, option: string) {
  await page.getByRole('combobox', { name: label }).last().click();
  await page.getByRole('option', { name: option, exact: true }).click();
}

test('a task completed in its dialog moves to the completed ones', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/tasks');
  const gate = row(page, 'Mend the gate');
  await expect(gate).toContainText('0 of 3 completed');
  const form = { assigned_to: { value: 'users-4' } };
  const marisol = platform.control.colleague('marisol');
  const { id } = marisol.publishPost({ folderId: GARDEN_JOBS, title: 'Weed', form });
  await expect(row(page, 'Weed'), 'a new task joins the open list').toBeVisible();
  marisol.deletePost(id);
  await expect(row(page, 'Weed'), 'a deleted task leaves it').toBeHidden();
  await expectAccessible(page);
  await gate.getByRole('button').press('Enter');
  // The dialog is closed before the answer has reached the server.
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => (letThrough = resolve));
  await routeOperation(page, 'setViewerInput', async (route) => {
    await held;
    await route.continue();
  });
  await page.getByRole('dialog').getByText('Completed', { exact: true }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(gate).toBeVisible();
  letThrough();
  await expect(row(page, 'Cut new panes')).toContainText('not started');
  await expect(gate).toBeHidden();
  await expect(page.getByRole('listitem').and(page.locator(':focus'))).toBeVisible();

  await choose(page, 'Status', 'Completed');
  await expect(gate).toContainText('1 of 3 completed');
  await search(page).fill('greenhouse');
  await expect(rows(page)).toHaveCount(1);
  await page.getByRole('button', { name: 'Clear the search' }).click();
  await expect(search(page)).toHaveValue('');
  await expect(gate).toBeVisible();
});

test('a manager pages, filters and mails their team', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/tasks');
  const tanks = row(page, 'Count the rainwater tanks');
  await expect(tanks).toContainText('0 of 3');
  await show(page, 'My team by task');
  await expect(tanks).toContainText('0 of 2');
  await page.getByRole('checkbox', { name: 'Only show my team’s progress' }).press('Space');
  await expect(tanks).toContainText('0 of 3');
  await page.getByRole('checkbox', { name: 'Only show my team’s progress' }).press('Space');
  await expect(tanks).toContainText('0 of 2');
  await show(page, 'Assigned to me');
  await expect(tanks, 'not the team’s figures').toContainText('0 of 3');

  await show(page, 'My team by member');
  const members = page.getByRole('button', { name: /^(Show|Hide) tasks/ });
  await expect(members).toHaveCount(30);
  await page.getByRole('button', { name: 'Load more members' }).click();
  await expect(members.nth(30)).toBeVisible();
  await page.getByRole('button', { name: 'Filter by profile' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('button', { name: /^Add/ }).click();
  await dialog.getByRole('textbox').fill('jun');
  await dialog.getByRole('button', { name: 'Confirm' }).click();
  await expect(members).toHaveCount(1);
  await expect(page.getByRole('button', { name: `Send a private post to ${JUN}` })).toBeVisible();
  await members.press('Enter');
  await expect(row(page, 'Measure the greenhouse')).toContainText('done');
  await expectAccessible(page);
  await members.press('Enter');
  const reloaded = responseTo(page, 'GetTasksAssignedToUser');
  await members.press('Enter');
  await reloaded;

  await page.getByRole('button', { name: 'Download' }).click();
  await dialog.getByRole('textbox').press('Enter');
  await expect.poll(() => platform.control.mails.at(-1)?.csv).toContain('gutters & downpipes');
});

test('a room’s page survives a failure, filters its tasks and follows new ones', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  platform.control.fail('GetRoomTaskDashboard');
  await openAs(page, platform, 'jun', WORKING_GROUP);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('No task matches')).toBeHidden();
  await retry.click();
  await expect(row(page, 'Cut new panes')).toBeVisible();
  await expect(row(page, 'Order gutters')).toBeHidden();

  await show(page, 'All');
  await choose(page, 'Folder', 'Chores');
  await expect(page.getByText('Tasks completed: 3 of 7 (43%)')).toBeVisible();
  await expectAccessible(page);
  await search(page).fill('gutters & down');
  await expect(rows(page)).toHaveText([/Order gutters & downpipes/]);
  await search(page).fill('mortar');
  await expect(page.getByText('No task matches')).toBeVisible();

  const chosen = page.getByRole('combobox', { name: 'Folder' }).last().locator('+ input');
  const folderId = Number(await chosen.inputValue());
  const publish = (title: string, dueDate = 0) => {
    const form = { due_date: { value: dueDate } };
    platform.control.colleague('niall').publishPost({ folderId, title, form });
  };
  publish('Mix mortar');
  await expect(rows(page)).toHaveText([/Mix mortar/]);

  for (let bed = 1; bed <= 70; bed++) publish(`Dig bed ${bed}`);
  await search(page).fill('dig');
  for (const count of [30, 60]) {
    await expect(rows(page)).toHaveCount(count);
    await page.getByRole('button', { name: 'Load more tasks' }).click();
  }
  await expect(rows(page)).toHaveCount(70);
  // Like Safari, which lets rows that are added above the others move them.
  await page.addStyleTag({ content: '* { overflow-anchor: none !important }' });
  await page.evaluate(() => {
    CSS.supports = () => false;
  });
  await rows(page).last().scrollIntoViewIfNeeded();
  const name = await rows(page).nth(67).getByRole('button').innerText();
  const read = page.getByRole('button', { name, exact: true });
  const place = await read.boundingBox();
  publish('Dig the first bed', 1);
  await expect(rows(page), 'the list keeps its length').toHaveCount(71);
  expect(await read.boundingBox(), 'and the reader their place').toEqual(place);
});
