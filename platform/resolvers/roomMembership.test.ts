import { expect, test } from 'vitest';
import { idOf } from '../demo/rooms';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { newRoom } from '../store/rooms';

test('members join public rooms, administrators private ones too, and guests none', async () => {
  const { request, store, publishedOn } = inProcess();
  const { id } = store.rooms.add(newRoom({ name: 'Open' }));
  const secret = store.rooms.add(newRoom({ name: 'Secret', isPrivate: true }));
  const join = (username: string, roomId: number) =>
    request(username, `mutation { joinRoom(roomId: ${roomId}) { isMember totalMembers } }`);
  expect(await join('jun', id)).toEqual({ isMember: true, totalMembers: 1 });
  expect(publishedOn('menuUpdates')).toHaveLength(1);
  await expect(join('noor', id)).rejects.toThrow('invitation');
  await expect(join('jun', secret.id)).rejects.toThrow('Not found');
  expect(await join('ada', secret.id)).toMatchObject({ isMember: true });
});

test('an administrator cannot get into other people’s chat', async () => {
  const { request } = inProcess();
  const { id } = await request(
    'jun',
    `mutation { createChatRoom(input: { isDM: true, userIds: [${idOf('greta')}] }) { id } }`,
  );
  for (const field of [
    `joinRoom(roomId: ${id}) { id }`,
    `addMembersToRoom(input: { roomId: ${id}, userIds: [${idOf('ada')}] }) { id }`,
    `addRoomToGroups(input: { roomId: ${id}, groupIds: [1] })`,
  ]) {
    await expect(request('ada', `mutation { ${field} }`)).rejects.toThrow('Room Not found');
  }
});

test('a direct message stays between those it began with', async () => {
  const { request, store } = inProcess();
  const { id } = await request(
    'ada',
    `mutation { createChatRoom(input: { isDM: true, userIds: [${idOf('jun')}] }) { id } }`,
  );
  const greta = idOf('greta');
  for (const field of [
    `addMembersToRoom(input: { roomId: ${id}, userIds: [${greta}] }) { id }`,
    `addRoomMembers(input: { roomId: ${id}, members: [{ id: "user-${greta}" }] }) { cursor { page } }`,
    `addRoomToGroups(input: { roomId: ${id}, groupIds: [1] })`,
    `sendUserInvites(input: { inviteUsers: [{ email: "kim@else.example" }], roomIds: [${id}], groupIds: [] })`,
    `copyUserPermissions(input: { fromUserId: 3, toUserId: ${greta}, accountRole: none, groupIds: [], rooms: [{ id: ${id} }] })`,
  ]) {
    await expect(request('ada', `mutation { ${field} }`)).rejects.toThrow('direct message');
  }
  expect(store.rooms.get(id)?.memberIds.size).toBe(2);
  expect(store.mails).toEqual([]);
});

const ADD = `mutation ($input: AddRoomMembersInput!) { addRoomMembers(input: $input) { cursor { page } } }`;
const REMOVE = `mutation ($input: RemoveMemberFromRoomInput!) { removeMemberFromRoom(input: $input) { id } }`;
const SET_OWNER = `mutation ($input: SetMemberAsRoomOwnerInput!) { setMemberAsRoomOwner(input: $input) { id } }`;
const LEAVE = 'mutation ($id: Int!) { leaveRoom(roomId: $id) { id } }';

function inRoom(name: string) {
  const platform = inProcess();
  const room = found(
    platform.store.rooms.find((one) => one.name === name),
    name,
  );
  const send = (username: string, query: string, input: object) =>
    platform.request(username, query, { input: { roomId: room.id, ...input } });
  return { ...platform, room, send };
}

test('only owners manage members, and an outsider learns nothing of a private room', async () => {
  const { send, request, subscribe, store, room } = inRoom('Glassworks');
  const userId = idOf('noor');
  for (const [query, input] of [
    [ADD, { owners: [{ id: `user-${idOf('jun')}` }] }],
    [
      'mutation ($input: AddMembersToRoomInput!) { addMembersToRoom(input: $input) { id } }',
      { userIds: [2] },
    ],
    [REMOVE, { userId }],
    [SET_OWNER, { userId, isAdmin: true }],
  ] as const) {
    await expect(send('jun', query, input)).rejects.toThrow('Owners only');
  }

  room.isPrivate = true;
  for (const field of [
    `getUserList(input: { id: ${room.id} }) { userList { id } }`,
    `getGroupsByRoomId(input: { roomId: ${room.id} }) { groups { id } }`,
    `getPostList(input: { type: "rooms", id: ${room.id} }) { postList { id } }`,
  ]) {
    await expect(request('niall', `{ ${field} }`)).rejects.toThrow('Not found');
  }
  const group = store.groups.find(({ name }) => name === 'Glassworks');
  expect(await request('niall', `{ getGroup(id: ${group?.id}) { rooms } }`)).toEqual({ rooms: [] });

  const changes = `subscription { userListUpdated(appId: 1, roomId: ${room.id}) }`;
  const outsider = await subscribe('niall', changes);
  const insider = await subscribe('jun', changes);
  await send('kwabena', REMOVE, { userId });
  await expect.poll(() => insider).toHaveLength(1);
  expect(outsider).toEqual([]);
});

test.each([
  [
    'closed',
    (id: number) => `editRoom(input: { roomId: ${id}, name: "A", visibility: "private" })`,
  ],
  ['deleted', (id: number) => `deleteRoom(roomId: ${id})`],
])('an outsider who has a room open hears that it was %s', async (_, change) => {
  const { request, subscribe, room } = inRoom('Glassworks');
  const changes = `subscription { userListUpdated(appId: 1, roomId: ${room.id}) }`;
  const outsider = await subscribe('niall', changes);
  await request('kwabena', `mutation { ${change(room.id)} { id } }`);
  await expect.poll(() => outsider.length).toBeGreaterThan(0);
});

test('a linked group grants its role, and unlinking takes back only what it granted', async () => {
  const { send, request, store, room } = inRoom('Town shop');
  const groupId = store.groups.find(({ name }) => name === 'Glassworks')?.id;
  const [jun, kwabena] = [idOf('jun'), idOf('kwabena')];
  const roles = (id: number) => [room.memberIds.has(id), room.ownerIds.has(id)];

  await send('ada', 'mutation ($input: GroupsRoomInput!) { addRoomToGroups(input: $input) }', {
    groupIds: [groupId],
    roomOwners: true,
  });
  expect(roles(jun)).toEqual([true, true]);
  await expect(send('ada', REMOVE, { userId: jun })).rejects.toThrow('through the group');
  await expect(send('ada', SET_OWNER, { userId: jun, isAdmin: false })).rejects.toThrow('group');
  await expect(request('jun', LEAVE, { id: room.id })).rejects.toThrow('through the group');

  await send('ada', ADD, { members: [{ id: `user-${kwabena}` }] });
  await send(
    'ada',
    'mutation ($input: RoomGroupInput!) { removeRoomFromGroup(input: $input) { id } }',
    { groupId },
  );
  expect(roles(jun)).toEqual([false, false]);
  expect(roles(kwabena)).toEqual([true, false]);
});

test('typed entries name members or invite guests, and one bad entry refuses them all', async () => {
  const { send, store, room } = inRoom('Town shop');
  const typed = (...texts: string[]) => ({
    members: texts.map((text) => ({ id: `unknown-${text}` })),
  });
  const before = room.memberIds.size;

  await expect(send('siobhan', ADD, typed('jun', 'nobody'))).rejects.toThrow('nobody');
  expect(room.memberIds.size).toBe(before);

  // Whoever calls themselves after an address doesn't get its owner's invitation.
  found(store.members.get(idOf('bo')), 'Bo').displayName = 'kim@else.example';
  await send(
    'siobhan',
    ADD,
    typed(' JUN', 'Jun Hoshino', 'kim@else.example', 'kim@else.example', 'siobhan'),
  );
  expect(room.memberIds.size).toBe(before + 2);
  expect(room.ownerIds).toContain(idOf('siobhan'));
  const invitations = store.mails.filter(({ values }) => !values.route);
  expect(invitations.map(({ to }) => to)).toEqual(['kim@else.example']);

  const guests = typed(...Array.from({ length: 51 }, (_, index) => `guest${index}@else.example`));
  await expect(send('siobhan', ADD, guests)).rejects.toThrow('too many mails');
  await send('ada', ADD, guests);
});

test('leaving ends ownership and subscriptions, unless the room forbids it', async () => {
  const { request, room } = inRoom('Town shop');
  await request('siobhan', LEAVE, { id: room.id });
  for (const ids of [room.memberIds, room.ownerIds, room.subscriberIds]) {
    expect(ids).not.toContain(idOf('siobhan'));
  }
  room.options = { ...room.options, doNotAllowLeaving: true };
  await expect(request('ada', LEAVE, { id: room.id })).rejects.toThrow('cannot be left');
});
