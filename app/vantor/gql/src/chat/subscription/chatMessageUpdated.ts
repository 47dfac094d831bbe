import { graphql } from 'app/vantor/gql/graphql';

/** Emits edits and deletions. */
export const CHAT_MESSAGE_UPDATED = graphql(`
  subscription ChatMessageUpdated($appId: Int, $roomId: Int) {
    chatMessageUpdated(appId: $appId, roomId: $roomId) {
      id
      appId
      content
      editedTimestamp
      roomId
      deleted
    }
  }
`);
