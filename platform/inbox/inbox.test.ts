// @vitest-environment node
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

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
