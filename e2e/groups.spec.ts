import type { Locator, Page } from '@playwright/test';
import type { Platform } from '../platform/server';
import { button, confirm, menuLink, tab } from './controls';
import { expireSession, JUN, openAs, requestAs } from './members';
import { expect, expectAccessible, test } from './test';

const CHANGED = 'The group has been changed';

const toast = (page: Page, text: string | RegExp) =>
  page.getByRole('alert').or(page.getByRole('status')).filter({ hasText: text });

/** Filters the groups by name and opens the actions of the one that is left. */
async function openGroup(page: Page, platform: Platform, name: string) {
  await openAs(page, platform, 'ada', '/membermanagement#group-management');
  await page.getByRole('textbox', { name: 'Find a group' }).fill(name);
  const groups = page.getByRole('button', { name: /\(ID:/ });
  // Pressed while the list still shows them all, so that it changes with the press.
  await groups.filter({ hasText: name }).click();
  await expect(groups).toHaveText([new RegExp(name)]);
  await expect(groups).toHaveAttribute('aria-expanded', 'true');
}

async function pick(scope: Page | Locator, field: string, name: string) {
  const picker = scope.getByRole('combobox', { name: field, exact: true });
  await picker.fill(name);
  await picker.page().getByRole('option', { name }).first().click();
}

test('a member who is added to a group sees its room, and loses it on removal', async ({
  page,
  platform,
  browser,
}) => {
  const jun = await browser.newPage({ baseURL: platform.url });
  await openAs(jun, platform, 'jun');
  await expect(menuLink(jun, 'Lakeside news')).toBeVisible();
  await expect(menuLink(jun, 'Dispatch')).toBeHidden();

  await openGroup(page, platform, 'Dispatch');
  await button(page, 'View and change members').click();
  const dialog = page.getByRole('dialog', { name: 'Members' });
  await button(dialog, 'Add members').click();
  await pick(dialog, 'Add members', JUN);
  await expectAccessible(page);
  await button(dialog, 'Add to the group').click();
  await expect(menuLink(jun, 'Dispatch')).toBeVisible();
  await expect(dialog.getByText('7 members')).toBeVisible();

  await button(dialog, `Remove ${JUN}`).click();
  await confirm(page);
  await expect(menuLink(jun, 'Dispatch')).toBeHidden();
  await expect(dialog.getByText('6 members')).toBeVisible();
  await expect(dialog.getByRole('listitem').and(page.locator(':focus'))).toBeVisible();

  await pick(dialog, 'Add members', JUN);
  await pick(dialog, 'Add members', 'Greta');
  await button(dialog, 'Add to the group').click();
  await expect(dialog.getByRole('listitem').filter({ hasText: 'Greta' })).toBeVisible();
  await expect(dialog.getByText('8 members')).toBeVisible();

  // A colleague removes somebody too.
  const { getGroups } = await requestAs(
    page,
    platform,
    'tomasz',
    '{ getGroups(input: { searchValue: "Dispatch" }) { groups { id } } }',
  );
  await requestAs(
    page,
    platform,
    'tomasz',
    'mutation ($input: GroupInput!) { removeUserFromGroup(input: $input) { id } }',
    { input: { userId: 4, groupId: getGroups.groups[0].id } },
  );
  await expect(dialog.getByText('7 members')).toBeVisible();
  await jun.close();
});

test('changes of members are announced only once the server has made them', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/UserToGroup|UserFromGroup|GetGroupMembers|GraphQL|500/);
  platform.control.fail('GetGroupMembers');
  await openGroup(page, platform, 'Dispatch');
  await button(page, 'View and change members').click();
  const dialog = page.getByRole('dialog', { name: 'Members' });
  await expect(dialog.getByText('No members found')).toBeHidden();
  await button(dialog, 'Try again').click();
  await expect(dialog.getByText('6 members')).toBeVisible();

  platform.control.fail('RemoveUserFromGroup');
  await button(dialog, 'Remove Bo Li').click();
  await confirm(page);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(toast(page, CHANGED)).toBeHidden();

  await button(dialog, 'Add members').click();
  await pick(dialog, 'Add members', JUN);
  platform.control.fail('AddUserToGroup');
  const release = platform.control.hold('AddUserToGroup');
  await button(dialog, 'Add to the group').dblclick();
  await expect(dialog.getByText('7 members')).toBeVisible();
  release();
  await expect(dialog.getByText('6 members')).toBeVisible();
  await expect(toast(page, CHANGED)).toBeHidden();
  expect(platform.control.calls('AddUserToGroup')).toHaveLength(1);

  await button(dialog, 'Add to the group').click();
  await expect(toast(page, CHANGED)).toBeVisible();
  await expect(button(dialog, 'Add to the group')).toBeHidden();
});

test('rooms are linked as owner, and a refused link keeps its rooms', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/RoomsToGroup|RoomFromGroup|GraphQL|500/);
  await openGroup(page, platform, 'Dispatch');
  await button(page, 'View and change rooms').click();
  const dialog = page.getByRole('dialog', { name: 'Rooms' });
  await button(dialog, 'Add rooms').click();
  await dialog.getByRole('tab', { name: 'Owner' }).click();
  await pick(dialog, 'Add rooms', 'Glassworks');
  await pick(dialog, 'Add rooms', 'Town shop');
  platform.control.fail('AddRoomsToGroup');
  await button(dialog, 'Link to group').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(dialog, 'Link to group').click();
  await expect(toast(page, CHANGED)).toBeVisible();

  const rooms = dialog.getByRole('group', { name: 'Rooms' });
  await expect(rooms).toHaveText(/DispatchMember.*GlassworksOwner.*Town shopOwner/);
  await expectAccessible(page);

  platform.control.fail('RemoveRoomFromGroup');
  await button(dialog, 'Remove Glassworks').click();
  await confirm(page);
  const question = page.getByRole('dialog', { name: 'Please confirm' });
  await expect(question.getByRole('alert')).toBeVisible();
  await confirm(page);
  await expect(question).toBeHidden();
  await expect(rooms).toHaveText(/DispatchMember.*Town shopOwner/);
});

test('what is picked for a group is asked about, and outlasts the session', async ({
  page,
  platform,
}) => {
  const openRooms = async () => {
    await openGroup(page, platform, 'Dispatch');
    await button(page, 'View and change rooms').click();
    return page.getByRole('dialog', { name: 'Rooms' });
  };
  const dialog = await openRooms();
  await button(dialog, 'Add rooms').click();
  await dialog.getByRole('tab', { name: 'Owner' }).click();
  await pick(dialog, 'Add rooms', 'Glassworks');
  await button(dialog, 'Close').last().click();
  await button(page.getByRole('dialog', { name: 'Unsaved Content' }), 'Cancel').click();
  await expireSession(page, platform.control);

  await openRooms();
  await expect(dialog.getByRole('tab', { name: 'Owner', selected: true })).toBeVisible();
  await button(dialog, 'Link to group').click();
  await expect(toast(page, CHANGED)).toBeVisible();
  await expect(button(dialog, 'Link to group')).toBeHidden();
  expect(platform.control.calls('AddRoomsToGroup')[0]?.variables).toMatchObject({
    input: { roomIds: [platform.control.room('Glassworks').id], roomOwners: true },
  });
});

test('a colleague’s new group appears at once, is reported and deleted', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/DeleteGroup|GetGroupReport|GraphQL|500/);
  await openAs(page, platform, 'ada', '/membermanagement#group-management');
  const group = page.getByRole('button', { name: /^Beekeepers/ });
  await expect(page.getByRole('button', { name: /\(ID:34\)/ })).toBeVisible();
  platform.control.colleague('tomasz').createGroup('Beekeepers');
  await expect(group).toBeVisible();
  await tab(page, 'Invite').click();
  await expect(group).toBeHidden();
  platform.control.colleague('tomasz').createGroup('Astronomers');
  await tab(page, 'Groups').click();
  await expect(page.getByRole('button', { name: /^Astronomers/ })).toBeVisible();
  await page.getByRole('button', { name: 'More actions' }).nth(1).press('Enter');
  await page.keyboard.press('Tab');
  await expect(button(page, 'E-mail group data')).toBeFocused();
  await expectAccessible(page);

  platform.control.fail('GetGroupReport');
  for (const reports of [0, 1, 2]) {
    await button(page, 'E-mail group data').click();
    await confirm(page);
    if (reports === 0) await expect(page.getByRole('alert')).toBeVisible();
    await expect.poll(() => platform.control.mails.length).toBe(reports);
  }

  platform.control.fail('DeleteGroup');
  await button(page, 'Delete group').click();
  await confirm(page);
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await confirm(page);
  await expect(toast(page, CHANGED)).toBeVisible();
  await expect(group).toBeHidden();
  // The list has the focus, which a row's removal must not drop.
  await expect(page.locator(':focus')).toContainText('(ID:34)');
});

test('the list is filtered, sorted and reindexed, and leads to a group’s sync', async ({
  page,
  platform,
}) => {
  await openAs(page, platform, 'ada', '/membermanagement#group-management');
  await page.getByRole('switch', { name: 'Show more filters' }).click();
  await page.getByRole('checkbox', { name: 'All' }).uncheck();
  await expect(page.getByText('No groups found')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Sync' }).check();
  await page.getByRole('combobox', { name: 'Sort by' }).click();
  await page.getByRole('option', { name: 'Name ascending' }).click();
  await expect(page.getByRole('button', { name: /\(ID:/ })).toHaveText([
    /First aiders/,
    /Office staff/,
  ]);

  await page.getByRole('heading', { name: 'Groups', level: 2 }).click({ button: 'right' });
  await confirm(page);
  await expect.poll(() => platform.control.calls('ReindexGroups').length).toBe(1);

  await page.getByRole('button', { name: /First aiders/ }).click();
  await button(page, 'Run sync').click();
  await button(page, 'Take me there').click();
  await expect(page).toHaveURL('/membermanagement?syncSettingId=1#external-sync');
  await expect(page.getByRole('dialog', { name: 'Run sync' })).toBeHidden();
});

test('groups are linked to a room in its tab, and unlinked again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(/RoomToGroups|RoomFromGroup|GraphQL|500/);
  await openAs(page, platform, 'ada', '/membermanagement#room-to-group');
  await pick(page, 'Choose a room to see its groups', 'Glassworks');
  const groups = page.getByText(/\(ID:\d+\)/);
  await expect(groups).toHaveText([/^Glassworks/]);

  await page.getByRole('tab', { name: 'Owner' }).click();
  await pick(page, 'Groups', 'Harbour shop');
  await pick(page, 'Groups', 'Route planners');
  platform.control.fail('AddRoomToGroups');
  await button(page, 'Link to group').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Link to group').click();
  await expect(groups).toHaveText([/^Glassworks/, /^Harbour shop/, /^Route planners/]);
  await expect(page.getByText('Owner', { exact: true })).toHaveCount(3);
  await expectAccessible(page);

  platform.control.fail('RemoveRoomFromGroup');
  await button(page, 'Remove Harbour shop').click();
  await confirm(page);
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await confirm(page);
  await expect(groups).toHaveText([/^Glassworks/, /^Route planners/]);
});
