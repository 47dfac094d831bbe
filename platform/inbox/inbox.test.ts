// @vitest-environment node
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { createDraft } from '../posts/publishPost';
import { countsOf } from './counts';

const INBOX = `{
  getNotificationList(input: { type: "priority", filters: { showUnread: true } }) {
    hasUnread
    notificationList { id title reason type user { username } room { name } }
  }
}`;
const COUNTS = '{ getAllMyUnreadNotifications }';

test('a new post reaches inboxes, notices and counts of those who should know, until they open it', async () => {
  const { actor, ask, colleague, told } = inProcess();
  const [jun, kwabena] = [actor('jun').member.id, actor('kwabena').member.id];
  await ask('jun', 'mutation { markAllRead(input: { type: "notifications" }) }');
  const before = await ask('jun', COUNTS);

  const { id, roomId } = colleague('greta').publishPost({
    room: 'Glassworks',
    title: 'Kiln two is back',
    mentions: [{ user_id: jun, alias: 'jun' }],
  });
  const key = `l${roomId}`;

  expect(await ask('jun', COUNTS)).toEqual({
    ...before,
    [key]: before[key] + 1,
    qh: before.qh + 1,
    qnf: 1,
  });
  expect(await ask('jun', INBOX)).toEqual({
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
  expect(told('notifyUser')).toMatchObject([
    { userId: jun, body: 'Kiln two is back', route: `/rooms/${roomId}/posts/${id}` },
    { userId: kwabena },
  ]);

  await ask('jun', `{ getPost(postId: ${id}) { id } }`);
  expect(await ask('jun', COUNTS)).toEqual(before);
  expect(told('notificationListHasBeenRead').at(-1)).toMatchObject({ userId: jun });

  // An answer brings the same entry up again, and a reminder reaches only those who have not read.
  colleague('kwabena').comment({ postId: id, body: '<p>At last</p>' });
  expect((await ask('greta', INBOX)).notificationList[0]).toMatchObject({
    id,
    type: 'replied_to_post',
  });
  await ask('greta', `mutation { renotifyPostUsers(postId: ${id}) }`);
  expect((await ask('jun', INBOX)).hasUnread).toBe(false);
  expect((await ask('rasmus', INBOX)).notificationList[0]).toMatchObject({ id, type: 'targeted' });
  await expect(ask('jun', `mutation { renotifyPostUsers(postId: ${id}) }`)).rejects.toThrow();
});

test('a notice is for its reader alone', async () => {
  const { actor, colleague, hear } = inProcess();
  const jun = actor('jun').member.id;
  const subscription = `subscription { notifyUser(appId: 1, userId: ${jun}) { body } }`;
  const [own, foreign] = await Promise.all([hear('jun', subscription), hear('ada', subscription)]);
  colleague('priya').publishPost({ title: 'Your pay', recipientIds: [jun] });
  await expect.poll(() => own).toEqual([{ notifyUser: { body: 'Your pay' } }]);
  expect(foreign).toEqual([]);
});

test('whatever changes how much a member has not read, that member is told', async () => {
  const { actor, ask, colleague, store, told } = inProcess();
  const { id, roomId } = colleague('greta').publishPost({ room: 'Glassworks', title: 'Kiln two' });
  const waiting = createDraft(actor('greta'), {
    title: 'Kiln three',
    folderId: store.folders.find((folder) => folder.roomId === roomId)?.id,
  });
  waiting.status = 'pending';

  const all = () =>
    new Map(store.members.all().map((one) => [one.id, JSON.stringify(countsOf(store, one))]));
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
    const heard = told('unreadPostCountUpdate').length;
    await ask(username, `mutation { ${mutation} }`);
    const changed = [...all()].flatMap(([id, counts]) => (counts === before.get(id) ? [] : id));
    const news = told('unreadPostCountUpdate').slice(heard) as { userId: number }[];
    expect(changed, mutation).not.toEqual([]);
    expect(
      news.map(({ userId }) => userId),
      mutation,
    ).toEqual(expect.arrayContaining(changed));
  }
});

test('a page of unread entries begins where the last one ended, though that has been read since', async () => {
  const { ask } = inProcess();
  const page = (input: object) =>
    ask(
      'jun',
      `query Q($input: GetListInput!) { getNotificationList(input: $input) {
        notificationList { id } cursor { page lastId } } }`,
      { input: { filters: { showUnread: true }, ...input } },
    );
  const all = (await page({})).notificationList;
  const { notificationList: first, cursor } = await page({ pageSize: 2 });
  for (const { id } of first) await ask('jun', `{ getPost(postId: ${id}) { id } }`);
  const { notificationList: rest } = await page({ cursor });
  expect([...first, ...rest]).toEqual(all);
  expect(rest).not.toEqual([]);
});
