import { graphql } from 'app/vantor/gql/graphql';

/** Flags the message as deleted; it stays in the list. */
export const DELETE_CHAT_MESSAGE = graphql(`
  mutation DeleteChatMessage($chatMessageId: Int!) {
    deleteChatMessage(chatMessageId: $chatMessageId) {
      id
      deleted
      appId
      roomId
    }
  }
`);
