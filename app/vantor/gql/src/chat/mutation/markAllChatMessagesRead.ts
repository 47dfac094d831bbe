/*
 * Marks a whole room's messages as read, without listing them.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const MARK_ALL_CHAT_MESSAGES_READ = graphql(`
  mutation MarkAllChatMessagesRead($roomId: Int!) {
    markAllChatMessagesRead(roomId: $roomId)
  }
`);
