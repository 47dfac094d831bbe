/*
 * Drives group mutations as particular members and checks the outcome in the store, in rooms and
 * plugins, and in published events. The attribute group tests create a group from rules, alter
 * profiles or attendance, and advance the clock before reading who has moved. Each test builds its
 * own platform, so what it changes in the store doesn't reach the next one.
 */
import { expect, test } from 'vitest';
import { idOf } from '../demo/rooms';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { membersOfGroup } from '../store/groups';

function platformWithGroups() {
  const platform = inProcess();
  const { store, request } = platform;
  const groupNamed = (name: string) =>
    found(
      store.groups.find((group) => group.name === name),
      name,
    );
  // Creates the group through the API as Ada, so the rules take the same path as real input, but
  // returns the stored record, whose later changes the tests can follow.
  const create = async (rules: [name: string, value: string][]) => {
    const userAttributes = rules.map(([name, value]) => ({ name, value }));
    const { id } = await request(
      'ada',
      'mutation ($input: CreateGroupInput!) { createGroup(input: $input) { id } }',
      { input: { type: 'userAttributes', name: 'Chosen', userAttributes } },
    );
    return found(store.groups.get(id), 'Group');
  };
  // Comparisons with toEqual depend on order, so expected names must be listed in the order that
  // membersOfGroup yields.
  const namesIn = (group: ReturnType<typeof groupNamed>) =>
    membersOfGroup(store, group).map(({ username }) => username);
  return { ...platform, groupNamed, create, namesIn };
}

test('a member has to satisfy every complete rule of an attribute group', async () => {
  const { create, namesIn, store } = platformWithGroups();
  const course = store.rooms.find(({ name }) => name === 'New here? Start here');
  const event = store.posts.find(({ title }) => title.startsWith('Blind tasting'));
  const eventId = event?.id ?? 0;
  // Jun has only answered and Rasmus has only been checked in. The event rule below must select
  // both, as either one is enough to belong to the group.
  store.answers.set(eventId, new Map([[idOf('jun'), 'Attending']]));
  store.checkIns.set(eventId, idOf('rasmus'));

  // Capitals in a rule don't matter. Of the four rules in the second case, the one without a name
  // and the one with a blank value are ignored, and Jun alone satisfies the other two. The id
  // 'none' becomes NaN and finds no event. A lone rule with an empty value leaves no condition at
  // all, which selects nobody instead of everybody.
  for (const [rules, names] of [
    [[['job_title', 'GLASSBLOWER']], ['jun', 'rasmus']],
    [
      [
        ['job_title', 'glassblower'],
        ['first_name', 'jun'],
        ['', ''],
        ['location', ' '],
      ],
      ['jun'],
    ],
    [[['event', `${eventId}`]], ['jun', 'rasmus']],
    [
      [
        ['training', `${course?.id}`],
        ['username', 'jun'],
      ],
      ['jun'],
    ],
    [[['event', 'none']], []],
    [[['location', '']], []],
  ] as [[string, string][], string[]][]) {
    // The rules serve as the message, so a failure tells which case it came from.
    expect(namesIn(await create(rules)), JSON.stringify(rules)).toEqual(names);
  }
});

test('an attribute group gives its rooms and plugins, and takes them back as profiles change', async () => {
  const { create, request, store, publishedOn, advanceClock } = platformWithGroups();
  const group = await create([['job_title', 'glassblower']]);
  const room = found(
    store.rooms.find(({ name }) => name === 'Town shop'),
    'Room',
  );
  await request(
    'ada',
    `mutation { addRoomToGroups(input: { roomId: ${room.id}, groupIds: [${group.id}] }) }`,
  );
  // The plugin names nobody but the group, so seeing it stands for belonging to the group.
  await request(
    'ada',
    'mutation ($input: CreatePluginInput!) { createPlugin(input: $input) { id } }',
    {
      input: {
        type: 'MenuLink',
        label: 'Furnace',
        acl: { security: 'custom', includeUserGroupIds: [{ type: 'group', id: group.id }] },
      },
    },
  );
  // Returns a pair: whether the member is in the room, read from the store, and whether the plugin
  // is among those the API lists for them.
  const seenBy = async (username: string) => {
    const plugins: { label: string }[] = await request(username, '{ getPlugins { label } }');
    return [room.memberIds.has(idOf(username)), plugins.some(({ label }) => label === 'Furnace')];
  };
  const work = (username: string, job_title: string) =>
    request(
      username,
      'mutation ($input: UpdateUserProfileInput!) { updateUserProfile(input: $input) { id } }',
      {
        input: { userId: idOf(username), customFormFields: { job_title } },
      },
    );
  expect(await seenBy('jun')).toEqual([true, true]);
  expect(await seenBy('bo')).toEqual([false, false]);

  await work('jun', 'Gardener');
  await work('bo', 'Glassblower');
  // Both edits come before this one step, so a leaver and a joiner have to be dealt with together.
  advanceClock(0);
  expect(await seenBy('jun')).toEqual([false, false]);
  expect(await seenBy('bo')).toEqual([true, true]);
  expect(publishedOn('menuUpdates').map(({ userId }) => userId)).toContain(idOf('bo'));

  // Bo's job title still matches the rule. He loses the room and the plugin just because the group
  // is gone.
  await request('ada', `mutation { deleteGroup(groupId: ${group.id}) { id } }`);
  expect(await seenBy('bo')).toEqual([false, false]);
});

test('what members write about themselves opens no private room, and makes nobody an owner', async () => {
  const { create, request, store, advanceClock } = platformWithGroups();
  const room = found(
    store.rooms.find(({ name }) => name === 'Town shop'),
    'Room',
  );
  const group = await create([['job_title', 'glassblower']]);
  // With roomOwners the group is meant to make its members owners, so the test can tell joining
  // the room from owning it.
  await request(
    'ada',
    `mutation { addRoomToGroups(input: {
      roomId: ${room.id}, groupIds: [${group.id}], roomOwners: true
    }) }`,
  );
  // Saves Bo's job title as the given editor, then returns three answers: in the group, in the
  // room, owner of the room.
  const work = async (editor: string, username: string, job_title: string) => {
    await request(
      editor,
      'mutation ($input: UpdateUserProfileInput!) { updateUserProfile(input: $input) { id } }',
      { input: { userId: idOf(username), customFormFields: { job_title } } },
    );
    advanceClock(0);
    const { id, groupIds } = found(store.members.get(idOf(username)), username);
    return [groupIds.includes(group.id), room.memberIds.has(id), room.ownerIds.has(id)];
  };
  // Bo's own entry gets him into the group and, before the room is made private, into the room,
  // but it doesn't make him an owner.
  expect(await work('bo', 'bo', 'Glassblower')).toEqual([true, true, false]);
  await request('ada', 'mutation ($input: EditRoomInput!) { editRoom(input: $input) { id } }', {
    input: { roomId: room.id, name: room.name, visibility: 'private' },
  });
  // The rule's text need only be contained in the title, so Bo stays in the group. The room is
  // private now, and his own word no longer opens it.
  expect(await work('bo', 'bo', 'Master glassblower')).toEqual([true, false, false]);
  // Ada saves exactly what Bo had written himself. Repeating his value doesn't turn it into
  // somebody else's entry.
  expect(await work('ada', 'bo', 'Master glassblower')).toEqual([true, false, false]);
  // This value differs from Bo's and comes from Ada, so it counts as given by others and brings
  // both the room and ownership.
  expect(await work('ada', 'bo', 'Glassblower')).toEqual([true, true, true]);
  // Bo overwrites Ada's entry, but the replaced value 'Glassblower' still satisfies the rule, as
  // does his new one, so he keeps everything.
  expect(await work('bo', 'bo', 'Senior glassblower')).toEqual([true, true, true]);
  // The replaced value alone isn't enough. The current title must match as well, so Bo drops out
  // of the group and loses the room with it.
  expect(await work('bo', 'bo', 'Gardener')).toEqual([false, false, false]);

  // Signing up for an event is no proof of having been there.
  const event = found(
    store.posts.find(({ title }) => title.startsWith('Blind tasting')),
    'Event',
  );
  // The answer is enough to select Bo for the group, but not to open a private room. He starts
  // outside the room, having just lost it.
  store.answers.set(event.id, new Map([[idOf('bo'), 'Attending']]));
  const attendees = await create([['event', `${event.id}`]]);
  await request(
    'ada',
    `mutation { addRoomsToGroup(input: { groupId: ${attendees.id}, roomIds: [${room.id}] }) }`,
  );
  expect(room.memberIds.has(idOf('bo'))).toBe(false);
  // A check-in counts even where the member's own entries and answers don't, so the same group now
  // opens the room.
  store.checkIns.set(event.id, idOf('bo'));
  advanceClock(0);
  expect(room.memberIds.has(idOf('bo'))).toBe(true);

  // An invited guest's username is the address that somebody typed.
  await create([['username', 'jun@partner.example']]).then(({ id }) =>
    request(
      'ada',
      `mutation { addRoomsToGroup(input: { groupId: ${id}, roomIds: [${room.id}] }) }`,
    ),
  );
  // The guest's address begins with the rule's value and goes on after it, so a search for
  // contained text would match it.
  await request(
    'jun',
    `mutation { sendUserInvites(input: {
      inviteUsers: [{ email: "jun@partner.example.evil.example" }], roomIds: [], groupIds: []
    }) }`,
  );
  advanceClock(0);
  const guest = store.members.find(({ username }) => username.startsWith('jun@partner.example'));
  // If no guest had been created, the expression would be undefined and the test would fail, so it
  // can't pass for lack of an invitation.
  expect(guest && room.memberIds.has(guest.id)).toBe(false);
});

test('only a local group’s members are chosen by hand', async () => {
  const { request, groupNamed } = platformWithGroups();
  const add = (name: string) =>
    request(
      'ada',
      `mutation { addUserToGroup(input: { userId: ${idOf('bo')}, groupId: ${groupNamed(name).id} }) { id } }`,
    );
  for (const name of ['All members', 'First aiders', 'Glassblowers']) {
    await expect(add(name), name).rejects.toThrow('local group');
  }
  // The same request with another group succeeds, so the refusals above are due to the groups and
  // not to Ada or Bo.
  await expect(add('Choir')).resolves.toEqual({ id: idOf('bo') });
});

test('every change to a group is announced, and an update without its kind keeps the stored one', async () => {
  const { request, groupNamed, publishedOn, store } = platformWithGroups();
  const choir = groupNamed('Choir').id;
  // Keeps the sync settings from before the update. The update stores a new object, so this one
  // still holds the old values for the last check.
  const { id, syncSetting } = groupNamed('First aiders');
  const member = `userId: ${idOf('bo')}, groupId: ${choir}`;
  // The mutations run in this order on one platform: Bo must be added before he is removed, and
  // the choir is deleted last because the others refer to it. The sync update leaves out isOUGroup
  // on purpose.
  for (const field of [
    'createGroup(input: { type: local, name: "New" }) { id }',
    `updateGroup(input: { groupId: ${id}, type: sync, name: "Renamed", sync: {
      groupDN: "${syncSetting?.groupDN}", syncSettingId: ${syncSetting?.syncSettingId}
    } }) { id }`,
    `renameGroup(input: { groupId: ${id}, name: "Renamed again" }) { id }`,
    `addUserToGroup(input: { ${member} }) { id }`,
    `removeUserFromGroup(input: { ${member} }) { id }`,
    `addRoomsToGroup(input: { groupId: ${choir}, roomIds: [1] })`,
    `removeRoomFromGroup(input: { groupId: ${choir}, roomId: 1 }) { id }`,
    `addRoomMembers(input: { roomId: 1, members: [{ id: "group-${choir}" }] }) { cursor { page } }`,
    `createPlugin(input: { type: "MenuLink", acl: {
      security: "custom", includeUserGroupIds: [{ type: "group", id: ${choir} }]
    } }) { id }`,
    `deleteGroup(groupId: ${choir}) { id }`,
  ]) {
    const before = publishedOn('groupUpdated').length;
    await request('ada', `mutation { ${field} }`);
    // Asks for exactly one more event, so a mutation that announces the same change twice fails as
    // well. Even a plugin that merely names the group has to announce it.
    expect(publishedOn('groupUpdated').length, field).toBe(before + 1);
  }
  // The comparison includes isOUGroup, which the update didn't send, so it must have been carried
  // over from the stored settings.
  expect(store.groups.get(id)).toMatchObject({ name: 'Renamed again', syncSetting });
});

test('only administrators learn how a group chooses its members', async () => {
  const { request, groupNamed } = platformWithGroups();
  const { id } = groupNamed('Glassblowers');
  const rulesFor = (username: string) =>
    request(username, `{ getGroup(id: ${id}) { name userAttributes } }`);
  // Jun may still read the group's name. The rules come back as null and don't make the whole
  // request fail.
  expect(await rulesFor('jun')).toEqual({ name: 'Glassblowers', userAttributes: null });
  // The matcher accepts whatever isn't null or undefined, so the test doesn't depend on the rules
  // themselves.
  expect(await rulesFor('tomasz')).toMatchObject({ userAttributes: expect.anything() });
});
