import { expect, test } from 'vitest';
import { DAY } from '../clock';
import { FORMS } from '../demo/forms';
import { idOf } from '../demo/rooms';
import { inProcess } from '../inProcess';

const ROOM = 'id name typeSpecificProps folders { id name } admins { id } membersIds';
const CREATE = `mutation ($input: CreateRoomInput!) { createRoom(input: $input) { ${ROOM} } }`;
const EDIT = `mutation ($input: EditRoomInput!) { editRoom(input: $input) { ${ROOM} } }`;

const folder = (name: string, formId: number, id: unknown = `new-${name}`) => ({
  id,
  name,
  form: { id: `form-${formId}` },
});
const base = { name: 'Kiln', visibility: 'private', folders: [folder('Talk', FORMS.discussion)] };

/** A private room that jun owns and greta belongs to. */
async function withRoom(input: object = {}) {
  const platform = inProcess();
  const { request } = platform;
  const greta = {
    id: `user-${idOf('greta')}`,
    type: 'user',
    typeSpecificProps: { id: idOf('greta') },
  };
  const room = await request('jun', CREATE, { input: { ...base, members: [greta], ...input } });
  const edit = (username: string, changes: object) =>
    request(username, EDIT, { input: { ...base, roomId: room.id, folders: [], ...changes } });
  const post = (title: string, folderName = 'Talk') => {
    const folderId = platform.store.folders.find(
      ({ roomId, name }) => roomId === room.id && name === folderName,
    )?.id;
    return platform.colleague('jun').publishPost({ folderId, title, text: '' });
  };
  return { ...platform, room, edit, post };
}

test('a new room reaches its members’ menus, in the category it was created from', async () => {
  const { room, request, publishedOn } = await withRoom({ createdFromCategory: 'section1' });
  expect(room.admins).toEqual([{ id: idOf('jun') }]);
  expect(publishedOn('menuUpdates').map(({ userId }) => userId)).toContain(idOf('greta'));
  const linksOf = async (username: string) =>
    (await request(username, '{ getMyMenu }')).menuItems.section1.children;
  expect(await linksOf('greta')).toContain(`l${room.id}`);
  expect(await linksOf('noor')).not.toContain(`l${room.id}`);
});

test('a default view applies while a folder supports it', async () => {
  const defaults = { defaultPostListOption: 'allOpen', defaultDashboardOption: 'helpDesk' };
  const { room, edit } = await withRoom(defaults);
  expect(JSON.parse(room.typeSpecificProps)).toMatchObject({
    defaultValue: 'all',
    selectedDashboard: 'details',
  });
  const renamed = folder('Chat', FORMS.discussion, room.folders[0].id);
  const edited = await edit('jun', {
    ...defaults,
    folders: [renamed, folder('Help', FORMS.helpDesk)],
  });
  expect(edited.folders).toMatchObject([{ id: renamed.id, name: 'Chat' }, { name: 'Help' }]);
  expect(JSON.parse(edited.typeSpecificProps)).toMatchObject({
    defaultValue: 'allOpenTickets',
    selectedDashboard: 'helpdesk',
  });
});

test('a refused edit changes nothing', async () => {
  const { room, edit, store } = await withRoom();
  const before = structuredClone(store.rooms.get(room.id));
  const refusals: [object, string][] = [
    [{ name: ' ' }, 'needs a name'],
    [{ folders: [folder('', FORMS.task)] }, 'needs a name'],
    [{ folders: [folder('Me', FORMS.profile)] }, 'needs a form'],
    [{ options: { autoArchive: { isActive: true, daysAfter: '' } } }, 'number of days'],
  ];
  for (const [changes, message] of refusals) {
    await expect(edit('jun', { name: 'Other', ...changes })).rejects.toThrow(message);
  }
  expect(store.rooms.get(room.id)).toEqual(before);
});

test('only administrators change the administrators’ options', async () => {
  const { room, edit, store } = await withRoom();
  const options = () => store.rooms.get(room.id)?.options;
  await edit('jun', { options: { doNotAllowLeaving: true, wiki: true } });
  expect(options()).toMatchObject({ doNotAllowLeaving: false, wiki: true });
  await edit('ada', { options: { doNotAllowLeaving: true } });
  await edit('jun', { options: {} });
  expect(options()).toMatchObject({ doNotAllowLeaving: true, wiki: false });
});

test('members cannot change a room, and outsiders do not learn that it exists', async () => {
  const { room, request } = await withRoom();
  const ids = `roomId: ${room.id}, folderId: ${room.folders[0].id}`;
  for (const field of [
    `editRoom(input: { roomId: ${room.id}, name: "X", visibility: "public" })`,
    `editRoomName(input: { roomId: ${room.id}, name: "X" })`,
    `deleteRoom(roomId: ${room.id})`,
    `deleteFolder(input: { ${ids} })`,
    `resetRoomBanner(roomId: ${room.id})`,
    `resetRoomIcon(roomId: ${room.id})`,
    `setSvgRoomIcon(roomId: ${room.id}, svgIcon: { name: "faFire" })`,
    `setInboundHelpDeskEmailAddress(input: { ${ids}, email: "a@example.org" })`,
  ]) {
    await expect(request('greta', `mutation { ${field} { id } }`)).rejects.toThrow(
      'nur, wer den Raum',
    );
    await expect(request('noor', `mutation { ${field} { id } }`)).rejects.toThrow('Not found');
  }
});

test('deleting a folder or a room deletes its posts', async () => {
  const folders = [folder('Talk', FORMS.discussion), folder('Old', FORMS.discussion)];
  const { room, request, post } = await withRoom({ folders });
  const [kept, old] = [post('Kept', 'Talk'), post('Old', 'Old')];
  const remove = (folderId: number) =>
    request(
      'jun',
      `mutation { deleteFolder(input: { roomId: ${room.id}, folderId: ${folderId} }) { id } }`,
    );
  await expect(remove(1)).rejects.toThrow('Folder not found');
  await remove(room.folders[1].id);
  expect([kept.deleted, old.deleted]).toEqual([false, true]);
  await expect(remove(room.folders[0].id)).rejects.toThrow('needs a folder');

  const readPost = `{ getPost(postId: ${kept.id}) { deleted content { form } } }`;
  await request('greta', readPost);
  const deletion = `mutation { deleteRoom(roomId: ${room.id}) { deleted } }`;
  expect(await request('jun', deletion)).toEqual({ deleted: true });
  expect(await request('greta', readPost)).toEqual({ deleted: true, content: { form: '{}' } });
  await expect(request('marisol', readPost)).rejects.toThrow('Post not found');
});

test('two members have one direct message, whoever starts it', async () => {
  const { request } = inProcess();
  const start = (from: string, to: string) =>
    request(
      from,
      `mutation { createChatRoom(input: { isDM: true, userIds: [${idOf(to)}] }) { id } }`,
    );
  const first = await start('marisol', 'greta');
  expect(await start('greta', 'marisol')).toEqual(first);
  expect(await start('greta', 'ada')).not.toEqual(first);
});

test('the views of a room split its events, tasks and tickets', async () => {
  const folders = [
    folder('Dates', FORMS.event),
    folder('Notices', FORMS.announcedEvent),
    folder('Jobs', FORMS.task),
    folder('Help', FORMS.helpDesk),
  ];
  const { room, request, post, store } = await withRoom({ folders });
  for (const [title, days, folderName] of [
    ['Soon', 1, 'Dates'],
    ['Later', 2, 'Notices'],
    ['Over', -1, 'Dates'],
  ] as const) {
    const value = { start_datetime: Date.now() / 1000 + days * DAY };
    post(title, folderName).form.event_datetime = { name: 'event_datetime', value };
  }
  post('To do', 'Jobs');
  store.answers.set(post('Done', 'Jobs').id, new Map([[idOf('greta'), 'Completed']]));
  const others = post('Done by Jun', 'Jobs');
  others.form.assigned_to = { name: 'assigned_to', value: `users-${idOf('jun')}` };
  store.answers.set(others.id, new Map([[idOf('jun'), 'Completed']]));
  post('Broken', 'Help');
  post('Mended', 'Help').form.ticket_status = { name: 'ticket_status', value: 'Closed' };

  for (const [view, titles] of Object.entries({
    allUpcomingEvents: ['Soon', 'Later'],
    allPastEvents: ['Over'],
    openTasks: ['To do'],
    completedTasks: ['Done by Jun', 'Done'],
    allOpenTickets: ['Broken'],
    allClosedTickets: ['Mended'],
  })) {
    const input = `type: "rooms", id: ${room.id}, filters: { folderValue: "${view}" }`;
    const query = `{ getPostList(input: { ${input} }) { postList { content { title } } } }`;
    const { postList } = await request('greta', query);
    expect(postList).toEqual(titles.map((title) => ({ content: { title } })));
  }
});

test('options apply to the members and posts that the room already has', async () => {
  const { room, request, edit, post } = await withRoom();
  const { id } = post('Before');
  await request('greta', `mutation { setShowRoomPostsInHomefeed(roomId: ${room.id}) { id } }`);
  await edit('jun', {
    options: { subscribeAllMembers: true, hidePostsFromHomefeed: true, prohibitComments: true },
    hidePostsFromHomefeedChange: true,
  });
  const fields =
    'prohibitComments room { showPostsInHomefeed isSubscribed folders { subscribed } }';
  expect(await request('greta', `{ getPost(postId: ${id}) { ${fields} } }`)).toEqual({
    prohibitComments: true,
    room: { showPostsInHomefeed: false, isSubscribed: true, folders: [{ subscribed: true }] },
  });
});

test('auto-archive takes idle posts, and spares edited and restored ones', async () => {
  const autoArchive = { isActive: true, daysAfter: '3' };
  const { post, advanceClock, request } = await withRoom({ options: { autoArchive } });
  const [idle, edited] = [post('Idle'), post('Edited')];
  edited.editedTimestamp = edited.createdTimestamp;
  for (const one of [idle, edited]) one.createdTimestamp -= 3 * DAY;
  advanceClock(1);
  expect([idle.archived, edited.archived]).toEqual([true, false]);
  await request('jun', `mutation { unArchivePost(postId: ${idle.id}) { id } }`);
  advanceClock(1);
  expect(idle.archived).toBe(false);
});
