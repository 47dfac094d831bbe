/*
 * Checks through GraphQL requests how publishing, commenting, reading and archiving change a
 * member's inbox, their unread counts and the events they receive. Each test calls `inProcess()`
 * for helpers: `request` runs an operation as a named member, `colleague` acts directly, and
 * `publishedOn` returns the events of one channel. Steps within a test build on each other, so
 * their order matters.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { createDraft } from '../posts/publishPost';
import { countsOf } from './counts';

/**
 * Lists unread entries only, so an entry drops out of the result once it has been read.
 */
const INBOX = `{
  getNotificationList(input: { type: "priority", filters: { showUnread: true } }) {
    hasUnread
    notificationList { id title reason type user { username } room { name } }
  }
}`;
const COUNTS = '{ getAllMyUnreadNotifications }';

test('a new post notifies the right members and counts as unread until they open it', async () => {
  const { actor, request, colleague, publishedOn } = inProcess();
  const [jun, kwabena] = [actor('jun').member.id, actor('kwabena').member.id];
  // Without this, unread entries from before would join the single one that the inbox is compared
  // with below.
  await request('jun', 'mutation { markAllRead(input: { type: "notifications" }) }');
  // A baseline: the counts below are expected relative to it, and must return to exactly this once
  // the post is opened.
  const before = await request('jun', COUNTS);

  const { id, roomId } = colleague('greta').publishPost({
    room: 'Glassworks',
    title: 'Kiln two is back',
    mentions: [{ user_id: jun, alias: 'jun' }],
  });
  // The count of a single room is found under `l` followed by the room's id.
  const key = `l${roomId}`;

  expect(await request('jun', COUNTS)).toEqual({
    ...before,
    [key]: before[key] + 1,
    qh: before.qh + 1,
    qnf: 1,
  });
  expect(await request('jun', INBOX)).toEqual({
    hasUnread: true,
    notificationList: [
      {
        id,
        title: 'Kiln two is back',
        reason: 'mentions you',
        type: 'mentioned',
        user: { username: 'greta' },
        room: { name: 'Glassworks' },
      },
    ],
  });
  // The owner of the room follows it.
  expect(publishedOn('notifyUser')).toMatchObject([
    { userId: jun, body: 'Kiln two is back', route: `/rooms/${roomId}/posts/${id}` },
    { userId: kwabena },
  ]);

  // Fetching a post is what marks it as read, although this is a query and not a mutation.
  await request('jun', `{ getPost(postId: ${id}) { content { form } } }`);
  expect(await request('jun', COUNTS)).toEqual(before);
  expect(publishedOn('notificationListHasBeenRead').at(-1)).toMatchObject({ userId: jun });

  // A comment moves the entry back to the top; a reminder skips members who have read the post.
  colleague('kwabena').comment({ postId: id, body: '<p>At last</p>' });
  // Greta wrote the post, so the comment reaches her as a reply. Her own publishing gave her no
  // entry, since `notifyOf` skips the actor.
  expect((await request('greta', INBOX)).notificationList[0]).toMatchObject({
    id,
    type: 'replied_to_post',
  });
  await request('kwabena', `mutation { renotifyPostUsers(postId: ${id}) }`);
  // Jun has opened the post and gets no reminder, whereas rasmus gets a `targeted` entry.
  expect((await request('jun', INBOX)).hasUnread).toBe(false);
  expect((await request('rasmus', INBOX)).notificationList[0]).toMatchObject({
    id,
    type: 'targeted',
  });
  await expect(request('jun', `mutation { renotifyPostUsers(postId: ${id}) }`)).rejects.toThrow();
});

test('a notification is only delivered to its recipient', async () => {
  const { actor, colleague, subscribe } = inProcess();
  const jun = actor('jun').member.id;
  // Both members subscribe with jun's id, so that only the identity of the subscriber can keep the
  // event from ada.
  const subscription = `subscription { notifyUser(appId: 1, userId: ${jun}) { body } }`;
  const [own, foreign] = await Promise.all([
    subscribe('jun', subscription),
    subscribe('ada', subscription),
  ]);
  colleague('priya').publishPost({ title: 'Pay <gross> & net', recipientIds: [jun] });
  // Events arrive asynchronously, hence the polling. The body is escaped by `deliver`: `<gross> &`
  // becomes `&lt;gross&gt; &amp;`.
  await expect.poll(() => own).toEqual([{ notifyUser: { body: 'Pay &lt;gross&gt; &amp; net' } }]);
  // Only meaningful after the wait above, when the event has demonstrably been sent out.
  expect(foreign).toEqual([]);
});

test('every change to an unread count emits an event to that member', async () => {
  const { actor, request, colleague, store, publishedOn } = inProcess();
  const { id, roomId } = colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two' });
  const waiting = createDraft(actor('greta'), {
    title: 'Kiln three',
    folderId: store.folders.find((folder) => folder.roomId === roomId)?.id,
  });
  // Set directly, so that the first step below has a post to approve.
  waiting.status = 'pending';

  // Counts are kept as JSON text, so that `===` compares their contents and not object identity.
  const all = () =>
    new Map(store.members.all().map((one) => [one.id, JSON.stringify(countsOf(store, one))]));
  // Each step needs the state that the previous ones leave: a post is archived before it is
  // unarchived, and one room is marked as read before the whole home feed.
  const steps: [username: string, mutation: string][] = [
    ['kwabena', `approvePost(postId: ${waiting.id}) { id }`],
    ['greta', `archivePost(postId: ${id}) { id }`],
    ['greta', `unArchivePost(postId: ${id}) { id }`],
    ['jun', `setHideRoomPostsFromHomefeed(roomId: ${roomId}) { id }`],
    ['jun', `setShowRoomPostsInHomefeed(roomId: ${roomId}) { id }`],
    ['jun', `markAllRead(input: { type: "room", roomId: ${roomId} })`],
    ['jun', 'markAllRead(input: { type: "home" })'],
  ];
  for (const [username, mutation] of steps) {
    const before = all();
    const countBefore = publishedOn('unreadPostCountUpdate').length;
    await request(username, `mutation { ${mutation} }`);
    const changed = [...all()].flatMap(([id, counts]) => (counts === before.get(id) ? [] : id));
    const events = publishedOn('unreadPostCountUpdate').slice(countBefore);
    // A step that changes no count would prove nothing, since `arrayContaining([])` accepts any
    // list.
    expect(changed, mutation).not.toEqual([]);
    // Events to further members are allowed; a changed member without one fails. If 3 and 5
    // changed, events for 3, 5 and 8 pass, but 3 and 8 don't.
    expect(
      events.map(({ userId }) => userId),
      mutation,
    ).toEqual(expect.arrayContaining(changed));
  }
});

test('unread paging continues from the cursor even if that entry has been read since', async () => {
  const { request } = inProcess();
  const page = (input: object) =>
    request(
      'jun',
      `query Q($input: GetListInput!) { getNotificationList(input: $input) {
        notificationList { id } cursor { page lastId } } }`,
      { input: { filters: { showUnread: true }, ...input } },
    );
  const all = (await page({})).notificationList;
  const { notificationList: first, cursor } = await page({ pageSize: 2 });
  // Reading the first page removes its entries from the unread list. Of a, b, c, d only c and d
  // remain, so skipping two by position would now miss both.
  for (const { id } of first)
    await request('jun', `{ getPost(postId: ${id}) { content { form } } }`);
  const { notificationList: rest } = await page({ cursor });
  expect([...first, ...rest]).toEqual(all);
  // Rules out a list that fits on the first page, for which the comparison above would hold
  // without any paging.
  expect(rest).not.toEqual([]);
});
