/*
 * Tests the chat through an in-process platform, which each test starts for itself. Requests go
 * through GraphQL as a named user, while `colleague` calls the chat functions directly as another
 * member. That is why a refused request is a rejected promise, but a refused colleague call throws
 * at once.
 */
import { expect, test, vi } from 'vitest';
import { idOf } from '../demo/rooms';
import { inProcess } from '../inProcess';

const PAGE = `query ($roomId: Int!, $cursor: CursorInput) {
  getChatMessages(roomId: $roomId, pageSize: 50, cursor: $cursor) {
    messages { id content deleted } cursor { page lastId hasMore }
  }
}`;
/**
 * The fixed uuid makes a second call a repeat of the first message.
 */
const send = (roomId: number) =>
  `mutation { sendChatMessage(input: { roomId: ${roomId}, uuid: "u", content: "Hi" }) { id } }`;

test('pages run backwards, unmoved by new messages', async () => {
  const { request, colleague } = inProcess();
  const roomId = colleague('jun').chatId('Early shift');
  const first = await request('jun', PAGE, { roomId });
  // Arrives between the two requests. Pages counted from the newest message would shift by one
  // here.
  colleague('greta').sendMessage(roomId, 'Meanwhile');
  const { page, lastId } = first.cursor;
  const second = await request('jun', PAGE, { roomId, cursor: { page, lastId } });
  // The returned page is the number of the next one, so the first request gives 2 and the second
  // 3.
  expect([page, second.cursor.page]).toEqual([2, 3]);
  // The second page must end right before the first one starts. This relies on consecutive ids at
  // that point of the seeded chat.
  expect(second.messages.at(-1).id).toBe(first.messages[0].id - 1);
});

test('an outsider gets no messages and no events, even as an administrator', async () => {
  const { request, subscribe, colleague } = inProcess();
  const greta = colleague('greta');
  const roomId = greta.chatId('jun');
  const listen = (username: string) =>
    Promise.all(
      ['chatMessageSent', 'chatMessageUpdated', `userIsTypingInRoom(roomId: ${roomId})`].map(
        (field) => subscribe(username, `subscription { ${field} { roomId } }`),
      ),
    );
  // Both must be listening before Greta acts, or they would miss the events.
  const [outsider, member] = [await listen('ada'), await listen('jun')];
  greta.typeIn(roomId);
  // Together with the typing, the send and the edit make the three events that the member waits
  // for.
  greta.editMessage(greta.sendMessage(roomId, 'Psst').id, 'Psst!');

  // Waiting for the member's events first gives the outsider's empty list a meaning, as the same
  // events have been fired by then.
  await vi.waitFor(() => expect(member.flat()).toHaveLength(3));
  expect(outsider.flat()).toEqual([]);
  for (const query of [
    PAGE,
    send(roomId),
    `{ getRoom(roomId: ${roomId}) { membersIds } }`,
    `mutation { markAllChatMessagesRead(roomId: ${roomId}) }`,
    `mutation { notifyUserIsTypingInRoom(roomId: ${roomId}) { roomId } }`,
  ]) {
    await expect(request('ada', query, { roomId })).rejects.toThrow('Room Not found or unauth');
  }
});

test('a repeated send makes one message, which only its author can change', async () => {
  const { request, colleague } = inProcess();
  const roomId = colleague('greta').chatId('jun');
  const { id } = await request('greta', send(roomId));
  await request('greta', send(roomId));
  expect(() => colleague('jun').editMessage(id, 'Mine')).toThrow('The author only');
  expect(() => colleague('jun').deleteMessage(id)).toThrow('The author only');
  colleague('greta').deleteMessage(id);
  const { messages } = await request('jun', PAGE, { roomId });
  // The exact match proves two things: the repeat added no message, and the deleted one keeps its
  // id and place.
  expect(messages).toEqual([{ id, content: '', deleted: true }]);
});

test('the unread count follows messages, deletions and the read mark', async () => {
  const { request, colleague } = inProcess();
  const greta = colleague('greta');
  const roomId = greta.chatId('jun');
  const unread = async (username: string) =>
    (await request(username, '{ getAllMyUnreadNotifications }'))[`l${roomId}`];
  greta.sendMessage(roomId, 'One');
  greta.deleteMessage(greta.sendMessage(roomId, 'Two').id);
  // Jun has one unread message because the deleted one doesn't count. Greta has none, since
  // sending moves her own read mark.
  expect([await unread('jun'), await unread('greta')]).toEqual([1, 0]);
  await request('jun', `mutation { markAllChatMessagesRead(roomId: ${roomId}) }`);
  expect(await unread('jun')).toBe(0);
});

test('a subscriber has one notification per chat, until they read it, or none if it can wait', async () => {
  const { request, colleague } = inProcess();
  const greta = colleague('greta');
  const roomId = greta.chatId('jun');
  const fields = 'notificationList { type message read room { name } }';
  const entries = async () => {
    const list = await request('jun', `{ getNotificationList(input: {}) { ${fields} } }`);
    return list.notificationList.filter(({ type }: { type: string }) => type === 'chat');
  };
  greta.sendMessage(roomId, 'One');
  const { id } = greta.sendMessage(roomId, '<p>a &amp; b</p>');
  const room = { name: expect.stringMatching(/^Greta/) };
  // The array must match in length too, so the second message has not added a second entry. It
  // also shows the stored HTML as plain text.
  expect(await entries()).toMatchObject([{ message: 'a & b', read: false, room }]);
  await request('jun', `mutation { markAllChatMessagesRead(roomId: ${roomId}) }`);
  expect(await entries()).toMatchObject([{ read: true }]);
  // The final check expects no entries, so it also covers that this message's notification goes
  // away with it.
  greta.deleteMessage(id);

  await request('jun', `mutation { unsubscribeFromRoom(roomId: ${roomId}) { id } }`);
  greta.sendMessage(roomId, 'Unsubscribed');
  // Subscribing again leaves recent activity as the only reason for the next message not to
  // notify.
  await request('jun', `mutation { subscribeToRoom(roomId: ${roomId}) { id } }`);
  await request(
    'jun',
    `mutation { notifyUserIsOnline(appId: 1, userId: ${idOf('jun')}) { userId } }`,
  );
  // Jun was online a moment ago, well short of 5 * 60 = 300 idle seconds, so the next message can
  // wait.
  await request(
    'jun',
    `mutation { setUserChatInactiveTimeMinutes(input: { userId: ${idOf('jun')}, minutes: 5 }) { id } }`,
  );
  greta.sendMessage(roomId, 'Active');
  expect(await entries()).toEqual([]);
});
