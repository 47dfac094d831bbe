/*
 * Runs account mutations against an in-process platform and checks both the refusals and what the
 * allowed ones leave in the store. Each test starts its own inProcess(), sends requests under the
 * username of the acting member, and reads or prepares members, sessions, rooms and mails directly
 * through store. Members are addressed by id in the mutations: ada is 1, tomasz 2, marisol 3 and
 * jun 4. Tests that need an unusual starting point, such as a second super administrator, write it
 * to the store instead of going through a mutation.
 */
import { expect, test } from 'vitest';
import { foundMember } from '../guards';
import { inProcess } from '../inProcess';
import { newRoom } from '../store/rooms';

/** Ada (1) is a super administrator, Tomasz (2) administers the app, Marisol (3) a team. 6 is support. */
test.each([
  ['jun', 'addNewEmail(input: { userId: 3, email: "a@b.example" }) { id }'],
  ['jun', 'resetUserPassword(input: { userId: 3, password: "long enough" })'],
  ['jun', 'deleteUser(userId: 3) { id }'],
  ['jun', 'validateUserEmailAddress(emailId: 51)'],
  ['marisol', 'resetUserPassword(input: { userId: 2, password: "long enough" })'],
  ['marisol', 'addNewEmail(input: { userId: 2, email: "a@b.example" }) { id }'],
  [
    'marisol',
    'sendUserInvites(input: { inviteUsers: [{ email: "a@b.example", accountRole: app }], roomIds: [], groupIds: [] })',
  ],
  ['tomasz', 'disableUser(userId: 1) { id }'],
  ['tomasz', 'setUserAdminLevel(input: { userId: 2, adminLevel: super }) { id }'],
  [
    'tomasz',
    'copyUserPermissions(input: { fromUserId: 1, toUserId: 2, accountRole: super, groupIds: [], rooms: [] })',
  ],
  ['ada', 'setUserAsExternal(userId: 1) { id }'],
  ['ada', 'resetUserPassword(input: { userId: 6, password: "long enough" })'],
  ['ada', 'addNewEmail(input: { userId: 6, email: "a@b.example" }) { id }'],
])('%s may not %s', async (username, field) => {
  // Matching the code and not just any rejection keeps a row from passing for another reason, such
  // as a password that is too short, which fails with BAD_USER_INPUT.
  await expect(inProcess().request(username, `mutation { ${field} }`)).rejects.toMatchObject({
    extensions: { code: 'FORBIDDEN' },
  });
});

test('disabling a member ends their sessions, also those as somebody else', async () => {
  const { request, store } = inProcess();
  const own = store.sessions.start(2);
  // Passing Tomasz's own session ties this one to it: he is signed in as member 3 here, so ending
  // it takes more than looking for sessions of member 2.
  const acting = store.sessions.start(3, own);
  await request('ada', 'mutation { disableUser(userId: 2) { id } }');
  expect([own, acting].filter((session) => store.sessions.isLive(session))).toEqual([]);
});

test('the last super administrator cannot go, not even by their own choice', async () => {
  const { request, store } = inProcess();
  // Ada is member 1, so both operations aim at her own account.
  const leave = (operation: string) =>
    request('ada', `mutation { ${operation}(userId: 1) { id } }`);
  for (const operation of ['disableUser', 'deleteUser']) {
    await expect(leave(operation)).rejects.toMatchObject({
      message: 'An organisation needs a super administrator',
    });
  }
  // The refusal must come before any change. deleteUser clears the password after disabling the
  // account, so an error from the disabling step has to leave the password in place too.
  expect(foundMember(store, 1)).toMatchObject({ disabled: false, password: expect.anything() });
  // With Tomasz as a second super administrator the very same request goes through, which shows
  // that the number of them was the obstacle and not that Ada acts on herself.
  foundMember(store, 2).adminLevel = 'super';
  await leave('disableUser');
  expect(foundMember(store, 1).disabled).toBe(true);
});

test('a demoted administrator stops acting as somebody else', async () => {
  const { request, store } = inProcess();
  const own = store.sessions.start(2);
  const acting = store.sessions.start(3, own);
  await request(
    'ada',
    'mutation { setUserAdminLevel(input: { userId: 2, adminLevel: none }) { id } }',
  );
  // Unlike disabling, a demotion leaves the member signed in as themselves. Only the session in
  // which Tomasz acts as member 3 ends.
  expect([own, acting].filter((session) => store.sessions.isLive(session))).toEqual([own]);
});

test("an invited member gets a link and their group's rooms, and loses those with the group", async () => {
  const { request, store } = inProcess();
  const groupId = store.groups.find(({ name }) => name === 'Dispatch')?.id;
  const room = store.rooms.find(({ name }) => name === 'Dispatch');
  // Adding somebody's address without verifying it must not capture their invitation.
  await request(
    'marisol',
    'mutation { addNewEmail(input: { userId: 3, email: "n@b.example" }) { id } }',
  );
  // No room is named here, so any room that Nia ends up in must come from the group.
  await request(
    'ada',
    `mutation { sendUserInvites(input: {
      inviteUsers: [{ email: "n@b.example", firstName: "Nia" }], roomIds: [], groupIds: [${groupId}]
    }) }`,
  );
  // Finding a member called Nia shows that the invitation made a new account, although Marisol's
  // account already lists the same address.
  const id = store.members.find(({ displayName }) => displayName === 'Nia')?.id ?? 0;
  // Other mails may have gone out before, so this takes the newest one that carries a link.
  expect(store.mails.findLast(({ values }) => values.link)?.values.link).toContain('pw_token');
  expect(room?.memberIds.has(id)).toBe(true);

  await request(
    'ada',
    `mutation { removeUserFromGroup(input: { userId: ${id}, groupId: ${groupId} }) { id } }`,
  );
  // Membership that came with the group has to end with it, without a separate request for the
  // room.
  expect(room?.memberIds.has(id)).toBe(false);
});

test("an invited member's tag is free, and gives them no rights", async () => {
  const { request, store } = inProcess();
  const names = ['jun', 'appSupport', 'nia.o+tea'];
  const inviteUsers = names.map((name) => ({ email: `${name}@else.example` }));
  await request(
    'ada',
    'mutation ($input: SendUserInvitesInput!) { sendUserInvites(input: $input) }',
    { input: { inviteUsers, roomIds: [], groupIds: [] } },
  );
  const newcomers = store.members.filter(({ username }) => username.endsWith('@else.example'));
  // The tag comes from the part of the address before the @. "jun" and "appSupport" get a 2
  // appended, while "nia.o+tea" just loses its plus sign.
  expect(newcomers.map(({ alias }) => alias)).toEqual(['jun2', 'appSupport2', 'nia.otea']);
});

test('anybody invites into what they have, and gives no rights that they lack', async () => {
  const { colleague, request, store } = inProcess();
  const group = (name: string) => store.groups.find((one) => one.name === name)?.id;
  // Jun is member 4. Owning this room is what lets him invite into it further down.
  const room = store.rooms.add(newRoom({ name: 'Night shift', ownerIds: new Set([4]) }));
  const secret = store.rooms.add(newRoom({ name: 'Secret', isPrivate: true }));
  const circle = colleague('ada').createGroup('Closed circle');
  // The circle opens a private room to its members. Jun belongs to the circle, yet inviting
  // somebody into it would hand out access to that room, so it is among the refused cases below.
  circle.roomRoles.set(secret.id, 'member');
  foundMember(store, 4).groupIds.push(circle.id);
  // The fields in more are spread last and replace the defaults, so a case that brings its own
  // inviteUsers ignores the email parameter.
  const invite = (more: object, email = 'kim@else.example') =>
    request('jun', 'mutation ($input: SendUserInvitesInput!) { sendUserInvites(input: $input) }', {
      input: { inviteUsers: [{ email }], roomIds: [], groupIds: [], ...more },
    });

  // Each case adds one thing that Jun may not give to an otherwise acceptable invitation: a role,
  // a room, or one of three groups.
  for (const refused of [
    { inviteUsers: [{ email: 'kim@else.example', accountRole: 'team' }] },
    { roomIds: [store.rooms.find(({ name }) => name === 'Lakeside news')?.id] },
    { groupIds: [group('Dispatch')] },
    { groupIds: [group('All members')] },
    { groupIds: [group('Closed circle')] },
  ]) {
    await expect(invite(refused)).rejects.toMatchObject({ extensions: { code: 'FORBIDDEN' } });
  }
  // Refusals must happen before anything is sent, so five failed attempts leave no mail behind.
  expect(store.mails).toEqual([]);

  const access = { roomIds: [room.id], groupIds: [group('Glassworks')] };
  await invite(access);
  const kim = store.members.find(({ username }) => username === 'kim@else.example');
  expect(room.memberIds.has(kim?.id ?? 0)).toBe(true);

  const marisol = foundMember(store, 3);
  // foundMember returns the live object that the invitation changes. Without a copy, the
  // comparison below would set the object against itself.
  const before = structuredClone(marisol);
  await invite(access, 'marisol@tarn-thistle.example');
  // Inviting an address that already has an account extends that account: the group is appended,
  // and every other field stays as it was.
  expect(marisol).toEqual({ ...before, groupIds: [...before.groupIds, group('Glassworks')] });
});

test('what a guest invites is another guest', async () => {
  const { request, store } = inProcess();
  const guest = foundMember(store, 4);
  // The flag is set directly in the store, so Jun counts as a guest from here on without an
  // administrator's request.
  guest.external = true;
  await request(
    'jun',
    'mutation { sendUserInvites(input: { inviteUsers: [{ email: "kim@else.example" }], roomIds: [], groupIds: [] }) }',
  );
  const kim = store.members.find(({ username }) => username === 'kim@else.example');
  // The external flag passes from the inviter to the newcomer, and no group is added by default.
  expect(kim).toMatchObject({ external: true, groupIds: [] });
});

test('copied permissions are added, and those of a group end with it', async () => {
  const { request, store } = inProcess();
  const copyTo = (toUserId: number, more = {}) =>
    request(
      'ada',
      'mutation ($input: CopyUserPermissionsInput!) { copyUserPermissions(input: $input) }',
      {
        input: { fromUserId: 3, toUserId, accountRole: 'team', groupIds: [], rooms: [], ...more },
      },
    );
  const targets = [1, 2, 4];
  for (const id of targets) await copyTo(id);
  // The role "team" only ever raises a level. Ada stays super and Tomasz stays app, while Jun, who
  // ranked below it, becomes a team administrator.
  expect(targets.map((id) => store.members.get(id)?.adminLevel)).toEqual(['super', 'app', 'team']);

  const isNamed = ({ name }: { name: string }) => name === 'Dispatch';
  const [groupId, room] = [store.groups.find(isNamed)?.id, store.rooms.find(isNamed)];
  // The room is requested both by itself and through the group. The group already grants the
  // member role, so no separate membership may be recorded.
  await copyTo(4, { groupIds: [groupId], rooms: [{ id: room?.id }] });
  expect(room?.memberIds.has(4)).toBe(true);
  await request(
    'ada',
    `mutation { removeUserFromGroup(input: { userId: 4, groupId: ${groupId} }) { id } }`,
  );
  // Had the room been given separately as well, Jun would still be in it after leaving the group.
  expect(room?.memberIds.has(4)).toBe(false);
});
