import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { hasArrival } from './hasArrival';
import { isAtEnd, type ListRef, scrollToBottom } from './ScrollKeeper';

const READ_THROTTLE = 2000;

interface Options {
  ref: ListRef;
  groupedChatMessages: readonly GroupedChatMessage[];
  hasNewMessage: boolean;
  /** False while a spinner or an error replaces the messages. */
  isShown: boolean;
  markAllChatMessagesRead: () => Promise<unknown>;
}

/**
 * Scrolls to each message that arrives, and marks the chat as read once its newest messages have
 * been on the screen of a focused window. Returns the check for that, to be called on any event
 * that may have changed it.
 */
export function useNewMessages({
  ref,
  groupedChatMessages,
  hasNewMessage,
  isShown,
  markAllChatMessagesRead,
}: Options) {
  const previous = useRef(groupedChatMessages);
  const hasUnread = useRef(true);

  useLayoutEffect(() => {
    const before = previous.current;
    if (before === groupedChatMessages) return;
    previous.current = groupedChatMessages;
    // `hasNewMessage` alone would fire for some older pages, and miss a burst of messages.
    const hasArrived = before.length > 0 && hasArrival(before, groupedChatMessages);
    if (hasArrived) scrollToBottom({ ref });
    if (hasArrived || hasNewMessage) hasUnread.current = true;
  }, [ref, groupedChatMessages, hasNewMessage]);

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
