import type { Page } from '@playwright/test';
import { button, pressRoomOption } from './controls';
import { expireSession, openAs, requestAs } from './members';
import { requestOf, responseTo, valuesOf } from './operations';
import { folderNames, pickPicture, roomName } from './roomForm';
import { expect, expectAccessible, loseAnswer, test } from './test';

const wizard = (page: Page) => page.getByRole('dialog', { name: 'Create room' });
const step = (page: Page, name: string) => wizard(page).getByRole('region', { name });

async function openWizard(page: Page) {
  await button(page, 'Create room').first().press('Enter');
  await expect(wizard(page)).toBeVisible();
}

async function continueTo(page: Page, ...names: string[]) {
  for (const name of names) {
    await button(page, 'Continue').press('Enter');
    await expect(step(page, name)).toBeFocused();
  }
}

async function pickPerson(page: Page, picker: string, name: string) {
  await wizard(page).getByRole('combobox', { name: picker }).fill(name.slice(0, 4));
  await page
    .getByRole('option', { name: new RegExp(name) })
    .first()
    .click();
}

async function save(page: Page) {
  const sent = responseTo(page, 'CreateRoom');
  await button(page, 'Save').dblclick();
  const response = await sent;
  const { input } = valuesOf(response.request().postDataJSON().variables);
  return { input, room: (await response.json()).data.createRoom };
}

test('a member creates a room from a template, step by step', async ({ page, platform }) => {
  test.slow();
  await openAs(page, platform, 'marisol');
  await openWizard(page);
  await expect(page.getByRole('button', { name: /^Discussion/ })).toBeVisible();
  await expect(button(page, 'Continue')).toBeHidden();
  await page.getByRole('button', { name: /^Document Library/ }).click();
  await page.getByRole('button', { name: /^Event Scheduling/ }).press('Space');
  await expect(button(page, 'Details')).toBeDisabled();
  await expectAccessible(page);

  await continueTo(page, 'Details');
  await expect(button(page, 'Continue')).toBeHidden();
  await roomName(page).fill('Tastings');
  await expectAccessible(page);

  await continueTo(page, 'Folders');
  await button(page, 'Add a folder').click();
  await expect(folderNames(page).nth(1)).toBeFocused();
  await expect(folderNames(page).nth(1)).toHaveValue('');
  await expect(button(page, 'Continue')).toBeHidden();
  await folderNames(page).nth(1).fill('Visits');
  await expectAccessible(page);

  await continueTo(page, 'Settings');
  await expect(page.getByText('Administrator options')).toBeHidden();
  await expectAccessible(page);
  await button(page, 'Templates').click();
  // Picking the same template again keeps the edited folders.
  await page.getByRole('button', { name: /^Event Scheduling/ }).click();
  await continueTo(page, 'Details', 'Folders', 'Settings', 'Invite');

  await pickPerson(page, 'Members', 'Tomasz Bielak');
  await pickPerson(page, 'Owners', 'Tomasz Bielak');
  await wizard(page).getByRole('combobox', { name: 'Members' }).fill('guest@tea.example');
  await expectAccessible(page);
  const { input, room } = await save(page);
  expect(input).toMatchObject({
    visibility: 'private',
    defaultPostListOption: 'upcomingEvents',
    defaultDashboardOption: 'events',
    options: { subscribeAllMembers: true, wiki: false },
    owners: [{ label: expect.stringContaining('Marisol') }, { label: 'Tomasz Bielak' }],
    members: [{ label: 'guest@tea.example' }],
  });
  expect(input.createdFromCategory).not.toBe('');
  expect(room.folders).toMatchObject([{ name: 'Calendar' }, { name: 'Visits' }]);
  await expect(wizard(page)).toBeHidden();
  await expect(page).toHaveURL(new RegExp(`/rooms/${room.id}\\b`));
  await expect(page.getByRole('treeitem', { name: /Tastings/ }).first()).toBeVisible();
  expect(platform.control.calls('CreateRoom')).toHaveLength(1);
});

test('failures are shown, and only a created room ends the wizard', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 422/);
  const { control } = platform;
  await openAs(page, platform, 'marisol');
  control.fail('GetRoomTemplates', { message: 'No templates' });
  await openWizard(page);
  await button(page, 'Try again').click();
  await page.getByRole('button', { name: /^Discussion/ }).click();
  await continueTo(page, 'Details');
  await roomName(page).fill('Tastings');
  await pickPicture(page, 'Choose a cover');
  await button(page, 'Choose an icon').click();
  await pickPicture(page, 'Upload a picture');
  await expect(button(page, 'Upload a picture')).toBeHidden();
  await continueTo(page, 'Folders', 'Settings', 'Invite');

  control.fail('CreateRoom', { message: 'Not today' });
  await button(page, 'Save').click();
  await expect(page.getByText('Not today')).toBeVisible();

  const uploads: string[] = [];
  await page.route('**/loops/*.json', (route) => {
    uploads.push(route.request().url());
    return uploads.length === 1 ? route.fulfill({ status: 422 }) : route.continue();
  });
  const { room } = await save(page);
  await expect(page.getByText('The cover picture could not be uploaded.')).toBeVisible();
  await expect(page).toHaveURL(new RegExp(`/rooms/${room.id}\\b`));
  await expect(wizard(page)).toBeHidden();
  expect(room.name).toBe('Tastings');
  expect(uploads, 'the icon is uploaded all the same').toHaveLength(2);
});

test('nobody who cancels while a room is created is taken to it', async ({ page, platform }) => {
  await openAs(page, platform, 'marisol');
  await openWizard(page);
  await page.getByRole('button', { name: /^Discussion/ }).click();
  await continueTo(page, 'Details');
  await roomName(page).fill('Tastings');
  await continueTo(page, 'Folders', 'Settings', 'Invite');
  const release = platform.control.hold('CreateRoom');
  const sent = requestOf(page, 'CreateRoom');
  const saved = save(page);
  await sent;
  await button(page, 'Cancel').click();
  await expect(wizard(page)).toBeHidden();
  release();
  await saved;
  await expect(page.getByText('Tastings has been created')).toBeVisible();
  await expect(page).not.toHaveURL(/rooms/);
});

test('a room that was created without an answer gets what was changed since', async ({
  page,
  platform,
  expectedErrors,
}) => {
  test.slow();
  expectedErrors.push(/Failed to load resource/);
  const { control } = platform;
  await openAs(page, platform, 'marisol');
  await openWizard(page);
  await page.getByRole('button', { name: /^Event Scheduling/ }).click();
  await continueTo(page, 'Details');
  await roomName(page).fill('Tastings');
  await continueTo(page, 'Folders');
  for (const name of ['Talks', 'Trips']) {
    await button(page, 'Add a folder').click();
    await folderNames(page).last().fill(name);
  }
  await continueTo(page, 'Settings', 'Invite');
  const invite = async (address: string) => {
    await wizard(page).getByRole('combobox', { name: 'Members' }).fill(address);
    await page.keyboard.press('Enter');
  };
  await invite('kim@else.example');
  await pickPerson(page, 'Members', 'Jun Hoshino');
  await pickPerson(page, 'Owners', 'Tomasz Bielak');
  const restore = await loseAnswer(page, 'CreateRoom', 'GetRooms');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await restore();
  // Meanwhile, the room is in use.
  const { id, memberIds, ownerIds } = control.room('Tastings');
  control.colleague('jun').publishPost({ room: 'Tastings', title: 'First cup' });
  const add = `mutation { addMembersToRoom(input: { roomId: ${id}, userIds: [5] }) { id } }`;
  await requestAs(page, platform, 'ada', add);
  // That colleague goes by a name that looks like one of the invited addresses.
  const rename = `mutation { updateUserProfile(input: { userId: 5, firstName: "kim@else.example", lastName: "" }) { id } }`;
  await requestAs(page, platform, 'ada', rename);

  await invite('lee@else.example');
  await pickPerson(page, 'Members', 'Tomasz Bielak');
  for (const name of ['kim@else.example', 'Jun Hoshino'])
    await wizard(page).getByRole('button', { name }).click();
  await button(wizard(page), 'Folders').click();
  for (const name of ['Calendar', 'Trips'])
    await page.getByRole('group', { name }).getByRole('button', { name: 'Remove' }).click();
  await folderNames(page).fill('Visits');
  await continueTo(page, 'Settings', 'Invite');
  await button(page, 'Save').press('Enter');
  await expect(page.getByText('The first version was saved.')).toBeVisible();
  await button(page, 'Save').press('Enter');
  const question = page.getByRole('dialog', { name: 'Warning: Calendar' });
  await button(question, 'Confirm').click();
  await expect(page).toHaveURL(`/rooms/${id}`);
  expect(control.calls('CreateRoom')).toHaveLength(1);
  expect([...memberIds]).toEqual([3, 2, 5, expect.any(Number)]);
  expect([...ownerIds]).toEqual([3]);
  const { getRoom } = await requestAs(
    page,
    platform,
    'marisol',
    `{ getRoom(roomId: ${id}) { folders { name } } }`,
  );
  expect(getRoom.folders).toEqual([{ name: 'Visits' }]);
});

test('an unfinished room goes on in the next session, and spares an open form', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol');
  await openWizard(page);
  await page.getByRole('button', { name: /^Event Scheduling/ }).click();
  await continueTo(page, 'Details');
  await roomName(page).fill('Tastings');
  await continueTo(page, 'Folders');
  await folderNames(page).first().fill('Visits');
  await expireSession(page, platform.control);

  await openAs(page, platform, 'marisol', '/members/3/profile');
  await button(page, 'Edit').click();
  await page.getByLabel('First name').fill('Mari');
  await openWizard(page);
  await continueTo(page, 'Details', 'Folders', 'Settings', 'Invite');
  const { input } = await save(page);
  expect(input).toMatchObject({ name: 'Tastings', folders: [{ name: 'Visits' }] });
  expect(input.owners).toHaveLength(1);
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await expect(page.getByLabel('First name')).toHaveValue('Mari');
});

test('a copy starts on its details and keeps its folders and icon', async ({ page, platform }) => {
  await openAs(page, platform, 'ada', '/rooms/2/details');
  await pressRoomOption(page, 'Copy this room');
  await button(page, 'Cancel').click();
  await expect(roomName(page)).toHaveValue('Upper gardens [Clone]');
  await expect(page.getByRole('tab', { name: 'Public', selected: true })).toBeVisible();
  await button(page, 'Back').click();
  await page.getByRole('button', { name: /^Help Desk/ }).click();
  await continueTo(page, 'Details', 'Folders', 'Settings');
  await expect(page.getByText('Administrator options')).toBeVisible();
  // The second click lands on Save, and must not skip the last step.
  await button(page, 'Continue').dblclick();
  await pickPerson(page, 'Members', 'Tomasz Bielak');

  const { input, room } = await save(page);
  expect(input).toMatchObject({
    createdFromCategory: '',
    owners: [{ id: 'user-1', __typename: 'SearchEntity' }],
  });
  expect(room.folders).toMatchObject([{ name: 'Daily notes' }, { name: 'Jobs' }]);
  await expect(page).toHaveURL(new RegExp(`/rooms/${room.id}\\b`));
  await expect(wizard(page)).toBeHidden();
  expect(platform.control.calls('SetSvgRoomIcon')).toHaveLength(1);
});
