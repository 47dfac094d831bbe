import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the member marks a room as read, on any device. */
export const ALL_POSTS_READ_ROOM = graphql(`
  subscription AllPostsReadRoom($appId: Int!, $userId: Int!, $roomId: Int!, $action: NotificationUpdateCountAction) {
    allPostsReadRoom(appId: $appId, userId: $userId, roomId: $roomId, action: $action) {
      appId
      userId
      roomId
      action
    }
  }
`);
