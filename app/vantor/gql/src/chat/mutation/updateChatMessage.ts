/*
 * Edits a message and returns its id with the new content and edit time.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const UPDATE_CHAT_MESSAGE = graphql(`
  mutation UpdateChatMessage($input: UpdateChatMessageInput!) {
    updateChatMessage(input: $input) {
      id
      appId
      content
      editedTimestamp
      roomId
    }
  }
`);
