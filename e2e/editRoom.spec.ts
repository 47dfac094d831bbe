import type { Page } from '@playwright/test';
import { button, pressRoomOption } from './controls';
import { expireSession, openAs } from './members';
import { responseTo } from './operations';
import { folderNames, pickPicture, picture, roomName } from './roomForm';
import { expect, expectAccessible, loseAnswer, test } from './test';

/** Marisol owns it, and is no administrator. */
const ROOM = '/rooms/2';
const SAVED = 'The room has been saved.';

async function openEditor(page: Page) {
  await button(page, 'Edit room').first().click();
  await expect(roomName(page)).toBeVisible();
}

async function savedRoom(page: Page) {
  const response = responseTo(page, 'EditRoom');
  await button(page, 'Save').click();
  return (await (await response).json()).data.editRoom;
}

test('an owner edits a room in place', async ({ page, platform }) => {
  const loaded = responseTo(page, 'GetRoom');
  await openAs(page, platform, 'marisol', ROOM);
  const stored = (await (await loaded).json()).data.getRoom;
  await openEditor(page);
  await expect(page).toHaveURL(`${ROOM}/details`);
  await expect(page.getByRole('textbox', { name: 'Description' })).toBeVisible();
  await expect(page.getByText('Administrator options')).toBeHidden();
  await expectAccessible(page);
  expect(await savedRoom(page), 'saving without edits changes nothing').toEqual(stored);
  await expect(page.getByText(SAVED)).toBeVisible();

  await openEditor(page);
  await roomName(page).fill('Discarded');
  const otherRoom = page.getByRole('treeitem', { name: /Lakeside news/ }).first();
  await otherRoom.click();
  await expect(page.getByText('Leave without saving?')).toBeVisible();
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(roomName(page)).toHaveValue('Discarded');
  await button(page, 'Cancel').click();
  await expect(button(page, 'Edit room').first()).toBeFocused();
  await openEditor(page);
  await expect(roomName(page)).toHaveValue('Upper gardens');

  await pressRoomOption(page, 'Add a folder');
  await expect(button(page, 'Save')).toBeHidden();
  await expect(folderNames(page).first()).toBeFocused();
  const unnamed = page.getByText('once this folder has a name');
  await expect(unnamed).toBeHidden();
  await page.keyboard.press('Tab');
  await expect(unnamed).toBeInViewport();
  await folderNames(page).first().fill('Seeds');
  await page.getByRole('tab', { name: 'Private' }).click();
  await page.getByRole('checkbox', { name: 'Archive inactive posts' }).check();
  await page.getByRole('spinbutton').fill('30');
  await page.getByRole('combobox', { name: 'First post list' }).click();
  await page.getByRole('option', { name: 'My open tasks' }).click();
  // Saved before the debounce has reported it.
  await roomName(page).fill('High gardens');
  expect(await savedRoom(page)).toMatchObject({ name: 'High gardens', isPrivate: true });
  await expect(page.getByRole('treeitem', { name: /High gardens/ }).first()).toBeVisible();

  await page.reload();
  await openEditor(page);
  await expect(folderNames(page).last()).toHaveValue('Seeds');
  await expect(page.getByRole('spinbutton')).toHaveValue('30');
  await expect(page.getByRole('combobox', { name: 'First post list' })).toHaveText('My open tasks');

  await otherRoom.click();
  await expect(page).toHaveURL(/\/rooms\/1\b(?!\/details)/);
  await expect(button(page, 'Cancel')).toBeHidden();
});

test('what is typed while the text editor loads goes on there, at the caret', async ({
  page,
  platform,
}) => {
  const load = platform.control.hold('GetPenwickSettings');
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  const description = page.getByRole('textbox', { name: 'Description' });
  await description.pressSequentially(' Ask Jun');
  await page.keyboard.press('ArrowLeft');
  load();
  await expect(description).toHaveText(/gate open\. Ask Jun$/);
  await page.keyboard.type('!');
  await expect(description).toHaveText(/Ask Ju!n$/);
});

test('the browser’s Back leaves the editor, and asks first if there are edits', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await page.goBack();
  await expect(roomName(page)).toBeHidden();
  await expect(page).toHaveURL(ROOM);

  await openEditor(page);
  await roomName(page).fill('Discarded');
  await page.keyboard.press('Tab');
  await page.goBack();
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(roomName(page)).toHaveValue('Discarded');
  await page.goBack();
  await button(page.getByRole('dialog'), 'Confirm').click();
  await expect(page).toHaveURL(ROOM);
  await openEditor(page);
  await expect(roomName(page)).toHaveValue('Upper gardens');
});

test('edits survive a folder deletion, a refused save and a failed upload', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/status of 422|ERR_FAILED/);
  const { control } = platform;
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await roomName(page).fill('High gardens');
  await pickPicture(page, 'Choose a cover', { ...picture, buffer: Buffer.from('Damaged') });
  await expect(page.getByText('This picture could not be loaded.')).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await pickPicture(page, 'Choose a cover');
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill('Seeds');

  await loseAnswer(page, 'DeleteFolder');
  await page.getByRole('group', { name: 'Jobs' }).getByRole('button', { name: 'Remove' }).click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('The folder has been deleted.')).toBeVisible();
  await expect(folderNames(page)).toHaveCount(2);

  control.fail('EditRoom', { message: 'Not today' });
  await button(page, 'Save').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(roomName(page)).toHaveValue('High gardens');

  control.fail('POST /loops/2.json', { status: 422, message: 'Too many pixels' });
  await button(page, 'Save').click();
  await expect(page.getByText('Too many pixels')).toBeVisible();
  await expect(page.getByText(SAVED)).toBeHidden();

  const { folders } = await savedRoom(page);
  expect(folders).toMatchObject([{ name: 'Daily notes' }, { name: 'Seeds' }]);
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(control.calls('POST /loops/2.json')).toHaveLength(2);
});

test('a colleague’s changes survive a save, whether or not an event announced them', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/GetRoom|500/);
  const room = platform.control.room('Upper gardens');
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await folderNames(page).first().fill('Diary');
  room.name = 'High gardens';
  platform.control.dropSockets();
  await expect(roomName(page)).toHaveValue('High gardens');

  await roomName(page).fill('Tall gardens');
  room.name = 'Steep gardens';
  await button(page, 'Save').click();
  await expect(page.getByText('This has been changed elsewhere in the meantime')).toBeVisible();

  room.isPrivate = true;
  // Without the newest version, a save would undo that.
  platform.control.fail('GetRoom');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  expect(platform.control.calls('EditRoom')).toHaveLength(0);
  expect(await savedRoom(page)).toMatchObject({
    name: 'Tall gardens',
    isPrivate: true,
    folders: [{ name: 'Diary' }, { name: 'Jobs' }],
  });
});

test('an edit that was cancelled without an answer has no part in the next room’s', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  await openAs(page, platform, 'ada', ROOM);
  await openEditor(page);
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill('Seeds');
  const restore = await loseAnswer(page, 'EditRoom', 'GetRoom');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await restore();
  await button(page, 'Cancel').click();

  await page
    .getByRole('treeitem', { name: /Lakeside news/ })
    .first()
    .click();
  await expect(page).toHaveURL(/\/rooms\/1\b/);
  await openEditor(page);
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill('Plans');
  await savedRoom(page);
  await expect(page.getByText(SAVED)).toBeVisible();
});

test('a new folder that is removed after a lost answer is not kept without a word', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/Failed to load resource/);
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill('Seeds');
  const restore = await loseAnswer(page, 'EditRoom', 'GetRoom');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toBeVisible();
  const remove = page.getByRole('group', { name: 'Seeds' }).getByRole('button', { name: 'Remove' });
  await remove.click();
  await restore();
  await button(page, 'Save').click();
  await expect(page.getByText('“Seeds” had already been saved')).toBeVisible();
  await remove.click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('The folder has been deleted.')).toBeVisible();
  const { folders } = await savedRoom(page);
  expect(folders).toMatchObject([{ name: 'Daily notes' }, { name: 'Jobs' }]);
});

test('an edit goes on in the next session, on top of a colleague’s changes', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await folderNames(page).first().fill('Diary');
  await pickPicture(page, 'Choose a cover');
  await roomName(page).fill('High gardens');
  await expireSession(page, platform.control);
  platform.control.room('Upper gardens').isPrivate = true;

  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await expect(roomName(page)).toHaveValue('High gardens');
  expect(await savedRoom(page)).toMatchObject({
    name: 'High gardens',
    isPrivate: true,
    folders: [{ name: 'Diary' }, { name: 'Jobs' }],
  });
  // The picture was on its way from this device only.
  expect(platform.control.calls('POST /loops/2.json')).toEqual([]);
});

test('the editor and the tabs open at their top, and the focus is never dropped', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', `${ROOM}/details`);
  const options = page.getByRole('region', { name: 'Options' });
  await options.getByRole('button', { name: 'Edit room' }).press('Enter');
  await expect(button(page, 'Choose an icon')).toBeInViewport();
  await pressRoomOption(page, 'Add a folder');
  await folderNames(page).first().fill(' ');
  await button(page, 'Remove').first().focus();
  await expect(button(page, 'Save')).toBeHidden();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('region', { name: 'Add or remove folders' })).toBeFocused();
  await button(page, 'Cancel').press('Enter');
  await expect(button(page, 'Edit room').last()).toBeFocused();

  await button(page, 'Edit: Room owners').press('Enter');
  await expect(page.getByRole('region', { name: 'Add members' })).toBeFocused();
  await button(page, 'Cancel').first().press('Enter');
  await page.locator('[data-member-row]').last().scrollIntoViewIfNeeded();
  await page.getByRole('tab', { name: 'Settings' }).click();
  await expect(page.getByRole('region', { name: 'Pages' })).toBeInViewport({ ratio: 1 });
});

test('a toast makes way for the buttons of a dialog, and returns', async ({ page, platform }) => {
  await page.setViewportSize({ width: 400, height: 350 });
  await openAs(page, platform, 'marisol', `${ROOM}/details`);
  await button(page, 'Edit room').last().press('Enter');
  await roomName(page).fill('Tall gardens');
  // The toast comes below the focused field, where a dialog has its buttons.
  await roomName(page).evaluate((field) => field.scrollIntoView());
  platform.control.room('Upper gardens').name = 'Steep gardens';
  platform.control.dropSockets();
  // It stays for as long as the pointer rests on it.
  const notice = page.getByText('This has been changed elsewhere in the meantime');
  await notice.hover();
  const place = async () => Number((await notice.boundingBox())?.y);
  await button(page, 'Remove').first().press('Enter');
  await expect(button(page, 'Confirm')).toBeVisible();
  const placeInDialog = await place();
  await button(page, 'Cancel').last().press('Enter');
  await expect.poll(place).toBeLessThan(placeInDialog);
  await button(page, 'Remove').first().press('Enter');
  await button(page, 'Confirm').click();
  await expect(page.getByText('The folder has been deleted.')).toBeVisible();
});

test('uploaded and designed icons replace each other, and a reset applies at once', async ({
  page,
  platform,
}) => {
  const { control } = platform;
  await openAs(page, platform, 'marisol', ROOM);
  await openEditor(page);
  await button(page, 'Choose an icon').click();
  await pickPicture(page, 'Upload a picture');
  await expect(button(page, 'Upload a picture')).toBeHidden();
  await button(page, 'Save').click();
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(control.calls('POST /loops/2.json')).toHaveLength(1);
  expect(control.calls('SetSvgRoomIcon')).toEqual([]);

  await openEditor(page);
  await button(page, 'Choose an icon').click();
  await button(page, 'Design an icon').click();
  await page.getByRole('dialog').getByLabel('Search for icon by name').fill('star');
  await page.getByRole('dialog').getByRole('option').first().click();
  await button(page, 'Done').click();
  await button(page, 'Save').click();
  await expect(roomName(page)).toBeHidden();
  expect(control.calls('SetSvgRoomIcon')).toHaveLength(1);

  await openEditor(page);
  await button(page, 'Reset icon').click();
  control.fail('ResetRoomIcon', { message: 'Not today' });
  await button(page, 'Confirm').click();
  await expect(page.getByRole('dialog')).toContainText('Not today');
  await button(page, 'Confirm').click();
  await expect(button(page, 'Reset icon')).toBeDisabled();
  await button(page, 'Reset cover').click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Reset cover')).toBeDisabled();
  // Both are stored, so there is nothing to ask about.
  await page
    .getByRole('treeitem', { name: /Lakeside news/ })
    .first()
    .click();
  await expect(page).toHaveURL(/\/rooms\/1\b/);
  await page.goto(ROOM);
  await openEditor(page);
  await expect(button(page, 'Reset icon')).toBeDisabled();
  await expect(button(page, 'Reset cover')).toBeDisabled();
});

test('a pencil opens the editor at its section, where a new folder’s form can be picked', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'marisol', `${ROOM}/details`);
  await page
    .getByRole('region', { name: 'Folders' })
    .getByRole('button', { name: /^Edit/ })
    .click();
  await expect(button(page, 'Add a folder')).toBeInViewport();
  // Until the forms have loaded, the Tab key would pass it by.
  await expect(button(page, 'Add a folder')).toBeEnabled();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  const forms = page.getByRole('combobox', { name: 'Form' });
  await expect(forms.last()).toBeDisabled();
  const field = forms.first().locator('..');
  const form = await field.innerText();
  await forms.first().click();
  await page.keyboard.press('Backspace');
  await expect(field).not.toHaveText(form);
  await page.keyboard.press('Tab');
  await expect(field).toHaveText(form);
  await forms.first().click();
  await page.keyboard.press('Backspace');
  await page.keyboard.type('event');
  await expect(page.getByRole('option')).toHaveText(['Events', 'Non RSVP Events']);
  await page.getByRole('option').first().click();
  await page.getByRole('combobox', { name: 'First post list' }).click();
  await expect(page.getByRole('option', { name: 'Upcoming events' })).toBeVisible();
});

test('text that is still pending when the room changes stays out of the next room', async ({
  page,
  platform,
}) => {
  await page.clock.install();
  await openAs(page, platform, 'ada', '/rooms/1');
  await expect(page.getByRole('heading', { name: 'Lakeside news' })).toBeVisible();
  await page
    .getByRole('treeitem', { name: /Upper gardens/ })
    .first()
    .click();
  await expect(page.getByRole('heading', { name: 'Upper gardens' })).toBeVisible();
  await openEditor(page);
  // Back leaves the field without a blur, and the stopped clock keeps the debounce waiting.
  await page.clock.pauseAt(Date.now() + 60_000);
  await roomName(page).fill('Meant for the gardens');
  await page.evaluate(() => history.go(-2));
  await page.clock.resume();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Confirm').click();
  await expect(roomName(page)).toBeHidden();
  await openEditor(page);
  await expect(roomName(page)).toHaveValue('Lakeside news');
});
