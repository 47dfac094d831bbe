import { announce } from 'app/_helpers/announce';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import {
  type ChatMessage,
  type GroupedChatMessage,
  UNDELIVERED_ID,
} from 'app/vantor/hooks/chat/ChatMessage';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { htmlToText } from '../messageText';
import { isAtEnd, type ListRef, scrollToBottom } from './ScrollKeeper';

const READ_THROTTLE = 2000;

interface Options {
  ref: ListRef;
  groupedChatMessages: readonly GroupedChatMessage[];
  hasNewMessage: boolean;
  /** False while a spinner or an error replaces the messages. */
  isLoaded: boolean;
  /** Whether there are any, too. */
  isShown: boolean;
  markAllChatMessagesRead: () => Promise<unknown>;
}

const messagesIn = (groups: readonly GroupedChatMessage[]) =>
  groups.flatMap(({ messages }): ChatMessage[] => messages);

/** The messages that were added anywhere but in front, as opposed to an older page or an edit. */
function arrivalsIn(previous: readonly ChatMessage[], current: readonly ChatMessage[]) {
  const known = new Set(previous.map(({ uuid }) => uuid));
  const firstKnown = current.findIndex(({ uuid }) => known.has(uuid));
  return current.filter(({ uuid }, index) => index > firstKnown && !known.has(uuid));
}

const isDelivered = ({ id, deleted }: ChatMessage) => id !== UNDELIVERED_ID && !deleted;

function spoken({ user, content, atoms }: ChatMessage) {
  const parts = [htmlToText(content), ...atoms.map(({ name }) => name)];
  return `${user.displayName}: ${parts.filter(Boolean).join(', ')}`;
}

/**
 * Scrolls to each message that arrives, has it read out once it is delivered, and marks the chat as
 * read once its newest messages have been on the screen of a focused window. Returns the check for
 * that, to be called on any event that may have changed it.
 */
export function useNewMessages({
  ref,
  groupedChatMessages,
  hasNewMessage,
  isLoaded,
  isShown,
  markAllChatMessagesRead,
}: Options) {
  const previous = useRef({ groupedChatMessages, isLoaded });
  const hasUnread = useRef(true);

  useLayoutEffect(() => {
    const before = previous.current;
    previous.current = { groupedChatMessages, isLoaded };
    if (before.groupedChatMessages === groupedChatMessages) return;
    const known = messagesIn(before.groupedChatMessages);
    const current = messagesIn(groupedChatMessages);
    // `hasNewMessage` alone would fire for some older pages, and miss a burst of messages.
    const hasArrived = known.length > 0 && arrivalsIn(known, current).length > 0;
    // A chat that has just opened, or was loaded again, isn't read out.
    if (before.isLoaded && isLoaded) {
      const news = arrivalsIn(known.filter(isDelivered), current.filter(isDelivered));
      for (const message of news) announce(spoken(message));
    }
    if (hasArrived) scrollToBottom({ ref });
    if (hasArrived || hasNewMessage) hasUnread.current = true;
  }, [ref, groupedChatMessages, hasNewMessage, isLoaded]);

  const markShownRead = useThrottle(
    () => {
      if (!hasUnread.current || !isShown || !document.hasFocus()) return;
      if (!ref.current || !isAtEnd(ref.current)) return;
      hasUnread.current = false;
      markAllChatMessagesRead().catch(() => {
        hasUnread.current = true;
      });
    },
    READ_THROTTLE,
    { trailing: true },
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the list may be news
  useEffect(markShownRead, [isShown, groupedChatMessages, markShownRead]);
  useLayoutEffect(() => {
    window.addEventListener('focus', markShownRead);
    return () => {
      window.removeEventListener('focus', markShownRead);
      // Whoever leaves right after a message has still seen it. Later the list would be gone.
      markShownRead.flush();
    };
  }, [markShownRead]);
  return markShownRead;
}
