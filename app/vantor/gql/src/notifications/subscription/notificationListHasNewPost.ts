import { graphql } from 'app/vantor/gql/graphql';

/** Emits when there is a new inbox entry. */
export const NOTIFICATION_LIST_HAS_NEW_POST = graphql(`
  subscription NotificationListHasNewPost($appId: Int!, $userId: Int!, $action: NotificationUpdateCountAction) {
    notificationListHasNewPost(appId: $appId, userId: $userId, action: $action) {
      appId
      userId
      action
    }
  }
`);
