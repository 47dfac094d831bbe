import { graphql } from 'app/vantor/gql/graphql';

/** Emits every new message of the chat, the member's own included. */
export const CHAT_MESSAGE_SENT = graphql(`
  subscription ChatMessageSent($appId: Int, $roomId: Int) {
    chatMessageSent(appId: $appId, roomId: $roomId) {
      id
      appId
      content
      timestamp
      editedTimestamp
      user {
        id
        displayName
        avatarSrc
      }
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
      room {
        id
      }
      uuid
      roomId
      deleted
    }
  }
`);
