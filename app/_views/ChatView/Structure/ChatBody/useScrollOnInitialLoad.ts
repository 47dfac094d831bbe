import type { GroupedChatMessage } from 'app/vantor/hooks/chat/ChatMessage';
import { useEffect, useRef } from 'react';
import { type ListRef, scrollToBottom } from './ScrollKeeper';

interface Options {
  ref: ListRef;
  initialLoad: boolean;
  groupedChatMessages: readonly GroupedChatMessage[];
  markAllChatMessagesRead: () => unknown;
}

/** Scrolls to the newest message and marks the chat as read, once its first messages show. */
export function useScrollOnInitialLoad({
  ref,
  initialLoad,
  groupedChatMessages,
  markAllChatMessagesRead,
}: Options) {
  const isDone = useRef(false);
  const isDue = initialLoad && groupedChatMessages.length > 0;
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    scrollToBottom({ ref });
    markAllChatMessagesRead();
  }, [isDue, ref, markAllChatMessagesRead]);
}
