import { useApolloClient } from '@apollo/client/react';
import { deletion } from 'app/vantor/client/deletionLink';
import { CHAT_MESSAGE_DETAILS_FIELDS } from 'app/vantor/gql/src/chat/fragments/chatMessageDetailsFields';
import { DELETE_CHAT_MESSAGE } from 'app/vantor/gql/src/chat/mutation/deleteChatMessage';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes one of the member's own messages. It stays in the list, flagged as `deleted`. */
export function useDeleteChatMessage({ chatMessageId }: { chatMessageId: number }) {
  const { cache } = useApolloClient();
  const [deleteChatMessage, state] = useAction(DELETE_CHAT_MESSAGE, () => {
    const message = cache.readFragment({
      id: cache.identify({ __typename: 'ChatMessage', id: chatMessageId }),
      fragment: CHAT_MESSAGE_DETAILS_FIELDS,
    });
    return {
      variables: { chatMessageId },
      context: deletion(message && { ...message, deleted: true }),
    };
  });
  return { deleteChatMessage, ...state };
}
