import type { Page } from '@playwright/test';
import { button } from './controls';
import { openAs, requestAs } from './members';
import { valuesOf } from './operations';
import { expect, expectAccessible, test } from './test';

const GROUPS = '/membermanagement#group-management';

const dialogOf = (page: Page) => page.getByRole('dialog').first();

async function choose(page: Page, field: string, option: string | RegExp) {
  await dialogOf(page).getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: option }).click();
}

test('a group is created from rules, keeps them when reopened, and is renamed', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/CreateGroup|GraphQL|500/);
  await openAs(page, platform, 'tomasz', GROUPS);
  await button(page, 'Create group').click();
  const dialog = dialogOf(page);
  const name = dialog.getByRole('textbox', { name: 'Name of the group' });
  const save = button(dialog, 'Save group');
  await expect(name).toBeFocused();
  await name.fill('Trained drivers');
  await expect(save).toBeVisible();

  await choose(page, 'What type of group is this?', 'User attributes');
  await expect(save).toBeHidden();
  await button(dialog, 'Add attribute').click();
  await choose(page, 'Profile field', 'Job title (job_title)');
  await dialog.getByRole('textbox', { name: 'Text to look for' }).fill('driver');
  await button(dialog, 'Add attribute').click();
  const course = dialog.getByRole('group', { name: 'User attributes 2' });
  await expect(course.getByRole('radio').first()).toBeFocused();
  await course.getByRole('radio', { name: 'Completed course' }).check();
  await course.getByRole('combobox', { name: 'Completed course' }).fill('start');
  await page.getByRole('option', { name: 'New here? Start here' }).click();
  await expectAccessible(page);

  platform.control.fail('CreateGroup');
  await save.click();
  await expect(dialog.getByRole('alert')).toBeVisible();
  await expect(name).toHaveValue('Trained drivers');
  await save.click();
  await expect(page.getByText('The group has been saved')).toBeVisible();
  await expect(dialog).toBeHidden();

  await page.getByRole('button', { name: /^Trained drivers/ }).click();
  await button(page, 'Edit group details').click();
  await expect(dialog.getByRole('combobox', { name: 'Profile field' })).toHaveText(/Job title/);
  await expect(course).toContainText('New here? Start here');
  await name.fill('Van drivers');
  // Without a blur, as when a phone's button is tapped.
  await save.dispatchEvent('click');
  await expect(page.getByRole('button', { name: /^Van drivers/ })).toBeVisible();
  const [created] = platform.control.calls('CreateGroup');
  const [updated] = platform.control.calls('UpdateGroup');
  const { userAttributes } = valuesOf(updated?.variables).input;
  expect(userAttributes).toEqual(valuesOf(created?.variables).input.userAttributes);
  expect(userAttributes).toMatchObject([
    { name: 'job_title', value: 'driver' },
    { name: 'training', value: expect.stringMatching(/^\d+$/) },
  ]);
});

test('a group whose course is gone keeps its rule and can be renamed', async ({
  page,
  platform,
}) => {
  const { id } = platform.control.room('New here? Start here');
  const userAttributes = [{ name: 'training', value: String(id) }];
  const input = { name: 'Newcomers of May', type: 'userAttributes', userAttributes };
  const create = 'mutation ($input: CreateGroupInput!) { createGroup(input: $input) { id } }';
  await requestAs(page, platform, 'ada', create, { input });
  await requestAs(page, platform, 'ada', `mutation { deleteRoom(roomId: ${id}) { id } }`);
  await openAs(page, platform, 'ada', GROUPS);
  await page.getByRole('button', { name: /^Newcomers of May/ }).click();
  await button(page, 'Edit group details').click();
  const dialog = dialogOf(page);
  await dialog.getByRole('textbox', { name: 'Name of the group' }).fill('Newcomers of spring');
  await button(dialog, 'Save group').click();
  await expect(page.getByRole('button', { name: /^Newcomers of spring/ })).toBeVisible();
  const [updated] = platform.control.calls('UpdateGroup');
  expect(valuesOf(updated?.variables).input).toMatchObject({ userAttributes });
});

test('the plugins of a group are listed and filtered, and a failed list says so', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/GetGroupPlugins|GraphQL|500/);
  await openAs(page, platform, 'tomasz', GROUPS);
  await page.getByRole('textbox', { name: 'Find a group' }).fill('planners');
  const cards = page.getByRole('button', { name: /ID:/ });
  await expect(cards).toHaveCount(1);
  await cards.click();
  platform.control.fail('GetGroupPlugins');
  await button(page, 'View plugins').click();
  const dialog = dialogOf(page);
  await button(dialog, 'Try again').click();
  await expect(dialog.getByText('Translate posts')).toBeVisible();
  await expectAccessible(page);

  await dialog.getByRole('textbox', { name: 'Filter' }).fill('nothing like it');
  await expect(dialog.getByText('No plugins found')).toBeVisible();
  await button(dialog, 'Close').click();
  await expect(dialog).toBeHidden();
});
