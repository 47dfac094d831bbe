/*
 * Sends a message and returns it with the same fields as a message from the page query.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { CHAT_MESSAGE_DETAILS_FIELDS } from '../fragments/chatMessageDetailsFields';

export const SEND_CHAT_MESSAGE = graphql(
  `
    mutation SendChatMessage($input: SendChatMessageInput!) {
      sendChatMessage(input: $input) {
        ...chatMessageDetailsFields
      }
    }
  `,
  CHAT_MESSAGE_DETAILS_FIELDS,
);
