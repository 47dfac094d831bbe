import type { UserIsTypingInRoomSubscription } from 'app/vantor/gql/generated/operations';
import { CHAT_MESSAGE_SENT } from 'app/vantor/gql/src/chat/subscription/chatMessageSent';
import { USER_IS_TYPING_IN_ROOM } from 'app/vantor/gql/src/chat/subscription/userIsTypingInRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useRef, useState } from 'react';

export type TypingUser = UserIsTypingInRoomSubscription['userIsTypingInRoom']['user'];

/** Milliseconds that a member stays listed after their last typing notice. */
const DEBOUNCE_TIMEOUT = 5000;

const without = (users: TypingUser[], { id }: Pick<TypingUser, 'id'>) =>
  users.filter((one) => one.id !== id);

/** The other members who are typing in the chat, the most recent last, until they have sent it. */
export function useTypingUsersInRoomSubscription({ roomId }: { roomId: number | string }) {
  const { appId, userId } = useLiveTarget();
  const [typingUsers, setTypingUsers] = useState<TypingUser[]>([]);
  const timers = useRef(new Map<number, ReturnType<typeof setTimeout>>());

  const [listedRoomId, setListedRoomId] = useState(roomId);
  if (listedRoomId !== roomId) {
    setListedRoomId(roomId);
    setTypingUsers([]);
  }

  useLiveEvents(USER_IS_TYPING_IN_ROOM, {
    variables: { appId, roomId: parseId(roomId) },
    onEvent({ userIsTypingInRoom: { user } }) {
      if (user.id === userId) return;
      setTypingUsers((users) => [...without(users, user), user]);
      const expire = () => setTypingUsers((users) => without(users, user));
      clearTimeout(timers.current.get(user.id));
      timers.current.set(user.id, setTimeout(expire, DEBOUNCE_TIMEOUT));
    },
  });
  useLiveEvents(CHAT_MESSAGE_SENT, {
    variables: { appId, roomId: parseId(roomId) },
    // The message list writes the message to the cache.
    fetchPolicy: 'no-cache',
    onEvent: ({ chatMessageSent: { user } }) => setTypingUsers((users) => without(users, user)),
  });
  return { typingUsers };
}
