import { beforeEach, expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { createDraft } from './publishPost';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const roomCalled = (name: string) => {
  const room = platform.store.rooms.find((one) => one.name === name);
  if (!room) throw new Error(`There is no room ${name}`);
  return room;
};

const publish = (username: string, room: string, title: string) =>
  platform.colleague(username).publishPost({ room, title });

interface Page {
  postList: { id: number }[];
  unreadCount: number;
  cursor: { page: number; lastId: number; hasMore: boolean };
}

const after = ({ cursor: { page, lastId } }: Page) => ({ cursor: { page, lastId } });

const listOf = (username: string, input: object): Promise<Page> =>
  platform.request(
    username,
    `query Q($input: GetListInput!) { getPostList(input: $input) {
      unreadCount postList { id } cursor { page lastId hasMore } } }`,
    { input },
  );

const idsOf = ({ postList }: Page) => postList.map(({ id }) => id);

test('paging continues from the cursor when posts join or leave the list', async () => {
  const input = { type: 'home', filters: { showUnread: true }, pageSize: 3 };
  const all = idsOf(await listOf('ada', { ...input, pageSize: 9 }));
  const first = await listOf('ada', input);
  publish('jun', 'Ideas', 'Just now');
  for (const id of idsOf(first)) {
    await platform.request('ada', `{ getPost(postId: ${id}) { content { form } } }`);
  }
  const second = await listOf('ada', { ...input, ...after(first) });
  const third = await listOf('ada', { ...input, ...after(second) });
  expect([first, second, third].flatMap(idsOf)).toEqual(all);
});

test('the longest list can be paged to its end', async () => {
  const input = { type: 'rooms', id: roomCalled('Weather station logbook').id, pageSize: 1000 };
  const seen = new Set<number>();
  let page = await listOf('jun', input);
  for (; page.cursor.hasMore; page = await listOf('jun', { ...input, ...after(page) })) {
    for (const id of idsOf(page)) seen.add(id);
  }
  expect(seen.size + page.postList.length).toBe(5000);
});

test('members can only read and change what they have access to', async () => {
  const { store } = platform;
  const secret = roomCalled('Management round').id;
  const minutes = store.posts.find(({ roomId }) => roomId === secret)?.id;
  const draft = createDraft(platform.actor('jun'), { title: 'Not yet' }).id;
  const news = store.posts.find(({ roomId }) => roomId === roomCalled('Lakeside news').id)?.id;
  const rejected: [username: string, operation: string][] = [
    ['jun', `{ getRoom(roomId: ${secret}) { id } }`],
    ['jun', `{ getPostList(input: { type: "rooms", id: ${secret} }) { unreadCount } }`],
    ['jun', `{ getPost(postId: ${minutes}) { id } }`],
    ['jun', `mutation { likePost(postId: ${minutes}) { id } }`],
    ['ada', `{ getPost(postId: ${draft}) { id } }`],
    ['jun', `mutation { archivePost(postId: ${news}) { id } }`],
    ['jun', `{ getRoomUsersCSV(roomId: ${roomCalled('Ideas').id}) }`],
    ['jun', '{ getAllRooms { id } }'],
  ];
  for (const [username, operation] of rejected) {
    await expect(platform.request(username, operation), operation).rejects.toThrow();
  }
  expect(() => publish('jun', 'Lakeside news', 'Hello')).toThrow('may not post');
  expect(await platform.request('ada', `{ getPost(postId: ${minutes}) { id } }`)).toBeTruthy();
});

test('what a form hides from readers is neither shown nor found by a calendar, list or filter', async () => {
  const { store, request, colleague } = platform;
  const jun = platform.actor('jun').member.id;
  const publish = (type: string, values: object) => {
    const folder = store.folders.find(({ formId, roomId }) => {
      const room = store.rooms.get(roomId);
      const isReader = room?.memberIds.has(jun) && !room.ownerIds.has(jun);
      return isReader === true && store.forms.get(formId)?.type === type;
    });
    const form = { text: { value: '<p>A quagga</p>' }, ...values };
    const { id } = colleague('ada').publishPost({ folderId: folder?.id, title: 'Zebra', form });
    return { id, roomId: folder?.roomId };
  };
  const start_datetime = Date.UTC(2043, 2, 10) / 1000;
  const event = publish('event', { event_datetime: { value: { start_datetime } } });
  const task = publish('task', { priority: { value: 'Quagga' } });
  for (const { fields } of store.forms.all()) {
    for (const field of fields) field.security = 'owners_only';
  }
  const tasks = (filter: string) =>
    `{ getRoomTaskDashboard(input: { roomId: ${task.roomId}, filterString: "${filter}" }) { posts { id } } }`;
  const cases: [query: string, found: string][] = [
    [
      `{ searchForEvents(input: { monthYear: "3-2043", roomId: ${event.roomId} }) { description } }`,
      'A quagga',
    ],
    [
      `{ getPostList(input: { type: "rooms", id: ${event.roomId}, filters: { searchValue: "quagga" } }) {
        postList { id } } }`,
      `{"id":${event.id}}`,
    ],
    [tasks('q=quagga'), `{"id":${task.id}}`],
    [tasks('priority=quagga'), `{"id":${task.id}}`],
  ];
  for (const [query, found] of cases) {
    expect(JSON.stringify(await request('ada', query)), query).toContain(found);
    expect(JSON.stringify(await request('jun', query)), query).not.toContain(found);
  }
});

test('flags move a post in and out of the lists, and each member has their own', async () => {
  const { id, roomId } = publish('jun', 'Ideas', 'A cup');
  const set = (operation: string, username = 'ada') =>
    platform.request(username, `mutation { ${operation}(postId: ${id}) { id } }`);
  const steps: [on: string, off: string, list: object][] = [
    ['bookmarkPost', 'unBookmarkPost', { type: 'bookmarks' }],
    ['featurePost', 'unFeaturePost', { type: 'featuredPosts' }],
    ['archivePost', 'unArchivePost', { type: 'archived', id: roomId }],
  ];
  for (const [on, off, list] of steps) {
    await set(on);
    expect(idsOf(await listOf('ada', list)), on).toContain(id);
    await set(off);
    expect(idsOf(await listOf('ada', list)), off).not.toContain(id);
  }
  await Promise.all([set('likePost'), set('likePost'), set('likePost', 'hanna')]);
  expect(
    await platform.request('jun', `{ getPost(postId: ${id}) { totalLikes likedByMe } }`),
  ).toMatchObject({ totalLikes: 2, likedByMe: false });
});

test('a post is unread until it is opened, or everything before it is marked as read', async () => {
  const room = roomCalled('Ideas').id;
  const unread = async () => (await listOf('hanna', { type: 'rooms', id: room })).unreadCount;
  const before = await unread();
  const { id } = publish('jun', 'Ideas', 'One');
  await platform.request('hanna', `{ getPost(postId: ${id}) { form { id } content { title } } }`);
  expect(await unread()).toBe(before + 1);
  await platform.request(
    'hanna',
    `query GetPostTitle { getPost(postId: ${id}) { ...Body } }
    fragment Body on Post { content { ... on PostContent { body: form } } }`,
  );
  expect(await unread()).toBe(before);
  await platform.request(
    'hanna',
    `mutation { markAllRead(input: { type: "room", roomId: ${room} }) }`,
  );
  expect(await unread()).toBe(0);
  publish('jun', 'Ideas', 'Two');
  expect(await unread()).toBe(1);
});

test('of a deleted post, its readers learn only that it was deleted', async () => {
  const thandi = platform.colleague('thandi');
  const { id } = thandi.publishPost({ room: 'Web shop', title: 'Secret', text: '<p>Secret</p>' });
  thandi.deletePost(id);
  const post = await platform.request(
    'yael',
    `{ getPost(postId: ${id}) { deleted content { title form } } }`,
  );
  expect(post.deleted).toBe(true);
  expect(JSON.stringify(post)).not.toContain('Secret');
  for (const operation of [
    `{ getPostLikes(postId: ${id}) { id } }`,
    `mutation { likePost(postId: ${id}) { id } }`,
  ]) {
    await expect(platform.request('yael', operation)).rejects.toThrow('not found');
  }
});

test('new, edited and deleted posts are only pushed to members who may see them', async () => {
  const { id, roomId } = publish('thandi', 'Web shop', 'First');
  const post = (username: string) =>
    platform.subscribe(
      username,
      `subscription { postPublished(appId: 1, postId: ${id}) { deleted read content { title } } }`,
    );
  const news = (username: string) =>
    platform.subscribe(
      username,
      `subscription { postPublishedInRoom(appId: 1, roomId: ${roomId}) { id } }`,
    );
  const [member, outsider, list, elsewhere] = await Promise.all([
    post('yael'),
    post('jun'),
    news('yael'),
    news('jun'),
  ]);
  platform.colleague('thandi').editPost(id, { title: 'Second' });
  await expect.poll(() => member).toHaveLength(1);
  const next = publish('thandi', 'Web shop', 'Another');
  platform.colleague('thandi').deletePost(id);
  await expect.poll(() => member).toHaveLength(2);
  expect(member).toEqual([
    { postPublished: { deleted: false, read: false, content: { title: 'Second' } } },
    { postPublished: { deleted: true, read: false, content: { title: '' } } },
  ]);
  expect(list).toEqual([{ postPublishedInRoom: { id: next.id } }]);
  expect([...outsider, ...elsewhere]).toEqual([]);
});

test('publishing one field keeps all others', () => {
  const jun = platform.colleague('jun');
  const { id, form } = jun.publishPost({
    room: 'Kitchen table',
    title: 'Soup',
    text: '<p>Hot</p>',
  });
  form.servings = { name: 'servings', value: '8' };
  expect(jun.editPost(id, { text: '<p>Cold</p>' })).toMatchObject({
    title: 'Soup',
    form: { text: { name: 'text', value: '<p>Cold</p>' }, servings: { value: '8' } },
  });
});

test('comments are paged newest page first, under the requested parent', async () => {
  const { id: postId } = publish('jun', 'Ideas', 'A cup');
  const say = (body: string, parentId = 0) =>
    platform.colleague('ada').comment({ postId, parentId, body }).id;
  const [one = 0, two = 0, three] = ['1', '2', '3'].map((body) => say(body));
  const answer = say('1.1', one);
  const page = (input: object) =>
    platform.request(
      'hanna',
      `query Q($input: GetPostCommentsInput!) { getPostCommentsPaginated(input: $input) {
        comments { id subCommentCount deleted } cursor { hasMore } } }`,
      { input: { postId, pageSize: 2, ...input } },
    );
  platform.colleague('ada').deleteComment(one);
  expect(await page({ cursor: { lastId: 0 } })).toMatchObject({
    comments: [{ id: two }, { id: three }],
    cursor: { hasMore: true },
  });
  expect(await page({ cursor: { lastId: two } })).toMatchObject({
    comments: [{ id: one, deleted: true, subCommentCount: 1 }],
    cursor: { hasMore: false },
  });
  expect(await page({ parentCommentId: one })).toMatchObject({ comments: [{ id: answer }] });
});
