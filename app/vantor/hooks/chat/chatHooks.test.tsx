import { act, waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { addNewMessage, updateMessage } from './cacheUpdates/messageList';
import { useSendChatMessage } from './mutations/useSendChatMessage';
import { useChatMessages } from './query/useChatMessages';
import { useChatMessageSentSubscription } from './subscriptions/useChatMessageSentSubscription';
import { useTypingUsersInRoomSubscription } from './subscriptions/useTypingUsersInRoomSubscription';

async function openChat(name: string) {
  const { control, client, renderHook } = await signInAs('jun');
  const greta = control.colleague('greta');
  const roomId = control.colleague('jun').chatId(name);
  const { result, rerender } = renderHook(
    (chat: { roomId: number }) => {
      useChatMessageSentSubscription(chat);
      const { sendChatMessage } = useSendChatMessage(chat);
      return {
        ...useChatMessages(chat),
        ...useTypingUsersInRoomSubscription(chat),
        sendChatMessage,
      };
    },
    { initialProps: { roomId } },
  );
  await waitFor(() => {
    expect(result.current.initialLoad).toBe(true);
    expect(control.calls('UserIsTypingInRoom')).not.toEqual([]);
  });
  const expectTexts = (texts: string[]) =>
    waitFor(() =>
      expect(result.current.data.map(({ id, content }) => (id ? content : `(${content})`))).toEqual(
        texts,
      ),
    );
  return { control, client, greta, roomId, result, rerender, expectTexts };
}

test('undelivered messages stay last while others arrive, and a refused one leaves', async () => {
  const { control, greta, roomId, result, expectTexts } = await openChat('greta');
  control.fail('SendChatMessage');
  const release = control.hold('SendChatMessage');
  let outcomes: Promise<boolean>[] = [];
  act(() => {
    outcomes = ['a', 'b', 'c'].map((text) => result.current.sendChatMessage(text));
  });
  greta.sendMessage(roomId, 'hers');
  await expectTexts(['hers', '(a)', '(b)', '(c)']);
  release();
  await expectTexts(['hers', 'b', 'c']);
  expect(await Promise.all(outcomes)).toEqual([false, true, true]);
});

test('a message whose event arrives but whose response is lost shows once, as delivered', async () => {
  const { control, roomId, result, expectTexts } = await openChat('greta');
  control.fail('SendChatMessage', { network: true });
  const release = control.hold('SendChatMessage');
  const outcome = result.current.sendChatMessage('a');
  await expectTexts(['(a)']);
  const [copy] = result.current.data;
  const message = control.colleague('jun').sendMessage(roomId, 'a', copy?.uuid);
  await waitFor(() => expect(result.current.data.map(({ id }) => id)).toEqual([message.id]));
  release();
  expect(await outcome).toBe(true);
});

test('messages stand in the server’s order, each once, however they arrive', async () => {
  const { client, greta, roomId, result, expectTexts } = await openChat('greta');
  greta.sendMessage(roomId, '0');
  await expectTexts(['0']);
  for (const first of result.current.data) {
    for (const step of [2, 1, 2]) {
      const newMessage = { ...first, id: first.id + step, uuid: `u${step}`, content: `${step}` };
      act(() => addNewMessage({ client, roomId, newMessage }));
    }
  }
  await expectTexts(['0', '1', '2']);
});

test.each([
  ['an edit', { content: 'new', editedTimestamp: 1 }],
  ['a deletion', { content: '', deleted: true }],
])('a late copy of a message does not undo %s', async (_, change) => {
  const { client, greta, roomId, result, expectTexts } = await openChat('greta');
  greta.sendMessage(roomId, 'old');
  await expectTexts(['old']);
  for (const newMessage of result.current.data) {
    updateMessage({ client, updatedMessage: { ...newMessage, ...change } });
    addNewMessage({ client, roomId, newMessage });
  }
  greta.sendMessage(roomId, 'next');
  await expectTexts([change.content, 'next']);
});

test('an older page can fail and be retried, keeps a live message, and goes with a reload', async () => {
  const { control, greta, roomId, result } = await openChat('Early shift');
  control.fail('GetChatMessages');
  await act(() => expect(result.current.fetchMore()).rejects.toThrow());
  expect(result.current).toMatchObject({ error: undefined, hasMore: true });

  const release = control.hold('GetChatMessages');
  act(() => void result.current.fetchMore());
  greta.sendMessage(roomId, 'Meanwhile');
  await waitFor(() => expect(result.current.data).toHaveLength(51));
  release();
  await waitFor(() => expect(result.current.data).toHaveLength(101));
  expect(result.current.initialLoad).toBe(false);

  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data).toHaveLength(50));
  expect(result.current.initialLoad).toBe(true);
});

test('others are listed as typing, the latest last, for five seconds or until they send or the chat changes', async () => {
  const { control, greta, roomId, result, rerender } = await openChat('Early shift');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const names = () =>
    result.current.typingUsers.map(({ displayName }) => displayName.split(' ')[0]);

  for (const username of ['greta', 'jun', 'kwabena']) control.colleague(username).typeIn(roomId);
  await vi.waitFor(() => expect(names()).toEqual(['Greta', 'Kwabena']));
  act(() => vi.advanceTimersByTime(2500));
  greta.typeIn(roomId);
  await vi.waitFor(() => expect(names()).toEqual(['Kwabena', 'Greta']));
  act(() => vi.advanceTimersByTime(2500));
  expect(names()).toEqual(['Greta']);
  greta.sendMessage(roomId, 'Done');
  await vi.waitFor(() => expect(names()).toEqual([]));
  greta.typeIn(roomId);
  await vi.waitFor(() => expect(names()).toEqual(['Greta']));
  rerender({ roomId: greta.chatId('jun') });
  expect(names()).toEqual([]);
});
