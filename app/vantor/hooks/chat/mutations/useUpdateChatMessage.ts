import { setting } from 'app/vantor/client/queueLink';
import { UPDATE_CHAT_MESSAGE } from 'app/vantor/gql/src/chat/mutation/updateChatMessage';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Replaces the text of one of the member's own messages. */
export function useUpdateChatMessage({ chatMessageId }: { chatMessageId: number }) {
  const [updateChatMessage, state] = useAction(
    UPDATE_CHAT_MESSAGE,
    ({ content }: { content: string }) => ({
      variables: { input: { chatMessageId, content } },
      context: setting(`chatMessage:${chatMessageId}`),
    }),
  );
  return { updateChatMessage, ...state };
}
