import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { useLayoutEffect, useRef } from 'react';
import { hasArrival } from './hasArrival';
import { isAtEnd, type ListRef, scrollToBottom } from './ScrollKeeper';

const READ_THROTTLE = 2000;

interface Options {
  ref: ListRef;
  groupedChatMessages: readonly GroupedChatMessage[];
  hasNewMessage: boolean;
  markAllChatMessagesRead: () => unknown;
}

/**
 * Scrolls to each message that arrives. Returns the list's handler for pointer and focus events,
 * which marks new messages as read if the list is at its end.
 */
export function useNewMessages({
  ref,
  groupedChatMessages,
  hasNewMessage,
  markAllChatMessagesRead,
}: Options) {
  const previous = useRef(groupedChatMessages);
  const hasUnread = useRef(false);

  useLayoutEffect(() => {
    const before = previous.current;
    if (before === groupedChatMessages) return;
    previous.current = groupedChatMessages;
    // `hasNewMessage` alone would fire for some older pages, and miss a burst of messages.
    const hasArrived = before.length > 0 && hasArrival(before, groupedChatMessages);
    if (hasArrived) scrollToBottom({ ref });
    if (hasArrived || hasNewMessage) hasUnread.current = true;
  }, [ref, groupedChatMessages, hasNewMessage]);

  const throttleMouseOver = useThrottle(
    () => {
      if (!hasUnread.current || !ref.current || !isAtEnd(ref.current)) return;
      hasUnread.current = false;
      markAllChatMessagesRead();
    },
    READ_THROTTLE,
    { trailing: true },
  );
  return throttleMouseOver;
}
