import { graphql } from 'app/vantor/gql/graphql';

/** Emits when a room's unread counts change. */
export const UNREAD_POST_COUNT_UPDATE = graphql(`
  subscription UnreadPostCountUpdate($appId: Int!, $userId: Int) {
    unreadPostCountUpdate(appId: $appId, userId: $userId) {
      appId
      userId
      roomId
      action
    }
  }
`);
