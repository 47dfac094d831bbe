import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the member marks the home feed as read, on any device. */
export const ALL_POSTS_READ_HOMEFEED = graphql(`
  subscription AllPostsReadHomefeed($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    allPostsReadHomefeed(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`);
