import { MARK_ALL_CHAT_MESSAGES_READ } from 'app/vantor/gql/src/chat/mutation/markAllChatMessagesRead';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Clears the chat's unread count. A failure is not shown. */
export function useMarkAllChatMessagesRead({ roomId }: { roomId: number }) {
  const [mark] = useAction(MARK_ALL_CHAT_MESSAGES_READ, () => ({
    variables: { roomId },
    context: { ignoresAnswer: true },
  }));
  const markAllChatMessagesRead = useCallback(() => {
    const request = mark();
    request.catch(markHandled);
    return request;
  }, [mark]);
  return { markAllChatMessagesRead };
}
