/*
 * The message fields shared by the chat's page query, the send mutation and the undelivered
 * messages, so that all three yield the same shape.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const CHAT_MESSAGE_DETAILS_FIELDS = graphql(`
  fragment chatMessageDetailsFields on ChatMessage {
    id
    appId
    uuid
    timestamp
    editedTimestamp
    content
    atoms {
      id
      type
      url
      name
      width
      height
      fileSize
      fileExtension
    }
    user {
      id
      avatarSrc
      displayName
    }
    roomId
    deleted
  }
`);
