import { DELETE_CHAT_MESSAGE } from 'app/vantor/gql/src/chat/mutation/deleteChatMessage';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes one of the member's own messages. It stays in the list, flagged as `deleted`. */
export function useDeleteChatMessage({ chatMessageId }: { chatMessageId: number }) {
  const [deleteChatMessage, state] = useAction(DELETE_CHAT_MESSAGE, () => ({
    variables: { chatMessageId },
  }));
  return { deleteChatMessage, ...state };
}
