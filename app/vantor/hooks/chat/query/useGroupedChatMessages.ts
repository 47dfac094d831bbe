import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { useMemo } from 'react';
import { groupMessages, signalsNewMessage } from './groupMessages';
import { type ChatMessagesOptions, useChatMessages } from './useChatMessages';

/** A chat's messages, grouped by author. `hasNewMessage` is true for a single render. */
export function useGroupedChatMessages({
  roomId,
  fetchPolicy = 'cache-first',
}: { roomId: number } & ChatMessagesOptions) {
  const { data: messages, ...state } = useChatMessages({ roomId }, { fetchPolicy });
  const data = useMemo(() => groupMessages(messages), [messages]);
  const previous = usePrevious(data);
  return { ...state, data, hasNewMessage: signalsNewMessage(previous ?? [], data) };
}
