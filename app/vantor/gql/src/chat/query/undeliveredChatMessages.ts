import { graphql } from 'app/vantor/gql/graphql';
import { CHAT_MESSAGE_DETAILS_FIELDS } from '../fragments/chatMessageDetailsFields';

/**
 * Exists only in optimistic layers. A layer that changed the chat's own list would hide every event
 * and page that arrives until the server responds.
 */
export const UNDELIVERED_CHAT_MESSAGES = graphql(
  `
    query UndeliveredChatMessages($roomId: Int!) {
      undeliveredChatMessages(roomId: $roomId) @client {
        ...chatMessageDetailsFields
      }
    }
  `,
  CHAT_MESSAGE_DETAILS_FIELDS,
);
