import { readFile } from 'node:fs/promises';
import type { Locator, Page } from '@playwright/test';
import { changeForm, composer, pick } from './composer';
import { button, menuLink } from './controls';
import { ADA, expireSession, JUN, openAs, profileButton, requestAs } from './members';
import { requestOf } from './operations';
import { expect, expectAccessible, test } from './test';

const ADAS = '/members/1/profile';
const JUNS = '/members/4/profile';

const tab = (scope: Page | Locator, name: string) => scope.getByRole('tab', { name, exact: true });

async function addCertificate(page: Page, name: string) {
  await page
    .getByRole('group', { name: 'Certificates' })
    .locator('input[type=file]')
    .setInputFiles({ name, mimeType: 'text/plain', buffer: Buffer.from('Passed') });
  await expect(button(page, `Options for ${name}`)).toBeVisible();
}

test('a member reads a colleague’s profile, follows her and exports the report', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', ADAS);
  await expect(page.getByRole('heading', { name: ADA })).toBeVisible();
  await expect(page.getByText('04/04/2011')).toBeVisible();
  await expect(page.getByText('Staff number')).toBeHidden();
  await expect(button(page, 'Edit')).toBeHidden();
  await expect(tab(page, 'Account')).toBeHidden();
  await expectAccessible(page);

  platform.control.fail('SubscribeToUser');
  await button(page, 'Follow').click();
  await expect(page.getByText('Your changes have been reverted.')).toBeVisible();
  const release = platform.control.hold('SubscribeToUser');
  await button(page, 'Follow').dblclick({ delay: 200 });
  await expect(button(page, 'Following')).toBeVisible();
  release();

  const download = page.waitForEvent('download');
  await button(page, 'Download profile report').click();
  const file = await download;
  expect(file.suggestedFilename()).toBe('Profile_Report.xlsx');
  expect(await readFile(await file.path(), 'latin1')).toMatch(/^PK.*xl\/worksheets\/sheet3\.xml/s);

  await button(page, /^All posts and comments by Ada/).click();
  await expect(page).toHaveURL(/\/search\?.*members=.*1/);
});

test('a save says which text it leaves out, also in the next session', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', JUNS);
  await button(page, 'Edit').click();
  await page.getByLabel('First name').fill('Junko');
  const story = page.locator('[contenteditable=true]');
  await story.fill('Long ago');
  await changeForm(page, platform, [], 1);
  await button(page, 'Save changes').click();
  const warning = page.getByText('no place for what you entered here: My story.');
  await expect(warning).toBeVisible();
  await expireSession(page, platform.control);
  await openAs(page, platform, 'jun', JUNS);
  await expect(warning).toBeVisible();
  await expect(story).toHaveText('Long ago');
  await button(page, 'Save changes').click();
  await expect(page.getByText('Junko Hoshino').first()).toBeVisible();
  await expect(story).toBeHidden();
});

test('edits survive other tabs and a refusal, and show once saved', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', JUNS);
  const firstName = page.getByLabel('First name');
  const story = page.locator('[contenteditable=true]');
  await button(page, 'Edit').click();
  await firstName.fill('Nobody');
  await story.fill('Never mind');
  await button(page, 'Cancel').click();

  await button(page, 'Edit').click();
  await expect(firstName).toHaveValue('Jun');
  await expect(story).toContainText('never left');
  await firstName.fill('Junko');
  await pick(page.getByRole('combobox', { name: 'Favourite teas' }), 'Assam');
  await tab(page, 'Notifications').click();
  await page.goBack();
  await expect(firstName).toHaveValue('Junko');
  await expect(page.getByText('Assam')).toBeVisible();
  await menuLink(page, 'Tasks').click();
  await expect(page.getByText('Leave without saving?')).toBeVisible();
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(firstName).toHaveValue('Junko');
  await addCertificate(page, 'kiln.txt');
  await expect(story).toBeVisible();
  await expectAccessible(page);

  platform.control.fail('UpdateUserProfile');
  await button(page, 'Save changes').click();
  await expect(page.getByText('That did not work.')).toBeVisible();
  await story.fill('Still here');
  await button(page, 'Save changes').click();
  await expect(firstName).toBeHidden();
  await expect(profileButton(page, 'Junko Hoshino').first()).toBeVisible();
  for (const text of ['Still here', /^101$/, 'kiln.txt'])
    await expect(page.getByText(text)).toBeVisible();
});

test('what an administrator changes in an open profile stays, or is replaced knowingly', async ({
  page,
  platform,
}) => {
  const save = button(page, 'Save changes');
  await openAs(page, platform, 'jun', JUNS);
  await button(page, 'Edit').click();
  for (const name of ['kiln.txt', 'ladder.txt']) await addCertificate(page, name);
  await save.click();
  await expect(save).toBeHidden();

  await button(page, 'Edit').click();
  await addCertificate(page, 'forklift.txt');
  await pick(page.getByRole('combobox', { name: 'When I am away, ask' }), 'Marisol');
  await page.getByLabel('Phone', { exact: true }).fill('4');
  const { getMemberProfile } = await requestAs(
    page,
    platform,
    'ada',
    '{ getMemberProfile(userId: 4) { customFormFields } }',
  );
  const { certificates } = JSON.parse(getMemberProfile.customFormFields);
  const change = `mutation ($input: UpdateUserProfileInput!) {
    updateUserProfile(input: $input) { id }
  }`;
  const customFormFields = {
    certificates: certificates.value.slice(1),
    stand_in: 'users-1,users-2',
    phone: '1',
    location: 'Attic',
  };
  await requestAs(page, platform, 'ada', change, { input: { userId: 4, customFormFields } });
  await save.click();
  await expect(page.getByText('This has been changed elsewhere in the meantime')).toBeVisible();
  await expect(page.getByLabel('Place of work')).toHaveValue('Attic');
  await save.click();
  await expect(save).toBeHidden();
  for (const text of ['Attic', /^4$/, '@marisol', '@tomasz', 'ladder.txt', 'forklift.txt'])
    await expect(page.getByText(text)).toBeVisible();
  await expect(page.getByText('kiln.txt')).toBeHidden();
});

test('the URL selects the tab', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', '/subscribed');
  await expect(page).toHaveURL(`${JUNS}#subscriptions`);
  await expect(tab(page, 'Subscriptions')).toHaveAttribute('aria-selected', 'true');
  await page.goto(`${JUNS}#mobile`);
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
});

test('an administrator sees restricted fields and manages badges', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/rooms/3/members');
  await page.locator('[data-member-row]').getByText(JUN).click();
  await expect(page.getByText('T-1004')).toBeVisible();
  await button(page, 'First aider').last().click();
  await expect(page.getByRole('group', { name: 'Badges' })).toBeInViewport();
  await expectAccessible(page);
  await button(page, /^Hide “First aider”/).click();
  await expect(button(page, /^Show “First aider”/)).toBeVisible();
  await button(page, /^Take back/).click();
  await expect(page.getByRole('group', { name: 'Badges' })).toBeHidden();

  await button(page, 'Award a badge').click();
  const dialog = page.getByRole('dialog');
  await pick(dialog.getByRole('combobox'), 'Ten years');
  await dialog.getByText('Show on the profile picture').click();
  await expect(dialog.getByRole('img', { name: 'Ten years', exact: true })).toBeVisible();
  await expectAccessible(page);
  platform.control.fail('AddBadgeToUser');
  await button(page, 'Save').click();
  await expect(page.getByText('That did not work.')).toBeVisible();
  await button(page, 'Save').click();
  await expect(dialog).toBeHidden();
  await expect(button(page, /^Hide “Ten years”/)).toBeVisible();
});

test('the dialog stays open across tabs, and hands over to the composer', async ({
  page,
  platform,
}) => {
  platform.control
    .colleague('jun')
    .publishPost({ room: 'Ideas', title: 'Hello', text: '<p>Hi</p>' });
  await openAs(page, platform, 'ada');
  await page.getByRole('link', { name: 'Hello unread' }).click();
  await button(page, JUN).last().click();
  const dialog = page.getByRole('dialog', { name: JUN });
  await tab(dialog, 'Notifications').click();
  await expect(page).toHaveURL(/#notifications$/);
  await tab(dialog, 'Profile').click();
  await tab(dialog, 'Events attended').click();
  await expectAccessible(page);
  await dialog.getByRole('button', { name: /^Send a private post/ }).click();
  await expect(dialog).toBeHidden();
  await expect(composer(page).getByText(JUN)).toBeVisible();
});

test('the dialog asks before it drops unsaved changes', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', JUNS);
  await button(page, 'Kwabena Asante').click();
  const profile = page.getByRole('dialog', { name: /Asante$/ });
  const question = page.getByRole('dialog', { name: 'Unsaved Content' });
  await button(profile, 'Edit').click();
  await profile.getByLabel('First name').fill('Kofi');
  await page.keyboard.press('Escape');
  await button(question, 'Cancel').click();

  // What is typed during a save stays to be saved; what was saved is no edit any more.
  const respond = platform.control.hold('UpdateUserProfile');
  await button(profile, 'Save changes').click();
  await profile.getByLabel('Last name').fill('Mensah');
  respond();
  await expect(page.getByRole('button', { name: /^Kofi/ }).first()).toBeAttached();
  await expect(profile.getByLabel('Last name')).toHaveValue('Mensah');
  await page.keyboard.press('Escape');
  await button(question, 'Confirm').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(JUNS);
});

test('a profile opened from another dialog uncovers the composer', async ({ page, platform }) => {
  await openAs(page, platform, 'jun', JUNS);
  const manager = (scope: Page | Locator) =>
    scope.getByRole('group', { name: 'Manager' }).getByRole('button');
  const dialogs = page.locator('[role=dialog]').filter({ hasText: 'All posts and comments' });
  await manager(page).click();
  await manager(dialogs).click();
  await expect(dialogs).toHaveCount(2);
  await button(page, /^Send a private post/)
    .last()
    .click();
  await expect(dialogs).toHaveCount(0);
  await expect(composer(page)).toBeVisible();
});

test('a closed dialog leaves the profile under it on its own tab', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', JUNS);
  const dialog = page.getByRole('dialog');
  const openManagersAccount = async () => {
    await button(page, 'Kwabena Asante').click();
    await tab(dialog, 'Account').click();
    await expect(page).toHaveURL(/#settings$/);
  };
  await openManagersAccount();
  await page.keyboard.press('Escape');
  await expect(page).toHaveURL(JUNS);

  await openManagersAccount();
  await tab(dialog, 'Profile').click();
  await dialog.getByRole('button', { name: /^All posts and comments/ }).click();
  await expect(page).toHaveURL(/\/search\?/);
});

test('only what has changed is sent, and a refused value is explained', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'jun', JUNS);
  await button(page, 'Edit').click();
  for (const name of ['First name', 'Last name']) await page.getByLabel(name).fill('');
  const save = requestOf(page, 'UpdateUserProfile');
  await button(page, 'Save changes').click();
  const { input } = (await save).postDataJSON().variables;
  expect(input).toEqual({ userId: 4, firstName: '', lastName: '' });
  await expect(page.getByRole('alert')).toContainText('A member needs a name');
});
